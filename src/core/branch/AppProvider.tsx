import { createContext, type ReactNode, useContext } from 'react';
import { type BranchHandler, useBranchHandlerContext } from './useBranchHandlerContext';

const AppContext = createContext<BranchHandler>({ setSelectedGroupId: () => {}, ensureGroup: () => {} });

export function AppProvider({ children }: { children: ReactNode }) {
  return <AppContext value={useBranchHandlerContext()}>{children}</AppContext>;
}

const useAppContext = () => useContext(AppContext);

export const useBranchContext = (): BranchHandler => useAppContext();
