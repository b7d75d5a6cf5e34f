import { DEAL_SKUS, dealId, EVENT_KEYS, findDeal } from '@sandbox/shop/catalogue/events';
import { requireSku } from '@sandbox/shop/catalogue/products';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { renderHookWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useBranchContext } from '@/core/branch/AppProvider';
import { navigator } from '@/navigation/navigator';
import { useShownProduct } from './useShownProduct';

const sandbox = setUpSandbox();

test('after a move to another region the product is loaded anew, once the customer is back', async () => {
  const notices = { toast: { current: null }, dialog: { current: null } };
  const { result } = renderHookWithApp(() => ({ ...useBranchContext(), ...useShownProduct(notices) }), {
    route: ['ProductDetailScreen', { idSku: SAMPLE_SKUS.colors }],
  });
  const regions = () =>
    sandbox.calls('productBySKUId').map(({ headers }) => headers['x-client-selected-branch-id']);
  act(() => result.current.setSelectedGroupId('makassar'));
  await waitFor(() => expect(regions()).toContain('br-makassar'));
  await waitFor(() => expect(result.current.product).toBeDefined());
  const loads = regions().length;
  const colour = result.current.product?.skus[1];
  act(() => colour && result.current.chooseSku(colour));

  act(() => navigator.push('SecondaryCartScreen'));
  act(() => result.current.setSelectedGroupId('bandung'));
  expect(regions()).toHaveLength(loads);
  act(() => navigator.goBack());
  expect(result.current.product).toBeUndefined();
  await waitFor(() => expect(result.current.sku?.id).toBe(colour?.id));
  expect(regions().slice(loads)).toEqual(['br-bandung']);
});

test('the colour that a sale names stays when the product is read again after the sale', async () => {
  const sku = requireSku(SAMPLE_SKUS.twoTone);
  const eventId = dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.open);
  Object.assign(findDeal(sandbox.shop, eventId)?.deal ?? {}, { sku });
  const notices = { toast: { current: null }, dialog: { current: null } };
  const { result } = renderHookWithApp(() => useShownProduct(notices), {
    route: ['ProductDetailScreen', { idItem: sku.legacyId, eventId }],
  });
  await waitFor(() => expect(result.current.product?.event).toBeDefined());

  Object.assign(findDeal(sandbox.shop, eventId)?.deal ?? {}, { id: 'over' });
  act(() => result.current.pull.onRefresh?.());
  await waitFor(() => expect(result.current.product?.event).toBeFalsy());
  expect(result.current.sku?.id).toBe(sku.id);
});
