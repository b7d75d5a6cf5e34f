// biome-ignore-all lint/suspicious/noArrayIndexKey: parsed blocks and runs have no identity but their position
import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { AppText, type AppTextProps } from './AppText';
import { type HtmlParagraph, type HtmlRun, parseHtml } from './parseHtml';
import { Span } from './Span';

interface ParagraphProps extends Pick<AppTextProps, 'font' | 'color' | 'lineHeight'> {
  /**
   * Without it links keep their colour and role but do not react to a press.
   */
  onPressLink?: (url: string) => void;
}

interface HtmlTextProps extends ParagraphProps {
  html: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Turns the HTML into a column of blocks, each either a picture or a paragraph of styled runs. The
 * font, colour, line height and link handler are passed to every paragraph; pictures take none of
 * them.
 */
export function HtmlText({ html, style, testID, ...paragraphProps }: HtmlTextProps) {
  // Parsing is repeated when `html` changes, not on each render.
  const blocks = useMemo(() => parseHtml(html), [html]);
  return (
    <View testID={testID} style={[styles.blocks, style]}>
      {blocks.map((block, index) =>
        'imageUri' in block ? (
          <HtmlPicture key={index} uri={block.imageUri} />
        ) : (
          <Paragraph key={index} paragraph={block} {...paragraphProps} />
        ),
      )}
    </View>
  );
}

/**
 * The marker stands in a column of its own, so wrapped lines align with the text and not with the
 * marker.
 */
function Paragraph({
  paragraph: { runs, depth, marker },
  onPressLink,
  font = 'base12Regular',
  ...textProps
}: ParagraphProps & { paragraph: HtmlParagraph }) {
  // A marker uses up one level of the indent. At depth 2 a marked paragraph starts at 18 and its
  // marker column fills the next 18, so its text begins at 36, like that of an unmarked paragraph
  // at depth 2. The lower bound of 0 covers a marker at depth 0.
  const indent = Math.max(0, marker ? depth - 1 : depth) * MARKER_WIDTH;
  return (
    <View style={[styles.paragraph, { marginLeft: indent }]}>
      {marker ? (
        <AppText font={font} {...textProps} style={styles.marker}>
          {marker}
        </AppText>
      ) : null}
      <AppText font={font} {...textProps} style={styles.text}>
        {runs.map((run, index) => (
          <Run key={index} run={run} onPressLink={onPressLink} />
        ))}
      </AppText>
    </View>
  );
}

// iOS slants no upright face, so italics have faces of their own.
function faceOf({ bold, italic }: HtmlRun) {
  // Italic is tested first because bold italic has its own face; plain text returns undefined and
  // sets no face of its own.
  if (italic) return bold ? 'OpenSansBoldItalic' : 'OpenSansItalic';
  return bold ? 'OpenSansBold' : undefined;
}

/**
 * Spans are nested in the paragraph's text, so the runs wrap together as one flow. A link's blue
 * replaces the paragraph's colour, while other runs pass none.
 */
function Run({ run, onPressLink }: Pick<ParagraphProps, 'onPressLink'> & { run: HtmlRun }) {
  const { text, italic, underline, href } = run;
  return (
    <Span
      face={faceOf(run)}
      color={href ? Colors.blue500 : undefined}
      role={href ? 'link' : undefined}
      onPress={href && onPressLink ? () => onPressLink(href) : undefined}
      style={[italic && styles.italic, underline && styles.underline]}
    >
      {text}
    </Span>
  );
}

/**
 * Shows the picture at its natural width, or at the container's if that is narrower, in which case
 * the aspect ratio reduces the height too: 600 by 300 in a column of 300 becomes 300 by 150.
 */
function HtmlPicture({ uri }: { uri: string }) {
  // Stands in until `onLoad` reports the real size; 1 by 1 gives a valid ratio, where zeros would
  // divide to NaN.
  const [size, setSize] = useState({ width: 1, height: 1 });
  return (
    <Picture
      source={uri}
      onLoad={({ source }) => setSize(source)}
      style={{ width: size.width, maxWidth: '100%', aspectRatio: size.width / size.height }}
    />
  );
}

/**
 * A minimum for the marker and the step of the indent. A wider marker grows past it and pushes its
 * text to the right.
 */
const MARKER_WIDTH = 18;

const styles = StyleSheet.create({
  blocks: { gap: theme.space.xxs },
  paragraph: { flexDirection: 'row' },
  marker: { minWidth: MARKER_WIDTH },
  text: { flexShrink: 1 },
  italic: { fontStyle: 'italic' },
  underline: { textDecorationLine: 'underline' },
});
