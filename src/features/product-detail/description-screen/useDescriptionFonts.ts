import { OpenSans_400Regular } from '@expo-google-fonts/open-sans/400Regular';
import { OpenSans_600SemiBold } from '@expo-google-fonts/open-sans/600SemiBold';
import { Poppins_500Medium } from '@expo-google-fonts/poppins/500Medium';
import { useState } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { readBundledFile } from '@/platform/bundledFile';
import { generateAssetFontCss } from './descriptionDocument';

const FONT_FILES = [
  ['OpenSans-SemiBold', OpenSans_600SemiBold],
  ['OpenSans-Regular', OpenSans_400Regular],
  ['Poppins-Medium', Poppins_500Medium],
] as const;

let reading: Promise<string> | undefined;

const readFontCss = () =>
  Promise.all(
    FONT_FILES.map(async ([name, file]) => generateAssetFontCss(name, await readBundledFile(file))),
  ).then(
    (rules) => rules.join('\n'),
    () => '',
  );

/** The font rules, once the files have been read. If they cannot be, it is empty and the system's font serves. */
export function useDescriptionFonts(): string | undefined {
  const [css, setCss] = useState<string>();
  useOnMount(() => {
    reading ??= readFontCss();
    void reading.then(setCss);
  });
  return css;
}
