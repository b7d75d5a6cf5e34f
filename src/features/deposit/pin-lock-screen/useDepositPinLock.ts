import { useAppSelector } from '@/core/store/hooks';
import { findRouteFromState } from '@/core/store/routeLookups';
import { Feature } from '@/navigation/params/deposit';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';

export function useDepositPinLock() {
  const { isTooManyRequest = false, onSuccessListener } = useRouteParams('DepositPinLockScreen');
  const navigation = useAppNavigation();
  const isMenuInStack = useAppSelector(({ nav }) =>
    Boolean(nav && findRouteFromState(nav, (name) => name === 'DepositScreen')),
  );

  function returnToMenu() {
    if (!isMenuInStack) navigation.navigate('AKUN');
    navigation.navigate('DepositScreen', { isRefresh: true });
  }

  function unlock() {
    navigation.navigate('DepositPinSetupScreen', {
      feature: Feature.NEW_PIN,
      onSuccessListener(message) {
        navigation.goBack();
        onSuccessListener?.(message);
      },
    });
  }

  return { isTooManyRequest, proceed: isTooManyRequest ? returnToMenu : unlock };
}
