import { DEAL_SKUS, dealId, EVENT_KEYS } from '@sandbox/shop/catalogue/events';
import { app, currentRoute, renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useFlashSaleBuy } from './useFlashSaleBuy';

const sandbox = setUpSandbox();
const CHECK = 'ValidateCheckoutSpecialEvent';
const views = { toast: { current: null }, dialog: { current: null } };
const offerOf = (skuId: string) => ({
  eventId: dealId(EVENT_KEYS.flashRunning, skuId),
  newData: { id: skuId, name: skuId },
});

it('opens the checkout with the product that the answer is about', async () => {
  await signIn();
  const answer = sandbox.faults.add({ call: CHECK, mode: 'hold', times: 1 });
  const kettle = renderHookWithApp(() => useFlashSaleBuy(views));
  act(() => kettle.result.current.buyNow(offerOf(DEAL_SKUS.open)));
  await waitFor(() => expect(sandbox.calls(CHECK)).toHaveLength(1));

  // Another page, whose product is sold out.
  const onSoldOut = jest.fn();
  const phone = renderHookWithApp(() => useFlashSaleBuy({ ...views, onSoldOut }));
  act(() => phone.result.current.buyNow(offerOf(DEAL_SKUS.soldOut)));
  await waitFor(() => expect(phone.result.current.isChecking).toBe(false));

  answer();
  await waitFor(() => expect(currentRoute()?.routeName).toBe('CheckoutScreen'));
  expect(app.state.navigationParams.params?.item.newData?.id).toBe(DEAL_SKUS.open);
});
