import { StyleSheet } from 'react-native';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { RetryView } from '@/components/feedback/RetryView';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { AccordionList } from '@/components/lists/Accordion';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { answerHtml } from './answerHtml';
import { Answer, Question } from './faqViews';
import { useFAQListScreen } from './useFAQListScreen';

export function FAQListScreen() {
  const bottomPadding = useBottomPadding(theme.space.large);
  const screen = useFAQListScreen();
  return (
    <Container>
      <CustomHeader title="FAQ" divider />
      <AccordionList
        data={screen.entries}
        renderHeader={({ question }, isExpanded) => (
          <Question text={question} isExpanded={isExpanded} answerGap={theme.space.medium} />
        )}
        renderBody={({ answer }) => <Answer html={answerHtml(answer, '<')} />}
        ListFooterComponent={
          screen.isLoadingMore ? (
            <LoadingIndicator />
          ) : (
            screen.failure && <RetryView {...screen.failure} style={styles.failure} />
          )
        }
        refreshing={screen.isRefreshing}
        onRefresh={screen.refresh}
        onEndReached={screen.loadMore}
        onEndReachedThreshold={0.25}
        contentContainerStyle={[styles.content, bottomPadding]}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  failure: { marginHorizontal: 0 },
  content: {
    paddingHorizontal: theme.space.large,
  },
});
