/*
 * Declares the test ids of the checkout detail screen as a tree of validators. Checks start from
 * this tree and lay their expectations over it by key, so an override has to repeat the names and
 * the nesting used here.
 */
import {
  createTestButtonValidator,
  createTestButtonValidators,
  createTestImageValidator,
  createTestTexts,
  createTestViewValidator,
  createTestViewValidators,
} from '@/dev/testkit/families';
import { registerTestValidators } from '@/dev/testkit/registerTestValidators';
import type { TestValidators } from '@/dev/testkit/TestValidator';

const view = (children?: TestValidators) => createTestViewValidator({ children });
/**
 * The id is glued on as it is: `codRow` gives `txtleftcodRow` and `txtRightcodRow`.
 */
const costRow = (id: string) => view(createTestTexts(`txtleft${id}`, `txtRight${id}`));

const optionButton = createTestTexts('txtheaderSelectionTitle', 'txtheaderSelectionCount');

/**
 * Holds the same keys that `testListitem` fills in for a line, so a new part of a row needs an
 * entry in both.
 */
const itemRow = {
  imgProduct: createTestImageValidator(),
  ...createTestTexts('txtProductName', 'txtSkuCode', 'txtWeight', 'txtPricexQty', 'txtTotalPrice'),
  btnEdit: createTestButtonValidator(),
  ...createTestTexts('txtStock'),
};

/**
 * The header buttons are declared twice: as a family inside `viewHeader`, where their titles and
 * counts are compared, and singly at the top under the names that a press uses.
 */
export const checkoutDetailChecker = registerTestValidators({
  ...createTestTexts('txtHeaderTitle'),
  viewHeader: view({
    viewTitle: view(),
    ...createTestTexts('txtMetodeBelanja', 'txtShippingMethodType', 'txtTersedia', 'txtStockEnoughtOrnot'),
    infoViewHeader: view(),
    btnHeaderSelection: createTestButtonValidators({}, { children: optionButton }),
    txtheaderSelectionActiveIndicator: view(),
  }),
  btnHeaderSelection0: createTestButtonValidator(),
  btnHeaderSelection1: createTestButtonValidator(),
  viewEmptyContainer: view({
    imgEmpty: createTestImageValidator(),
    ...createTestTexts('txtEmptyTitle', 'txtEmptyDesc'),
  }),
  sectionListContent: view(createTestTexts('txtUnAvailable')),
  viewCheckoutDetailItem: createTestViewValidators({}, { children: itemRow }),
  viewFooterContainer: view({
    viewExpandedDetail: view({
      viewtotalRow: costRow('totalRow'),
      viewdropshipRow: costRow('dropshipRow'),
      viewcodRow: costRow('codRow'),
    }),
    btnExpandFooter: createTestButtonValidator({ children: createTestTexts('txtTitleTotal') }),
    ...createTestTexts('txtTotal'),
    btnCheckout: createTestButtonValidator(),
  }),
});
