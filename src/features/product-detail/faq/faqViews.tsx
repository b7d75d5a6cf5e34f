import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { HtmlText } from '@/components/text/HtmlText';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

export interface FaqEntry {
  question: string;
  answer: string;
}

interface QuestionProps {
  text: string;
  isExpanded: boolean;
  /** The space between an expanded question and its answer. */
  answerGap?: number;
}

export function Question({ text, isExpanded, answerGap = 0 }: QuestionProps) {
  return (
    <>
      <View style={[styles.question, isExpanded && { marginBottom: answerGap }]}>
        <AppText
          testID="txtQuestion"
          font={isExpanded ? 'base14SemiBold' : 'base14Regular'}
          color={isExpanded ? Colors.blue500 : Colors.black900}
          style={styles.text}
        >
          {text}
        </AppText>
        <Picture
          testID="imgArrow"
          source={Images.arrowDown}
          size={12}
          tint={isExpanded ? Colors.blue500 : Colors.black300}
          style={isExpanded && styles.turned}
        />
      </View>
      {!isExpanded && <Line />}
    </>
  );
}

export function Answer({ html, inset = 0 }: { html: string; inset?: number }) {
  return (
    <View testID="viewAnswer" style={{ paddingTop: inset }}>
      <HtmlText
        html={html}
        font="base12Regular"
        color={Colors.black500}
        lineHeight={18}
        style={styles.answer}
      />
      <Line />
    </View>
  );
}

const styles = StyleSheet.create({
  question: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.medium,
    marginTop: theme.space.medium,
    marginBottom: theme.space.medium,
  },
  text: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  answer: { marginBottom: theme.space.medium },
});
