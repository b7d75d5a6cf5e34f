/*
 * Lets a new customer settle on a branch group before entering the tabs. All state and decisions
 * come from `useChooseBranchScreen`; this component only maps them to a field, a button and two
 * sheets. The field opens the sheet of groups, where one can be chosen by hand or the nearest one
 * asked for. If the position may not be read, a second sheet leads to the system settings.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { RetryView } from '@/components/feedback/RetryView';
import { Container } from '@/components/layout/Container';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { SelectedLocationBottomSheet } from '@/features/branch/SelectedLocationBottomSheet';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { ImageSizes } from '@/theme/ImageSizes';
import { Images } from '@/theme/Images';
import { useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { LocationField } from './LocationField';
import { UndetectableLocationSheet } from './UndetectableLocationSheet';
import { useChooseBranchScreen } from './useChooseBranchScreen';

/**
 * The next button is disabled only while the groups are still loading. After a failure it works
 * again beside the retry view, and `finish` then goes on without selecting a group. Once there are
 * groups, it shows as loading while a position is awaited, for five seconds at most.
 */
export function ChooseBranchScreen() {
  // The panel reaches the bottom edge of the screen, so the height of the navigation bar is added
  // to its padding. The same sum pads the top.
  const { navBarPaddingBottom } = useBarMetrics();
  const choice = useChooseBranchScreen();
  // Groups take precedence over a failure: once there are any, the field is shown and the retry
  // view is not.
  const hasGroups = choice.groups.length > 0;
  return (
    <Container style={styles.screen}>
      <Picture testID="imgChooseBranchBg" source={Images.lokasiTerdekat} style={styles.picture} />
      <View style={[styles.panel, { paddingVertical: navBarPaddingBottom + theme.space.xxl }]}>
        <AppText testID="txtTitle" font="base18SemiBold" color={Colors.black900} align="center">
          {translate('choose_branch.title')}
        </AppText>
        <AppText
          testID="txtDescription"
          font="base13Regular"
          lineHeight={21}
          color={Colors.black500}
          align="center"
        >
          {translate('choose_branch.description')}
        </AppText>
        {hasGroups && (
          <LocationField groupId={choice.selectedGroup?.groupId} onPress={choice.openBranchSheet} />
        )}
        {!hasGroups && (choice.failure ? <RetryView {...choice.failure} /> : <LoadingIndicator />)}
        <Button
          testID="btnNext"
          text={translate('next')}
          disabled={!hasGroups && !choice.failure}
          loading={choice.isWaiting}
          onPress={choice.finish}
        />
      </View>

      {choice.branchSheetShown && (
        <SelectedLocationBottomSheet
          locations={choice.groups}
          selectedLocation={choice.selectedGroup}
          onPressApply={choice.chooseByHand}
          onPressFindLocation={choice.findLocation}
          onClose={choice.closeBranchSheet}
        />
      )}
      {choice.undetectableSheetShown && (
        <UndetectableLocationSheet
          onPressActivate={choice.openSettings}
          onClose={choice.closeUndetectableSheet}
        />
      )}
    </Container>
  );
}

/**
 * The picture may shrink, which leaves the panel its full height on a short screen.
 */
const styles = StyleSheet.create({
  screen: { justifyContent: 'flex-end', paddingHorizontal: theme.space.xxl, backgroundColor: Colors.blue300 },
  picture: { ...ImageSizes.lokasiTerdekat, alignSelf: 'center', flexShrink: 1 },
  panel: {
    gap: theme.space.large,
    paddingHorizontal: theme.space.large,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: Colors.white,
  },
});
