import { type Ref, useImperativeHandle, useState } from 'react';
import type { MemberAddress } from '@/navigation/params/address';

export interface AddressSheetHandle {
  show(address: MemberAddress): void;
  close(): void;
}

export interface AddressSheetProps {
  ref: Ref<AddressSheetHandle>;
  loading?: boolean;
  onDelete: (address: MemberAddress) => void;
}

/** The address that a sheet is open for; none while it is closed. */
export function useSheetAddress(ref: Ref<AddressSheetHandle>) {
  const [address, setAddress] = useState<MemberAddress>();
  const close = () => setAddress(undefined);
  useImperativeHandle(ref, () => ({ show: setAddress, close }));
  return { address, close };
}
