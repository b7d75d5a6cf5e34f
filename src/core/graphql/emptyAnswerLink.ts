import { ApolloLink } from '@apollo/client';
import { isMutationOperation } from '@apollo/client/utilities';
import { REQUIRED_ROOTS } from '@/graphql/generated/answerShapes';
import { withBlanks } from '@/graphql/withBlanks';

// Other null lists count as empty, but the category tab has no empty state to show.
const isRequired = (name: string) => REQUIRED_ROOTS.has(name) || name === 'getCategoryList';

const lacksRoot = (data: object) =>
  Object.keys(data).length === 0 ||
  Object.entries(data).some(([name, value]) => value === null && isRequired(name));

/** Before the cache or a screen reads an answer: one without its root is a failure, any other gets its blanks. */
export const emptyAnswerLink = new ApolloLink((operation, forward) =>
  forward(operation).map((answer) => {
    const root = isMutationOperation(operation.query) ? 'Mutation' : 'Query';
    if (answer.errors?.length) {
      if (root === 'Query') return answer;
      // Apollo would keep only the errors, which do not tell whether the mutation has run.
      const { status: statusCode } = operation.getContext().response ?? {};
      throw Object.assign(new Error(`${operation.operationName} failed`), { statusCode, result: answer });
    }
    if (answer.data && !lacksRoot(answer.data)) return { ...answer, data: withBlanks(answer.data, root) };
    throw new Error(`The answer to ${operation.operationName} holds neither data nor errors`);
  }),
);
