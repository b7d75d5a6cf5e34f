/*
 * Draws a simple portrait for a name, choosing shirt and skin colours from fixed lists.
 */
import { circle, line, mix, path, pick, rect, svg } from '../svg';

const SHIRTS = ['#1c7ed6', '#e8590c', '#0ca678', '#7048e8', '#d6336c'] as const;
const SKINS = ['#f2c79f', '#e0aa7c', '#c68c5c'] as const;

export function drawAvatar(name: string): string {
  const shirt = pick(SHIRTS, name);
  // The prefix gives this choice a key different from the shirt's.
  const skin = pick(SKINS, `skin ${name}`);
  // Hair appears twice: behind the head, then as a fringe over the face.
  return svg(256, 256, [
    rect(0, 0, 256, 256, 0, mix(shirt, '#ffffff', 0.8)),
    rect(72, 44, 112, 92, 46, '#2a2230'),
    path('M36 256q0-70 92-70t92 70z', shirt),
    rect(109, 150, 38, 56, 19, mix(skin, '#7a3f1d', 0.2)),
    [80, 176].map((x) => circle(x, 122, 10, skin)),
    rect(82, 60, 92, 114, 46, skin),
    path('M78 110q-4-62 52-62q52 2 48 62q-16-10-26-30q-28 24-74 30z', '#2a2230'),
    [109, 147].map((x) => circle(x, 122, 5, '#2a2230')),
    line('M113 145q15 13 30 0', '#9c4a34', 4),
  ]);
}
