import type { OrderTypeChoice } from '@/features/orders/Order';
import type { TypeId } from '@/graphql/generated/schema';

/** An empty id stands for all types, or for all statuses of the type. */
export interface StatusChoice {
  typeId: TypeId | '';
  statusId: string;
}

export const ALL_STATUSES: StatusChoice = { typeId: '', statusId: '' };

interface TypeRow {
  id: StatusChoice['typeId'];
  name: string;
  status: { id: string; name: string }[];
}

export function typeRowsOf(types: readonly OrderTypeChoice[]): TypeRow[] {
  if (types.length === 0) return [];
  return [
    { id: '', name: 'Semua Status Pesanan', status: [] },
    ...types.map(({ id, name, status }) => ({
      id,
      name,
      status: status?.length ? [{ id: '', name: `Semua ${name}` }, ...status] : [],
    })),
  ];
}

/** Empty when the choice filters nothing. */
export function labelOfStatusChoice(
  types: readonly OrderTypeChoice[],
  { typeId, statusId }: StatusChoice,
): string {
  const type = types.find(({ id }) => id === typeId);
  if (!type) return '';
  const status = type.status?.find(({ id }) => id === statusId);
  return status ? `${type.name} ${status.name}` : `Semua ${type.name}`;
}
