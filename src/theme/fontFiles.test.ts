import { readFileSync } from 'node:fs';
import { Fonts } from './Fonts';
import { FONT_FILES } from './fontFiles';

// Android and the browser are told the name, so only an iPhone would show the system's font instead.
test.each(Object.entries(FONT_FILES))('%s is a name that its file gives itself', (face, { path }) => {
  const nameInFile = Buffer.from(face, 'utf16le').swap16();
  expect(readFileSync(require.resolve(path)).includes(nameInFile)).toBe(true);
});

test('a preset asks for the style of its face, by which iOS chooses within the family', () => {
  const mismatched = Object.values(Fonts.style).filter(
    (preset) =>
      'fontFamily' in preset && FONT_FILES[preset.fontFamily].style !== Reflect.get(preset, 'fontStyle'),
  );
  expect(mismatched).toEqual([]);
});
