/*
 * Lays a video's title, caption and hashtags over the page as one block that can be collapsed.
 * `useCaption` holds the behaviour: it gives the collapsed state, the toggle, the backdrop's
 * opacity and the props for the animated box, the mask and the scroll area, which are spread on
 * the nested views here. The title and the text share the same toggle.
 */
import { memo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Gradient } from '@/components/media/Gradient';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { MaskedView } from '@/platform/MaskedView';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import type { Video } from '../videoData';
import { CONTROLS_HEIGHT } from './SeekControls';
import { useCaption } from './useCaption';

/**
 * Added to the right padding, so that long titles and captions wrap before they run under the side
 * buttons.
 */
const SIDE_BUTTONS_ROOM = 90;

interface Props {
  video: Video;
  isFocus: boolean;
  maxHeight: number;
  onDragEnd: () => void;
}

/**
 * `memo` skips a render while the props are identical, so it helps just as long as the parent
 * passes the same `onDragEnd` function and the same `video` object each time.
 */
export const Caption = memo(function Caption({ video, isFocus, maxHeight, onDragEnd }: Props) {
  const caption = useCaption(isFocus, maxHeight, onDragEnd);
  const { isCollapsed, backdropOpacity } = caption;
  // Undefined without hashtags and '' for an empty list. Both are falsy, so no blank line is
  // drawn; ['#a', '#b'] becomes '#a #b'.
  const hashtags = video.hashtags?.join(' ');

  return (
    <View style={styles.block}>
      {backdropOpacity !== undefined && (
        <Animated.View style={[styles.backdrop, { opacity: backdropOpacity }]}>
          <Gradient
            colors={[Colors.transparent, Colors.black25, Colors.black25]}
            locations={[0, 0.1, 1]}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      )}
      <Touchable role="button" aria-expanded={!isCollapsed} activeOpacity={1} onPress={caption.toggle}>
        <AppText testID="txtVideoTitle" font="base16SemiBold" color={Colors.white}>
          {video.title || '-'}
        </AppText>
      </Touchable>
      <Animated.View testID="viewVideoCaption" {...caption.boxProps}>
        <MaskedView {...caption.maskProps} style={styles.mask}>
          <ScrollArea {...caption.scrollProps} showsVerticalScrollIndicator={false}>
            <Touchable activeOpacity={1} onPress={caption.toggle}>
              {video.caption ? (
                <AppText color={theme.colors.neutral[50]} numberOfLines={isCollapsed ? 2 : undefined}>
                  {video.caption}
                </AppText>
              ) : null}
              {hashtags ? (
                <AppText
                  font="base14SemiBold"
                  color={Colors.white}
                  numberOfLines={isCollapsed ? 1 : undefined}
                >
                  {hashtags}
                </AppText>
              ) : null}
            </Touchable>
          </ScrollArea>
        </MaskedView>
      </Animated.View>
    </View>
  );
});

/**
 * With `box-none` the block itself takes no touches, so a press beside the text reaches what lies
 * behind it, while the title and the caption still react. The backdrop goes past the block's lower
 * edge by `CONTROLS_HEIGHT` to darken the area of the seek controls too, and takes no touches at
 * all.
 */
const styles = StyleSheet.create({
  block: {
    gap: theme.space.xxs,
    paddingLeft: theme.space.large,
    paddingRight: theme.space.large + SIDE_BUTTONS_ROOM,
    pointerEvents: 'box-none',
  },
  backdrop: {
    position: 'absolute',
    top: -40,
    bottom: -CONTROLS_HEIGHT,
    left: 0,
    right: 0,
    pointerEvents: 'none',
  },
  mask: { flexShrink: 1 },
});
