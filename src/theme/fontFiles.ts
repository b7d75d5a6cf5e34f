import type { FontFace } from './Fonts';

interface FontFile {
  path: string;
  weight: number;
  style?: 'italic';
}

const openSans = (cut: string) => `@expo-google-fonts/open-sans/${cut}/OpenSans_${cut}.ttf`;
const poppins = (cut: string) => `@expo-google-fonts/poppins/${cut}/Poppins_${cut}.ttf`;

/**
 * The builds put these into the app, so that a start waits for none of them. A face's name must be its file's
 * PostScript name, by which iOS finds it. A new face needs a store release: a script update cannot bring it.
 */
export const FONT_FILES: Record<FontFace, FontFile> = {
  'OpenSans-Regular': { path: openSans('400Regular'), weight: 400 },
  'OpenSans-SemiBold': { path: openSans('600SemiBold'), weight: 600 },
  'OpenSans-Bold': { path: openSans('700Bold'), weight: 700 },
  'OpenSans-Italic': { path: openSans('400Regular_Italic'), weight: 400, style: 'italic' },
  'OpenSans-BoldItalic': { path: openSans('700Bold_Italic'), weight: 700, style: 'italic' },
  'Poppins-Regular': { path: poppins('400Regular'), weight: 400 },
  'Poppins-Medium': { path: poppins('500Medium'), weight: 500 },
  'Poppins-SemiBold': { path: poppins('600SemiBold'), weight: 600 },
  'Poppins-Bold': { path: poppins('700Bold'), weight: 700 },
  'Poppins-BoldItalic': { path: poppins('700Bold_Italic'), weight: 700, style: 'italic' },
};
