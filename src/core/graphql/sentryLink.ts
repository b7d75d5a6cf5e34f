/*
 * Leaves a trail for crash reports: one breadcrumb before a GraphQL operation is forwarded, and
 * another when its answer carries errors. The answer passes on unchanged. A failure that ends the
 * observable without an answer adds no second breadcrumb, because only answers go through the
 * mapping.
 */
import { ApolloLink, type DocumentNode } from '@apollo/client';
import { getFragmentDefinitions, getOperationDefinition } from '@apollo/client/utilities';
import type { GraphQLErrorRecord } from '@/core/errors/mapToError';
import { redact } from '@/core/reporting/redact';
import { crashReporter } from '@/platform/crashReporter';

export const sentryLink = new ApolloLink((operation, forward) => {
  noteAttempt(operation.operationName, operation.query);
  return forward(operation).map((answer) => {
    const [error] = answer.errors ?? [];
    // Only the first error is noted; a missing or empty list leaves it undefined.
    if (error) noteError(error);
    return answer;
  });
});

function noteAttempt(name: string, document: DocumentNode) {
  // Without fragments this is an empty string, and spreading that adds no key.
  const fragments = getFragmentDefinitions(document)
    .map((fragment) => fragment.name.value)
    .join(', ');
  crashReporter.addBreadcrumb({
    level: 'info',
    type: 'http',
    category: 'graphql',
    data: { name, type: getOperationDefinition(document)?.operation, ...(fragments && { fragments }) },
  });
}

function noteError({ path, extensions }: GraphQLErrorRecord) {
  const body = extensions?.responseBody;
  crashReporter.addBreadcrumb({
    level: 'error',
    type: 'error',
    category: 'graphql',
    message: `${path?.[0]} [${extensions?.statusCode}]`,
    data: {
      status: extensions?.statusText,
      code: body?.code,
      message: body?.message,
      error: redact(body?.context?.query),
    },
  });
}
