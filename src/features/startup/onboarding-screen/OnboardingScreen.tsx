/*
 * Leads a new customer through the introduction pages and on to the choice of a branch. The
 * carousel can be swiped or moved by the next button, and both ways report back through
 * `onSnapToItem`, which sets the index that the dots and the button rely on. Skipping and pressing
 * next on the last page end in the same place.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';
import { PageDots } from '@/components/carousel/PageDots';
import type { SnapHandle } from '@/components/carousel/useSnapping';
import { Container } from '@/components/layout/Container';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { ONBOARDING_PAGES, OnboardingPage } from './OnboardingPage';

const INACTIVE_DOT = '#C4C4C4';

export function OnboardingScreen() {
  const bottomPadding = useBottomPadding();
  const navigation = useAppNavigation();
  const pager = useRef<SnapHandle>(null);
  // Counts from 0 while the page ids count from 1, so index 0 shows page 1. Only the carousel sets
  // it.
  const [index, setIndex] = useState(0);

  // Replaces this screen, so going back from the next one does not return to the introduction.
  const finish = () => navigation.replace('ChooseBranchScreen');
  // With four pages, index 1 moves on to index 2 and index 3 finishes. The index is not changed
  // here, as the carousel reports the new one itself.
  const next = () =>
    index === ONBOARDING_PAGES.length - 1 ? finish() : pager.current?.snapToItem(index + 1);

  return (
    <Container>
      <Carousel
        ref={pager}
        data={ONBOARDING_PAGES}
        renderItem={({ item }) => <OnboardingPage id={item} />}
        onSnapToItem={setIndex}
        style={styles.pager}
      />
      <View style={[styles.footer, bottomPadding]}>
        <Touchable testID="btnSkip" role="button" onPress={finish} style={styles.button}>
          <AppText font="base13PoppinsMedium" color={Colors.black500}>
            {translate('skip')}
          </AppText>
        </Touchable>
        <PageDots
          testID="viewIndicator"
          count={ONBOARDING_PAGES.length}
          activeIndex={index}
          size={8}
          gap={theme.space.small}
          color={INACTIVE_DOT}
          dotTestID={(position, isActive) => `viewIndicatoritem${position}${isActive ? 'active' : ''}`}
        />
        <Touchable testID="btnNext" role="button" onPress={next} style={styles.button}>
          <AppText font="base13PoppinsMedium" color={Colors.blue500} align="right">
            {translate('onboarding.next')}
          </AppText>
        </Touchable>
      </View>
    </Container>
  );
}

/**
 * Both buttons take an equal share of the row, which keeps the dots in the middle however long the
 * two labels are. The pager fills the height above the footer.
 */
const styles = StyleSheet.create({
  pager: { flexGrow: 1, flexShrink: 1 },
  footer: { flexDirection: 'row', alignItems: 'center' },
  button: { flex: 1, padding: theme.space.large },
});
