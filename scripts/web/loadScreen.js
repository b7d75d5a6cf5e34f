// The browser's form of a route table's `require`; see screenScript.ts.
let screens;
let arrival;
let failure;

async function fetchScreens() {
  // The phones have their fonts from the start, and screens measure their text.
  const fonts = Promise.allSettled([...document.fonts].map((face) => face.load()));
  try {
    [screens] = await Promise.all([import('generated:screens'), fonts]);
  } catch (error) {
    failure = error;
  }
}

const reload = () => location.reload();

/** Suspends the render, so that the screen before it stays. React then asks the route table again. */
function Waiting() {
  // A page never fetches a failed module again, so the crash screen's "try again" needs a new page.
  if (failure) addEventListener('click', reload, { capture: true });
  throw failure ?? arrival;
}

export function loadScreen(name) {
  if (screens) return screens[name]();
  arrival ??= fetchScreens();
  void arrival.then(() => screens?.[name]());
  return Waiting;
}
