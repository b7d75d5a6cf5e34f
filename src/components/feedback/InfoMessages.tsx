// biome-ignore-all lint/suspicious/noArrayIndexKey: the lines have no identity but their position
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Metrics } from '@/theme/Metrics';

export interface InfoMessage {
  /** A paragraph. */
  message?: ReactNode;
  /** Bullet lines: texts, or `Span` runs. */
  item?: readonly ReactNode[];
}

interface Props {
  data: readonly InfoMessage[];
  color: string;
  isTextJustify?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function InfoMessages({ data, color, isTextJustify, style }: Props) {
  const look = { font: 'base12Regular', color, align: isTextJustify ? 'justify' : 'auto' } as const;
  return (
    <View style={[styles.blocks, style]}>
      {data.map(({ message, item }, index) => (
        <View key={index} testID={`messageContainer${index}`}>
          {message ? (
            <AppText testID={`txtMessage${index}`} {...look}>
              {message}
            </AppText>
          ) : null}
          {item?.map((line, lineIndex) => (
            <View key={lineIndex} style={styles.bulletLine}>
              <AppText font="base12Bold" color={color}>
                {'  •  '}
              </AppText>
              <AppText testID={`txtMessageItem${lineIndex}`} {...look} style={styles.bulletText}>
                {line}
              </AppText>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: Metrics.margin.medium },
  bulletLine: { flexDirection: 'row' },
  bulletText: { flex: 1 },
});
