import { ApolloLink } from '@apollo/client';
import { REQUIRED_ROOTS } from '@/graphql/generated/listFields';

// Other null lists count as empty, but the category tab has no empty state to show.
const isRequired = (name: string) => REQUIRED_ROOTS.has(name) || name === 'getCategoryList';

const lacksRoot = (data: object) =>
  Object.entries(data).some(([name, value]) => value === null && isRequired(name));

/** An answer with neither errors nor what its type promises is a failure, before the cache or a screen reads it. */
export const emptyAnswerLink = new ApolloLink((operation, forward) =>
  forward(operation).map((answer) => {
    if (answer.errors?.length || (answer.data && !lacksRoot(answer.data))) return answer;
    throw new Error(`The answer to ${operation.operationName} holds neither data nor errors`);
  }),
);
