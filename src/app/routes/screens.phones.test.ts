import { STACK_SCREENS } from './stackScreens';
import { TAB_SCREENS } from './tabScreens';

// The compiler cannot see through `require`, so a wrong export name would only show on a visit.
test.each(Object.entries({ ...STACK_SCREENS, ...TAB_SCREENS }))('%s loads a screen', (_route, load) => {
  expect(load()).toBeDefined();
});
