/*
 * Checks for six kinds of checkout that a double press places one order, even when the answer
 * never comes back. The shared testLostAnswer registers one test per checkout, given the name of
 * the call, its view model hook and a function that builds the input. Each test compares the
 * requests and the member's orders in the sandbox with what a single press should leave behind.
 */
import { requireAddress } from '@sandbox/shop/addresses';
import { DEFAULT_BRANCH, ONLINE_BRANCH } from '@sandbox/shop/branches';
import { fillCart } from '@sandbox/shop/carts';
import { DEAL_SKUS, dealId, EVENT_KEYS, findDeal } from '@sandbox/shop/catalogue/events';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { outletId } from '@sandbox/shop/checkout/outlets';
import { branchToken } from '@sandbox/shop/checkout/selfRequest';
import { demoMember } from '@sandbox/shop/members';
import { ordersOf } from '@sandbox/shop/orders/orders';
import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import type { AppError } from '@/core/errors/AppError';
import {
  useCheckoutCodViewModel,
  useCheckoutEventViewModel,
  useCheckoutOnlineDropshipViewModel,
  useCheckoutOnlineStandardViewModel,
  useCheckoutPickupViewModel,
  useCheckoutSsdViewModel,
} from './orderViewModels';
import { type OrderCheck, useOrderCheck } from './useOrderCheck';

const sandbox = setUpSandbox();

const skuList = [{ id: SAMPLE_SKUS.plain, quantity: 1 }];
const addressId = 'ad-501';
const courier = { deliveryTypeCode: 'kilat-reguler', note: '' };
/**
 * Common to the standard and dropship inputs. The event checkout takes only the courier part,
 * since it names a single sku.
 */
const shipment = { ...courier, optionId: outletId('ONLINE', ONLINE_BRANCH), skuList };
const member = () => demoMember(sandbox.shop, 'verified');

/**
 * Input is inferred from the view model alone. NoInfer keeps inputOf out of that, so a wrong field
 * in a test's input is a type error instead of widening the type.
 */
function testLostAnswer<Input>(
  call: string,
  useViewModel: (
    checkOrder: OrderCheck,
    listener: { onError: (error: AppError) => void },
  ) => readonly [(variables: { input: Input }) => void, unknown],
  inputOf: () => NoInfer<Input>,
) {
  test(`${call} is sent once, though it is pressed twice and its answer is lost`, async () => {
    await signIn('verified');
    fillCart(sandbox.shop, 'verified', { [SAMPLE_SKUS.plain]: 1 });
    // Counted before sending, because the member may already have orders; only the difference
    // matters.
    const before = ordersOf(sandbox.shop, member()).length;
    // The shop carries out the order and only its answer is lost, so the app sees an error
    // although an order now exists. That is why a second request would do harm.
    sandbox.faults.add({ call, mode: 'loseAnswer', times: 1 });
    const onError = jest.fn();
    // Takes send from the first render, so both presses use the very same function.
    const [send] = renderHookWithApp(() => useViewModel(useOrderCheck(), { onError })).result.current;

    // Both presses fall within one act, with no wait between them, so the second comes before the
    // first can have been answered.
    act(() => {
      send({ input: inputOf() });
      send({ input: inputOf() });
    });
    // One error for two presses: the second reports nothing of its own. Waiting for it also
    // ensures that the request has ended before anything is counted.
    await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
    expect(sandbox.calls(call)).toHaveLength(1);
    expect(ordersOf(sandbox.shop, member())).toHaveLength(before + 1);
  });
}

// The input is built inside the test. The dropship and event inputs look things up in the sandbox
// shop, which must be set up by then.
testLostAnswer('checkoutOnlineStandard', useCheckoutOnlineStandardViewModel, () => ({
  ...shipment,
  addressId,
}));

testLostAnswer('checkoutOnlineDropship', useCheckoutOnlineDropshipViewModel, () => ({
  ...shipment,
  senderName: 'Toko Budi',
  senderTelephone: '0811',
  address: {
    recipientName: 'Ani',
    telephone: '0822',
    regionId: requireAddress(sandbox.shop, member(), addressId).region.id,
    postalCode: '10310',
    fullAddress: 'Jl. A No. 1',
    latitude: '' as const,
    longitude: '' as const,
  },
}));

testLostAnswer('checkoutPickup', useCheckoutPickupViewModel, () => ({
  optionId: outletId('PICKUP', DEFAULT_BRANCH),
  skuList,
}));

testLostAnswer('checkoutEvent', useCheckoutEventViewModel, () => ({
  ...courier,
  addressId,
  skuId: DEAL_SKUS.open,
  eventLegacyId: findDeal(sandbox.shop, dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.open))?.deal.legacyId ?? 0,
}));

testLostAnswer('checkoutCOD', useCheckoutCodViewModel, () => ({ addressId, skuList }));

testLostAnswer('checkoutSsd', useCheckoutSsdViewModel, () => ({
  items: skuList,
  token: branchToken(DEFAULT_BRANCH),
}));
