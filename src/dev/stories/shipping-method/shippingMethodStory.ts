/*
 * Describes the shipping method screen by the checkout options it is answered with: different
 * announcements, all ways open, self request or COD disabled, and COD without stock. Each state
 * replays a single answer and lists the validators that must hold for it. Those validators name
 * stores and prices literally, so they are tied to the fixture of their state.
 */
import { type CheckoutOptionFixture, CheckoutOptionFixtures } from '@/dev/stories/fixtures/checkoutOptions';
import { respond, type Story } from '@/dev/stories/Story';
import { GetCheckoutOptionsDocument } from '@/graphql/generated/operations';
import { ShippingMethodValidators as validators } from './ShippingMethodValidators';

/**
 * The options may be left out for the loading state, whose answer is held back for an hour. The
 * request is matched on its variables, so it is answered for an empty item list only.
 */
const _createResponse = (getCheckoutOptions?: CheckoutOptionFixture, isLoading = false) => [
  respond(
    GetCheckoutOptionsDocument,
    { getCheckoutOptions },
    { variables: { input: { items: [] } }, isLoading },
  ),
];

/**
 * Announcements and ways are separate parts, which a state spreads into one answer; on a shared
 * field the ways win, being spread last. `allType` by itself is the case without announcements.
 */
const { announcements1, announcements2, allType, selfRequestDisable, codDisable, codUnavailable } =
  CheckoutOptionFixtures;

/**
 * With no `param` on the story or its states, the screen is opened with an empty params object.
 * `All Type` carries most of the checks, because its stores cover full, partial and no stock:
 * `Toko Jakarta Pusat`, `Toko Jakarta Barat` and `Toko Cikupa`.
 */
export const shippingMethodStory: Story<'ShippingMethodScreen'> = {
  screen: 'ShippingMethodScreen',
  state: [
    { title: 'Loading', response: _createResponse(undefined, true) },
    {
      title: 'Single Announcement',
      response: _createResponse({ ...announcements1, ...allType }),
      test: [validators.announcementSingleValidator],
    },
    {
      title: 'Multi Announcement',
      response: _createResponse({ ...announcements2, ...allType }),
      test: [validators.announcementMultiValidator],
    },
    {
      title: 'All Type',
      response: _createResponse(allType),
      test: [
        validators.announcementEmptyValidator,
        validators.shippingTypeAllValidator,
        validators.shippingMethodArea2Validator('Online', 'Gudang online'),
        validators.shippingMethodAvailableValidator('Online', 'Toko Jakarta Pusat'),
        validators.shippingMethodSomeAvailableValidator('Online', 'Toko Jakarta Barat'),
        validators.shippingMethodNoAvailableValidator('Online', 'Toko Cikupa'),
        validators.shippingMethodSelfServiceAvailableValidator('Online', false),
        validators.shippingMethodAvailableValidator('Pickup', 'Toko Jakarta Utara'),
        validators.shippingMethodSelfServiceAvailableValidator('Pickup', true),
        validators.shippingMethodAvailableValidator('COD', 'Jakarta'),
        validators.shippingMethodSelfServiceAvailableValidator('COD', false),
        validators.shippingMethodCODFeeValidator,
        validators.shippingMethodCODFeeModalValidator,
      ],
    },
    {
      title: 'Self Request Disable',
      response: _createResponse({ ...announcements1, ...selfRequestDisable }),
      test: [validators.shippingMethodSelfServiceNoAvailableValidator('Pickup')],
    },
    {
      title: 'COD Disable',
      response: _createResponse({ ...announcements1, ...codDisable }),
      test: [validators.shippingTypeCODDisableValidator, validators.shippingTypeCODDisableShowErrorValidator],
    },
    {
      title: 'COD unavailable stock',
      response: _createResponse({ ...announcements1, ...codUnavailable }),
      test: [validators.shippingMethodCODFeeInvisibleValidator],
    },
  ],
};
