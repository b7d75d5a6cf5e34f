import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { theme } from '@/theme/theme';
import type { TermsSection } from './terms';

function RegularRowText({ text }: { text: string }) {
  return (
    <AppText font="base12Regular" lineHeight={19} align="justify" style={styles.wrapping}>
      {text}
    </AppText>
  );
}

function SectionRowText({ text, number }: { text: string; number: number }) {
  return (
    <View style={styles.item}>
      <AppText font="base12Regular" lineHeight={19}>{`${number}.`}</AppText>
      <RegularRowText text={text} />
    </View>
  );
}

export function TermsText({ sections }: { sections: TermsSection[] }) {
  return sections.map(({ title, content }) => (
    <View key={title} style={styles.section}>
      <AppText role="heading" font="base14SemiBold">
        {title}
      </AppText>
      {content.map(({ paragraph, list }) => (
        <Fragment key={paragraph}>
          <RegularRowText text={paragraph} />
          {list?.map((text, index) => (
            <SectionRowText key={text} text={text} number={index + 1} />
          ))}
        </Fragment>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  section: { gap: theme.space.small, marginBottom: theme.space.xl },
  item: { flexDirection: 'row', gap: theme.space.xs, marginLeft: 10 },
  wrapping: { flexShrink: 1 },
});
