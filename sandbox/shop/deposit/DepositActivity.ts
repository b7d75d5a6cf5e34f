import type { DepositActivityStatus, DepositActivityType } from '@/graphql/generated/schema';
import type { Branch } from '../branches';

export interface DepositBalance {
  memberId: number;
  branch: Branch;
  /** What is free to use: a waiting activity's amount has been taken off already. */
  value: number;
  isUserWithdrawable: boolean;
}

export interface DepositActivity {
  id: string;
  memberId: number;
  branch: Branch;
  createdAt: number;
  type: DepositActivityType;
  status: DepositActivityStatus;
  value: number;
  /** The member has given the PIN for it, but the shop may still be processing it. */
  isConfirmed?: boolean;
  orderCode?: string;
  withdrawal?: { bankName: string; owner: string; number: string };
}
