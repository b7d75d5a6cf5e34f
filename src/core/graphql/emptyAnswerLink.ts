import { ApolloLink } from '@apollo/client';
import { isMutationOperation } from '@apollo/client/utilities';
import { isRecord } from '@/core/errors/isRecord';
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
    const { data, errors } = answer;
    // Anything but an empty list is a failure, even what is no list.
    if (errors && errors.length !== 0) {
      // Apollo would keep only the errors, which do not tell whether a mutation has run.
      const { status: statusCode } = operation.getContext().response ?? {};
      throw Object.assign(new Error(`${operation.operationName} failed`), { statusCode, result: answer });
    }
    if (!isRecord(data) || lacksRoot(data))
      throw new Error(`The answer to ${operation.operationName} holds neither data nor errors`);
    return { ...answer, data: withBlanks(data, isMutationOperation(operation.query) ? 'Mutation' : 'Query') };
  }),
);
