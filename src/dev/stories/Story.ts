import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { Fixture } from '@/dev/mocks/Fixture';
import type { TestTree } from '@/dev/testkit/runner';
import type { Destination, RouteParams, StackRouteName } from '@/navigation/routes';

/** A screen with the states in which it can be replayed. */
export interface Story<Name extends StackRouteName = StackRouteName> {
  screen: Name;
  /** The route's name, when not given. */
  title?: string;
  param?: RouteParams[Name];
  state: StoryState<RouteParams[Name]>[];
}

export interface StoryState<Params = RouteParams[StackRouteName]> {
  title: string;
  /** Laid over the story's. */
  param?: Partial<Params>;
  /** Every answer that the screen needs. Any other request fails. */
  response: StoryResponse[];
  /** Run by `stories.test.tsx`, never by the app. */
  test?: StoryValidator<Params>[];
}

export interface StoryResponse {
  request: { query: DocumentNode; variables?: OperationVariables };
  delay: number;
  result: { data: object };
}

export interface Validation<Params> {
  tree: TestTree;
  /** The state's answer to that document. */
  getData<Data, Variables>(document: TypedDocumentNode<Data, Variables>): Data;
  params: Params;
}

export interface StoryValidator<Params = unknown> {
  title: string;
  validate(validation: Validation<Params>): void;
}

const AN_HOUR_MS = 3_600_000;

export function respond<Data extends object, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  data: NoInfer<Fixture<Data>> & object,
  { variables, isLoading }: { variables?: NoInfer<Variables>; isLoading: boolean },
): StoryResponse {
  return { request: { query, variables }, delay: isLoading ? AN_HOUR_MS : 0, result: { data } };
}

// Each story is typed by its own route, which a list of stories no longer knows.
export const destinationOf = (story: Story, state: StoryState) =>
  [story.screen, { ...story.param, ...state.param }] as Destination;
