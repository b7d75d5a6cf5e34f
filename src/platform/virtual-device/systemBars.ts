import type { OperatingSystem } from '../types';
import { addOverlay, createElement } from './dom';

/** An Android phone with three-button navigation, and an iPhone with a notch and a home indicator. */
export const INSETS = {
  android: { top: 24, bottom: 48, left: 0, right: 0 },
  ios: { top: 47, bottom: 34, left: 0, right: 0 },
};

const BAR = 'left:0;right:0;display:flex;align-items:center;justify-content:space-evenly;';
const NOTCH = 'align-self:start;width:160px;height:32px;border-radius:0 0 20px 20px;background:#151a24';
const CAMERA = 'width:12px;height:12px;border-radius:6px;background:#151a24';
const HOME_INDICATOR = 'width:134px;height:5px;margin-top:8px;border-radius:3px;background:#151a24';
const KEYS = [
  'width:13px;height:14px;clip-path:polygon(0 50%,100% 0,100% 100%);background:#666',
  'width:14px;height:14px;border-radius:7px;background:#666',
  'width:13px;height:13px;border-radius:2px;background:#666',
];

/** They lie over the app and take its touches, as a phone's do; only the home indicator lets a tap through. */
export function showSystemBars(os: OperatingSystem): () => void {
  const isIos = os === 'ios';
  const { top, bottom } = INSETS[os];
  const statusBar = addOverlay('systemStatusBar', `${BAR}top:0;height:${top}px`);
  statusBar.append(createElement('div', isIos ? NOTCH : CAMERA));
  const navigationBar = addOverlay(
    'systemNavigationBar',
    `${BAR}bottom:0;height:${bottom}px;${isIos ? 'pointer-events:none' : 'background:#f4f4f4e6'}`,
  );
  navigationBar.append(...(isIos ? [HOME_INDICATOR] : KEYS).map((css) => createElement('div', css)));
  return () => {
    statusBar.remove();
    navigationBar.remove();
  };
}
