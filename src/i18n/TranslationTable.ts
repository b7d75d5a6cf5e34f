import { accountTexts } from './texts/account';
import { addressTexts } from './texts/address';
import { appTexts } from './texts/app';
import { cartTexts } from './texts/cart';
import { catalogueTexts } from './texts/catalogue';
import { checkoutTexts } from './texts/checkout';
import { commonTexts } from './texts/common';
import { depositTexts } from './texts/deposit';
import { orderTexts } from './texts/order';
import { paymentTexts } from './texts/payment';
import { productTexts } from './texts/product';
import { termsTexts } from './texts/terms';

/**
 * Every translated text. Blanks at either end of a text belong to it: screens join such pieces. Some 60 texts have no
 * reader; they belong to the shop's table all the same, so leave them in.
 */
export const TranslationTable = {
  ...commonTexts,
  ...appTexts,
  ...accountTexts,
  ...addressTexts,
  ...catalogueTexts,
  ...productTexts,
  ...cartTexts,
  ...checkoutTexts,
  ...paymentTexts,
  ...orderTexts,
  ...depositTexts,
  ...termsTexts,
};
