import { useEffect } from 'react';
import { useSentryInstrumentation } from '@/core/reporting/useSentryInstrumentation';
import { useEnvironmentBoot } from '@/core/startup/environmentBoot';
import { useAppDispatch } from '@/core/store/hooks';
import { PersistSettings, startup } from '@/core/store/persistence';
import { useInitialApiCall } from './useInitialApiCall';

export function RootContainer2() {
  const dispatch = useAppDispatch();
  useEnvironmentBoot();
  useInitialApiCall();
  useSentryInstrumentation();

  useEffect(() => {
    if (!PersistSettings.active) dispatch(startup());
  }, [dispatch]);

  return null;
}
