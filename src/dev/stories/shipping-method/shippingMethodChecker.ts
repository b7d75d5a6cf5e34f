/*
 * Declares the test ids of the shipping method screen, with the parts nested in each. The
 * validators start their tests from this tree, and both their presses and their expectations refer
 * to its keys.
 */
import {
  createTestAlertMessageGeneralValidator,
  createTestButtonValidator,
  createTestButtonValidators,
  createTestImageValidator,
  createTestTexts,
  createTestViewValidator,
  createTestViewValidators,
} from '@/dev/testkit/families';
import { registerTestValidators } from '@/dev/testkit/registerTestValidators';

const wayTile = {
  imgIcon: createTestImageValidator(),
  ...createTestTexts('txtTitle', 'txtDesc'),
  viewDisableOverlay: createTestViewValidator(),
};

/**
 * Also describes the sold-out `Self Request`, which is checked as one of these rows.
 */
const storeRow = {
  ...createTestTexts('txtName', 'txtAvailable', 'txtSuccess', 'txtError'),
  viewWarning: createTestViewValidator({ children: createTestTexts('txtMessage0') }),
  ...createTestTexts('txtTotal', 'txtPrice'),
};

/**
 * The fee sheet is hidden by default, so a check that opens it has to expect `isVisible: true`
 * itself.
 */
export const shippingMethodChecker = registerTestValidators({
  viewInfo: createTestViewValidators(),
  ...createTestTexts('txtShippingTitle'),
  btnShippingType: createTestButtonValidators({}, { children: wayTile }),
  btnShippingMethod: createTestButtonValidators({}, { children: storeRow }),
  btnShippingMethodSelfRequest: createTestButtonValidator({
    children: createTestTexts('txtName', 'txtInfo', 'txtSelect'),
  }),
  viewShippingMethodCODFee: createTestViewValidator({
    children: { ...createTestTexts('txtTitle', 'txtPrice'), btnInfo: createTestButtonValidator() },
  }),
  bottomSheetCODFee: createTestViewValidator({
    isVisible: false,
    children: createTestTexts('txtBtmSheetTitle'),
  }),
  ...createTestAlertMessageGeneralValidator(),
});
