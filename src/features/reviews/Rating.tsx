/*
 * Draws a rating as a row of star pictures and gives the row one spoken label, so a screen reader
 * hears a single image. For each place starAt picks the name of the picture, which is then looked
 * up in Images.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { STAR_PLACES, starAt } from './reviewRules';

interface Props {
  value?: number;
  starSize?: number;
  /**
   * Without it empty places are left out, so the row gets shorter as the rating falls.
   */
  showDisableStar?: boolean;
  testID?: string;
}

/**
 * A missing value counts as 0 and is read out as "0 dari 5 bintang".
 */
export function Rating({ value = 0, starSize = 10, showDisableStar, testID }: Props) {
  return (
    <View testID={testID} accessible role="img" aria-label={`${value} dari 5 bintang`} style={styles.row}>
      {STAR_PLACES.map((place) => {
        // The result doubles as a key of Images, so each name that starAt returns must exist
        // there.
        const star = starAt(place, value);
        const isEmpty = star === 'disableStar';
        if (isEmpty && !showDisableStar) return null;
        return (
          <Picture
            key={place}
            source={Images[star]}
            size={starSize}
            tint={isEmpty ? Colors.black50 : undefined}
            style={styles.star}
          />
        );
      })}
    </View>
  );
}

/**
 * Two neighbouring stars stand 6 apart, 3 from each side.
 */
const STAR_MARGIN = 3;

const styles = StyleSheet.create({
  // The outer stars line up with the text above and below them.
  row: { flexDirection: 'row', marginHorizontal: -STAR_MARGIN },
  star: { margin: STAR_MARGIN },
});
