/*
 * Gathers the stories into one list, ordered by screen name, so the order in which they are
 * written has no effect.
 */
import { CheckoutDetailStory } from './checkout-detail/CheckoutDetailStory';
import type { Story } from './Story';
import { shippingMethodStory } from './shipping-method/shippingMethodStory';
import { VideoShoppingStory } from './video-shopping/VideoShoppingStory';

export const stories: Story[] = [shippingMethodStory, CheckoutDetailStory, VideoShoppingStory].sort(
  (one, other) => one.screen.localeCompare(other.screen),
);
