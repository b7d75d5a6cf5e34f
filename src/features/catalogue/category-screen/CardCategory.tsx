/*
 * Draws one category of the rail as a tab, with an icon where one is known for its path. Whether
 * it is active is decided by the parent, and a press hands back the title and path it was given.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { categoryStyles } from './categoryStyles';

/**
 * Looked up by the category's path, which must match a key exactly. Any other path yields
 * undefined, and the card then shows its title alone.
 */
const ICONS: Record<string, PictureSource> = {
  'pc-and-laptop': Images.komputer,
  'smartphone-and-tablet': Images.gadget,
  electronic: Images.electronic,
  'home-appliance': Images.homeapliance,
  photography: Images.camera,
  'fashion-make-up-and-beauty-care': Images.fashion,
  'toys-kids-and-baby': Images.baby,
  hobby: Images.hobby,
  'sport-and-outdoor': Images.sport,
};

interface Props {
  title: string;
  active: boolean;
  /** The category's path. */
  idCategory: string;
  /**
   * Gets the card's own values back, so the parent can pass one function to all the cards and
   * `memo` can skip those that did not change. Selecting another category then redraws just the
   * two cards whose `active` flips.
   */
  onPress: (title: string, idCategory: string) => void;
}

export const CardCategory = memo(function CardCategory({ title, active, idCategory, onPress }: Props) {
  const icon = ICONS[idCategory];
  return (
    <Touchable
      testID="btnCategoryCard"
      role="tab"
      aria-selected={active}
      onPress={() => onPress(title, idCategory)}
      style={[categoryStyles.card, active && styles.active]}
    >
      {icon !== undefined && <Picture source={icon} size={30} />}
      <AppText
        font="base10PoppinsMedium"
        color={Colors.black400}
        align="center"
        lineHeight={14}
        numberOfLines={3}
        style={styles.title}
      >
        {title}
      </AppText>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  active: { borderWidth: 3, borderColor: Colors.blue500 },
  // Fixed, so that the thicker border does not wrap the title anew.
  title: { width: 75 },
});
