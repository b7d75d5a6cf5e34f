/*
 * Lists the stories in an accordion and turns a tap on one of their states into a replay. The
 * state's answers go behind the shared Apollo client first, then the app's own navigation opens
 * the story's screen with the merged params. The opened screen runs its real queries, and what it
 * shows depends on the answers put in place just before.
 */
import { useApolloClient } from '@apollo/client';
import { StyleSheet } from 'react-native';
import { useOnMount } from '@/components/hooks/useOnMount';
import { Container } from '@/components/layout/Container';
import { StackView } from '@/components/layout/StackView';
import { Accordion } from '@/components/lists/Accordion';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Icon } from '@/components/media/Icon';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { launchScreen } from '@/platform/launchScreen';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { replay } from './mockClient';
import { destinationOf, type Story, type StoryState } from './Story';
import { stories } from './stories';

/**
 * Also serves as the accordion's key, so two stories of one screen need titles of their own:
 * without them both would fall back to the same screen name.
 */
const titleOf = ({ title, screen }: Story) => title ?? screen;

/** The first screen of the mock mode. */
export function StorybookScreen() {
  const bottomPadding = useBottomPadding();
  const client = useApolloClient();
  const navigation = useAppNavigation();
  useOnMount(launchScreen.hide);

  function open(story: Story, state: StoryState) {
    // Has to come before the navigation. It clears the cache and swaps the link, so the new
    // screen's first queries get this state's answers and nothing left from the state opened
    // earlier.
    replay(client, state.response);
    // The state's params win over the story's: a `PICKUP` state of the checkout detail story
    // replaces `ONLINE` and `optionId`, while `itemsSelected` stays.
    navigation.navigate(...destinationOf(story, state));
  }

  return (
    <Container>
      <ScrollArea contentContainerStyle={bottomPadding}>
        <Accordion
          exclusive
          data={stories}
          keyExtractor={titleOf}
          renderHeader={(story, isExpanded) => (
            <StackView direction="row" align="center" justify="space-between" style={styles.story}>
              <AppText font="base14PoppinsSemiBold">{titleOf(story)}</AppText>
              <Icon
                name={isExpanded ? 'expand-less' : 'expand-more'}
                size={24}
                color={colors.font.tertiary}
              />
            </StackView>
          )}
          renderBody={(story) =>
            story.state.map((state) => (
              <Touchable
                key={state.title}
                role="button"
                onPress={() => open(story, state)}
                style={styles.state}
              >
                <AppText>{state.title}</AppText>
              </Touchable>
            ))
          }
        />
      </ScrollArea>
    </Container>
  );
}

/**
 * May stand below the component, whose body runs only after the module has loaded, but must stay
 * above `styles`, which reads it at once.
 */
const { colors, space } = theme;

const styles = StyleSheet.create({
  story: {
    padding: space.large,
    borderBottomWidth: theme.borderWidths.small,
    borderBottomColor: colors.border.primary,
  },
  state: { paddingVertical: space.medium, paddingRight: space.large, paddingLeft: 2 * space.large },
});
