import { getEmail } from '@/core/session/userData';
import { useAppSelector } from '@/core/store/hooks';

export const useMemberEmail = () => useAppSelector(getEmail) ?? '';
