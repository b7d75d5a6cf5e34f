/*
 * Scrolls with the mouse wheel, by a distance or until a target shows.
 */
import type { Locator } from '@playwright/test';
import type { App } from './App';
import { expect } from './test';

export const scrollBy = async (app: App, distance: number) => {
  await app.page.mouse.move(8, 420);
  await app.page.mouse.wheel(0, distance);
};

/** The list draws a section only when it comes near. */
export const scrollTo = (app: App, target: Locator) =>
  expect(async () => {
    // Each try goes 300 pixels further down until the target exists to be scrolled to.
    if ((await target.count()) === 0) await scrollBy(app, 300);
    await target.first().scrollIntoViewIfNeeded({ timeout: 300 });
  }).toPass({ intervals: [50] });
