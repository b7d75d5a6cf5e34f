/*
 * Shapes a `ShopError` into a REST body or into GraphQL extensions. Other errors are first
 * converted to one, so the shapers deal with a single type.
 */
import { STATUS_CODES } from 'node:http';
import type { ErrorRequestHandler } from 'express';
import { ShopError } from '../shop/ShopError';

/**
 * Status 404 gives the name `NotFound` and the class name `not-found`.
 */
export function restErrorBody({ status, message, context }: ShopError) {
  const phrase = status === 401 ? 'Not Authenticated' : (STATUS_CODES[status] ?? 'General Error');
  return {
    name: phrase.replaceAll(' ', ''),
    message,
    code: status,
    className: phrase.toLowerCase().replaceAll(' ', '-'),
    errors: context,
  };
}

export const graphQLExtensions = ({ code, message, context }: ShopError) => ({
  code,
  responseBody: { code, message, context },
});

/** Anything but a refusal is a bug in the sandbox, which must not pass for the shop's behaviour. */
export function toShopError(error: unknown): ShopError {
  if (error instanceof ShopError) return error;
  console.error(error);
  return new ShopError('INTERNAL_SERVER_ERROR', 'Internal server error', { status: 500 });
}

export const answerError: ErrorRequestHandler = (error, _request, response, next) => {
  // An answer already under way cannot be replaced, so Express's own handler ends it.
  if (response.headersSent) return next(error);
  // Errors that carry a 4xx status, such as a body that fails to parse, keep it and are not logged
  // as sandbox bugs.
  const isBadRequest = error?.status >= 400 && error?.status < 500 && !(error instanceof ShopError);
  const refusal = isBadRequest
    ? new ShopError('BAD_REQUEST', error.message, { status: error.status })
    : toShopError(error);
  response.status(refusal.status).json(restErrorBody(refusal));
};
