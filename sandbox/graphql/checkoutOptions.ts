/*
 * Answers which ways of checkout a basket has, checks the one that was chosen and names the branch
 * behind a counter token. Each operation requires a member first. The checks report refusal by
 * throwing, so the answers themselves carry little.
 */
import type {
  MutationGetCheckoutOptionsArgs,
  MutationValidateCheckoutOptionArgs,
  MutationValidateSsdArgs,
} from '../../src/graphql/generated/schema';
import type { Area } from '../http/area';
import { checkPurchase, linesOf } from '../shop/checkout/basket';
import { checkoutOptions, setAnnouncements } from '../shop/checkout/options';
import { requireOutlet } from '../shop/checkout/outlets';
import { requireTokenBranch } from '../shop/checkout/selfRequest';
import { requireMember } from '../shop/tokens';
import { shopperOf } from './catalogueViews';

export const checkoutOptionsArea: Area = {
  resolvers: {
    getCheckoutOptions: ({ requestBody }: MutationGetCheckoutOptionsArgs, context) => {
      // The branches come from the request header, so the options depend on the selected branch as
      // well as on the basket.
      const { shop, branches } = shopperOf(context);
      return checkoutOptions(shop, branches, linesOf(shop, requireMember(context), requestBody.items));
    },
    validateCheckoutOption: ({ requestBody }: MutationValidateCheckoutOptionArgs, context) => {
      const lines = linesOf(context.shop, requireMember(context), requestBody.items);
      // The result is not used: a purchase that is not allowed must throw here, or the option
      // counts as valid.
      checkPurchase(context.shop, requireOutlet(requestBody.id), lines, requestBody.dropship);
      return { checkoutUrl: null, checkoutUrlV2: null };
    },
    validateSsd: ({ requestBody }: MutationValidateSsdArgs, context) => {
      // Called only for its check; the member itself is not needed to name the branch.
      requireMember(context);
      return { name: requireTokenBranch(requestBody.token).city };
    },
  },
  controls: {
    setAnnouncements: (shop, { texts }: { texts: string[] }) => setAnnouncements(shop, texts),
  },
};
