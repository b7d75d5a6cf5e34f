import { useTemporaryData } from '@/features/member/expiringData';
import { PinStatus } from '@/graphql/generated/schema';

export const MemberPinStatus = { ...PinStatus, NotFound: 'NOT_FOUND' } as const;
export type MemberPinStatus = (typeof MemberPinStatus)[keyof typeof MemberPinStatus];

const LIFETIME_SECONDS = 300;

export const toMemberPinStatus = (status: string | null | undefined): MemberPinStatus =>
  status === PinStatus.Active || status === PinStatus.Blocked ? status : MemberPinStatus.NotFound;

/** The cached status. Its absence means that it has not been read, not that there is no PIN. */
export const useHavePin = () => useTemporaryData<MemberPinStatus>('depositPinHavePin', LIFETIME_SECONDS);
