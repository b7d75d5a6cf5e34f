/*
 * Judges slices as a group: one that is fetching, has not failed or carries a nonzero code makes
 * the result false.
 */
import type { AppError } from '@/core/errors/AppError';

interface SectionSlice {
  /**
   * Null counts as false in both flags.
   */
  isFetching: boolean | null;
  isFailure: boolean | null;
  error: AppError | null;
}

/** Every request has ended without any answer. */
export const isTimeOut = (slices: readonly SectionSlice[]) =>
  slices.length > 0 &&
  slices.every(({ isFetching, isFailure, error }) => !isFetching && isFailure && error?.code === 0);
