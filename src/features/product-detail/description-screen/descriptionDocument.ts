import { Colors } from '@/theme/Colors';

type DescriptionFont = 'OpenSans-SemiBold' | 'OpenSans-Regular' | 'Poppins-Medium';

/** The font travels inside the page: a web view without an origin can read none of the app's files. */
export const generateAssetFontCss = (name: DescriptionFont, base64: string) =>
  `@font-face { font-family: '${name}'; src: local('${name}'), url(data:font/ttf;base64,${base64}); }`;

const text = (font: DescriptionFont, weight: number, size: string, color: string) =>
  `font: normal ${weight} ${size} '${font}', sans-serif; color: ${color};`;

const PLAIN = text('OpenSans-Regular', 400, '12px/1.34', Colors.black500);
const STRONG = text('OpenSans-SemiBold', 600, '12px/1.34', Colors.black900);

// The shop's editor marks headings with the classes h1 to h3, not with the elements. Line heights have no unit, since
// the HTML may enlarge a text.
export const descriptionDocument = (html: string, fontCss: string) => `<style>
  * { max-width: 100%; margin-left: 1.5%; margin-right: 1.5%; }
  ${fontCss}
  body { ${text('OpenSans-Regular', 400, '12px/1.34', Colors.black700)} }
  strong { ${STRONG} margin-left: 0; margin-right: 0; }
  .h1 { ${text('OpenSans-SemiBold', 600, '14px/1.15', Colors.black900)} }
  .h2 { ${text('Poppins-Medium', 500, '16px/1.5', Colors.blue700)} margin-top: 12px; margin-bottom: 4px; }
  .h3 { ${STRONG} margin-top: 0; margin-bottom: 0; }
  p { ${PLAIN} margin-top: 0; margin-bottom: 4px; }
  ul { ${PLAIN} margin-top: 0; margin-bottom: 0; padding-left: 0; }
  li { ${PLAIN} margin-top: 0; margin-bottom: 0; list-style: none; }
  li::before { content: '\\00B7  '; font-size: 24px; line-height: 0.67; vertical-align: middle; }
  td, th { overflow-wrap: anywhere; }
  img {
    max-width: 100%; width: auto !important; height: inherit !important;
    margin-left: 0; margin-right: 0; margin-bottom: 8px; padding: 0;
  }
</style>${html}`;
