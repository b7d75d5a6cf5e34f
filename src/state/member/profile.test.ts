/*
 * Runs the profile workers against the sandbox shop and checks what they leave in the store. The
 * tests cover the copy of the user in the login state, an upload beside a load, the reload after a
 * new picture, and a sign-out during a load. Faults in the sandbox hold an answer back or replace
 * it, which fixes the order of events.
 */
import { demoMember } from '@sandbox/shop/members';
import { setUpSandbox } from '@test/sandbox';
import { workerStore } from '@test/workerStore';
import { waitFor } from '@testing-library/react-native';
import { LoginActions } from '@/core/session/login';
import { SavedCartActions } from '@/state/cart/savedCart';
import { PaymentActions } from '@/state/checkout/payment';
import { MyReviewActions } from '@/state/product/myReview';
import { ProfileActions } from './profile';

const sandbox = setUpSandbox();
const LOAD = 'GET /v1.6/users/me/profile';
/**
 * An upload answer with nothing but the picture: stored as the profile, it would lose the name and
 * the other fields.
 */
const PHOTO_ALONE = { data: { user: { uriPhoto: 'photos.test/new.jpg' } } };

test('a profile load completes the photo link and replaces the signed-in member, not the token', async () => {
  demoMember(sandbox.shop, 'verified').photoUrl = 'photos.test/budi.jpg';
  const store = workerStore(sandbox.shop);
  const before = store.getState().login.payload.data;

  const { payload } = await store.ask('profile', ProfileActions.getProfileRequest());

  expect(payload.data?.user).toMatchObject({
    full_name: 'Budi Santoso',
    uriPhoto: 'https://photos.test/budi.jpg',
  });
  // Spreading `before` and replacing only `user` makes the comparison fail if the token or another
  // login field changes.
  expect(store.getState().login.payload.data).toEqual({ ...before, user: payload.data?.user });
});

test('a profile load that ends leaves a running upload running', async () => {
  const store = workerStore(sandbox.shop);
  // The upload's answer is held until `release`, so the load is sure to end first.
  const release = sandbox.faults.add({ call: 'POST /v1.6/users/me/photo', mode: 'hold' });
  store.dispatch(ProfileActions.photoRequest({ data: 'file:///budi.jpg', type: 'image/jpeg' }));

  expect((await store.ask('profile', ProfileActions.getProfileRequest())).isFetchingUpload).toBe(true);
  release();
  await waitFor(() => expect(store.getState().profile.isFetchingUpload).toBe(false));
});

test('a new picture takes nothing else out of the profile, which is then loaded again', async () => {
  const store = workerStore(sandbox.shop);
  const { payload } = await store.ask('profile', ProfileActions.getProfileRequest());
  sandbox.faults.add({ call: 'POST /v1.6/users/me/photo', mode: 'answer', body: PHOTO_ALONE });

  store.dispatch(ProfileActions.photoRequest({ data: 'file:///budi.jpg', type: 'image/jpeg' }));

  // The first load is the one asked for above; the second must come from the upload worker itself.
  await waitFor(() => expect(sandbox.calls(LOAD)).toHaveLength(2));
  expect(store.getState().profile).toMatchObject({ isFetchingUpload: false, isFailure: false, payload });
});

// Two other slices are filled first, so that there is something to clear. The saved cart's answer
// has one row, so an empty list at the end cannot be what was loaded.
test("a sign-out clears the member's data, and a late answer does not bring it back", async () => {
  const store = workerStore(sandbox.shop);
  sandbox.faults.add({
    call: 'GET /v1.6/orders/saved-cart',
    mode: 'answer',
    body: { data: [{ items: [] }] },
  });
  await store.ask('savedCart', SavedCartActions.savedCartRequest());
  await store.ask('myReview', MyReviewActions.myReviewRequest());
  const release = sandbox.faults.add({ call: LOAD, mode: 'hold' });
  store.dispatch(ProfileActions.getProfileRequest());
  // The sign-out must fall between the request and its answer, so the test waits until the call
  // has reached the sandbox.
  await waitFor(() => expect(sandbox.calls(LOAD)).toHaveLength(1));

  // A login success with null data serves as the sign-out here.
  store.dispatch(LoginActions.loginEmailSuccess({ data: null }));
  release();
  // The status shows that the load was answered in full, so the empty profile below is not due to
  // a failed call.
  await waitFor(() => expect(sandbox.calls(LOAD)[0]?.status).toBe(200));
  // A later round trip gives the late answer its time to arrive.
  await store.ask('payment', PaymentActions.paymentRequest());

  const { profile, login, myReview, savedCart } = store.getState();
  expect(profile).toMatchObject({ isFetching: false, payload: { data: null } });
  expect(login.payload.data?.user).toBeUndefined();
  expect([myReview.payload.data, savedCart.payload.data]).toEqual([[], []]);
});
