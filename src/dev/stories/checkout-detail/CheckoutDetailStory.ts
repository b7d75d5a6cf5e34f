/*
 * Describes the checkout detail screen in its stock situations, for online shipping as area 1 and
 * for pickup as area 2. The states share the same cart, member and branches. They differ by the
 * checkout options that are answered, by the route params laid over the story's, and by the
 * validators run on the rendered tree. The option id in the params and the answered options come
 * from separate fixtures, which have to describe the same store.
 */
import { BranchMocks } from '@/dev/mocks/BranchMocks';
import { typed } from '@/dev/mocks/Fixture';
import { CartFixtures } from '@/dev/stories/fixtures/CartFixtures';
import { type CheckoutOptionFixture, CheckoutOptionFixtures } from '@/dev/stories/fixtures/checkoutOptions';
import { type Area2Case, CheckoutStoreFixtures } from '@/dev/stories/fixtures/checkoutStores';
import { MemberFixtures } from '@/dev/stories/fixtures/MemberFixtures';
import { respond, type Story, type StoryState, type StoryValidator } from '@/dev/stories/Story';
import {
  AllLegacyBranchesForStockDocument,
  BranchesDocument,
  CurrentAuthenticatedMemberDocument,
  CurrentCartDocument,
  GetCheckoutOptionsDocument,
} from '@/graphql/generated/operations';
import { CheckoutDetailValidators as validators } from './CheckoutDetailValidators';
import type { DetailParams } from './expectedDetail';

/**
 * One connection serves both branch queries, since each answers under the field
 * `allLegacyBranches`.
 */
const allLegacyBranches = typed('LegacyBranchConnection', { edges: BranchMocks.allBranch });

/**
 * Has to cover every query of the screen, because a request without an entry fails. The options
 * query is matched on its variables too, so it is answered for an empty item list only; the others
 * are expected without variables. `isLoading` goes to all the answers alike, so a loading state
 * holds back the cart, member and branches as well as the options.
 */
const _createResponse = (getCheckoutOptions: CheckoutOptionFixture, isLoading = false) => [
  respond(
    GetCheckoutOptionsDocument,
    { getCheckoutOptions },
    { variables: { input: { items: [] } }, isLoading },
  ),
  respond(CurrentCartDocument, { currentCart: CartFixtures.cartForShippingMethod }, { isLoading }),
  respond(
    CurrentAuthenticatedMemberDocument,
    { currentAuthenticatedMember: MemberFixtures.member1 },
    { isLoading },
  ),
  respond(BranchesDocument, { allLegacyBranches }, { isLoading }),
  respond(AllLegacyBranchesForStockDocument, { allLegacyBranches }, { isLoading }),
];

const answers = CheckoutOptionFixtures.checkoutDetail;

type Validators = StoryValidator<DetailParams>[];

/**
 * Sets no `param`, so these states keep the story's `ONLINE` way and the option id of
 * `tokoAvailable`; only the options answer changes.
 */
const area1 = (title: string, answer: CheckoutOptionFixture, test: Validators): StoryState<DetailParams> => ({
  title: `Area 1 - ${title}`,
  response: _createResponse(answer),
  test,
});

/**
 * One case name picks both the option id and the answer, which keeps the two in step. The route
 * gets the store's first option, and validators reach the second by pressing its button. Without
 * `test`, as in case 8, the state can be opened but carries no checks.
 */
const area2 = (title: string, name: Area2Case, test?: Validators): StoryState<DetailParams> => ({
  title: `Area 2 - ${title}`,
  param: { shippingMethodType: 'PICKUP', optionId: CheckoutStoreFixtures.area2[name].options[0].id },
  response: _createResponse(answers.area2[name]),
  test,
});

/**
 * Each area 2 state with validators pairs a check of the stock option with one of the pre-order
 * option. Case 1 expects `2 Produk` in stock and `0 Produk` for pre-order, then has the pre-order
 * button pressed and expects the empty notice. `areaOneEmpty` looks at the stock option and
 * `areaDuaEmpty` at the pre-order one, whatever the area in the state's title.
 */
export const CheckoutDetailStory: Story<'CheckoutDetailScreen'> = {
  screen: 'CheckoutDetailScreen',
  param: {
    shippingMethodType: 'ONLINE',
    itemsSelected: [],
    optionId: CheckoutStoreFixtures.tokoAvailable.options[0].id,
  },
  state: [
    { title: 'Loading', response: _createResponse(answers.area1AllAvailable, true) },
    area1('Semua stock mencukupi', answers.area1AllAvailable, [validators.areaSatuHeaderTersedia]),
    area1('Beberapa stock mencukupi', answers.area1SomeAvailable, [
      validators.areaSatuHeaderBeberapaStockMencukupi,
    ]),
    area1('Semua stock tidak mencukupi', answers.area1AllUnavailable, [validators.areaSatuNotAvailable]),
    area2('Case 1 - Semua stock tersedia - Tidak bisa PO', 'case1_AllAvailable_CannotPO', [
      validators.areaduaAvailableCanotPo,
      validators.areaDuaEmpty,
    ]),
    area2('Case 2 - Beberapa stock tersedia - Tidak bisa PO', 'case2_SomeAvailable_CannotPO', [
      validators.someAreaOneNoatAvailable,
      validators.areaDuaEmpty,
    ]),
    area2('Case 3 - Semua stock tidak tersedia - Bisa PO', 'case3_Unavailable_CanPO', [
      validators.areaDuaAvailable,
      validators.areaOneEmpty,
    ]),
    area2('Case 4 - Tidak cukup tapi - Bisa PO', 'case4_NotEnough_CanPO', [
      validators.areaOneExistButNotAvailabel,
      validators.areaDuaAvailable,
    ]),
    area2('Case 5 - Semua stock tidak cukup - Tidak bisa PO', 'case5_NotEnough_CannotPO', [
      validators.areaOneExistButNotAvailabel,
      validators.areaDuaEmpty,
    ]),
    area2('Case 6 - Semua stock tidak tersedia - Tidak bisa Checkout', 'case6_Unavailable_CannotCheckout', [
      validators.areaOneEmpty,
      validators.areaDuaEmpty,
    ]),
    area2(
      'Case 7 - Semua stock tidak tersedia - Tidak bisa PO tapi muncul itemnya',
      'case7_Unavailable_CannotPO_ShowItem',
      [validators.areaOneEmpty, validators.areaDuaAvailable],
    ),
    area2('Case 8 - Beberapa stock tersedia - Bisa PO', 'case8_SomeAvailable_CanPO_Mix'),
    area2('Case 8.1 - Beberapa stock tersedia - Bisa PO', 'case8_1_SomeAvailable_CanPO', [
      validators.are2someAreaOneNotAvailable,
      validators.areaDuaAvailable,
    ]),
  ],
};
