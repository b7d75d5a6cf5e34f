import { StyleSheet, View } from 'react-native';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { List } from '@/components/lists/List';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { ItemReviewSaya } from './ItemReviewSaya';
import { useReviewSayaScreen } from './useReviewSayaScreen';

export function ReviewSayaScreen() {
  const screen = useReviewSayaScreen();
  return (
    <Container style={styles.page}>
      <CustomHeader title={translate('navigation.my_review')} divider />
      <List
        {...screen.pull}
        testID="listMyReview"
        data={screen.reviews}
        keyExtractor={({ IDReview }) => String(IDReview)}
        renderItem={({ item }) => <ItemReviewSaya item={item} onPressViewProduct={screen.viewProduct} />}
        ListEmptyComponent={<NoReviewsWritten onGoHome={screen.goHome} />}
        ListFooterComponent={screen.isLoadingMore ? <LoadingIndicator /> : null}
        onEndReached={screen.loadMore}
        onEndReachedThreshold={0.2}
        contentContainerStyle={styles.content}
      />
    </Container>
  );
}

function NoReviewsWritten({ onGoHome }: { onGoHome: () => void }) {
  return (
    <View style={styles.empty}>
      <Picture source={Images.emptyReview} size={Metrics.imageEmptyReview} />
      <AppText color={Colors.black500} align="center">
        {translate('my_review.empty_review_text')}
      </AppText>
      <SkyButtonLight onPress={onGoHome} style={styles.home}>
        {translate('my_review.go_back')}
      </SkyButtonLight>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.gray10 },
  content: { paddingBottom: theme.space.small + Metrics.navBarPaddingBottom },
  empty: {
    alignItems: 'center',
    gap: theme.space.large,
    paddingTop: Metrics.marginTopEmpty,
    paddingHorizontal: theme.space.xxxxl,
  },
  home: { width: Metrics.widthEmpty },
});
