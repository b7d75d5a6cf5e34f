/*
 * Shows the terms and conditions as a scrolling page of two translated texts, a welcome and the
 * terms themselves, below a header with a divider.
 */
import { StyleSheet } from 'react-native';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

export function TermAndConditionScreen() {
  // Stands after the body style in the array, so whatever it sets takes precedence over the same
  // property there.
  const bottomPadding = useBottomPadding(theme.space.large);
  return (
    <Container>
      <CustomHeader title={translate('navigation.term')} divider />
      <ScrollArea contentContainerStyle={[styles.body, bottomPadding]}>
        <AppText font="base14SemiBold" lineHeight={21}>
          {translate('term.welcome')}
        </AppText>
        <AppText font="base12Regular" lineHeight={19}>
          {translate('term.term')}
        </AppText>
      </ScrollArea>
    </Container>
  );
}

const styles = StyleSheet.create({
  body: {
    gap: theme.space.large,
    padding: theme.space.large,
  },
});
