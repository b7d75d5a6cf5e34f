import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { bannerLooks } from './bannerLooks';
import { type InfoMessage, InfoMessages } from './InfoMessages';

export enum InfoType {
  INFO = 0,
  ERROR = 1,
  ALERT = 2,
}

export enum ColorStyle {
  BLUE = 0,
  RED = 1,
  YELLOW = 2,
}

const STYLE_OF_TYPE = {
  [InfoType.INFO]: ColorStyle.BLUE,
  [InfoType.ERROR]: ColorStyle.RED,
  [InfoType.ALERT]: ColorStyle.YELLOW,
};

const PLAIN = { box: bannerLooks.blue, tint: Colors.blue500, text: Colors.black700 };

const SCHEMES = {
  [ColorStyle.BLUE]: { ...PLAIN, text: theme.colors.neutral[500] },
  [ColorStyle.RED]: { box: bannerLooks.red, tint: Colors.red600, text: Colors.black700 },
  [ColorStyle.YELLOW]: { box: bannerLooks.yellow, tint: Colors.yellow500, text: Colors.black500 },
};

interface Props {
  data: readonly InfoMessage[];
  /** Wins over `colorStyle`. */
  type?: InfoType;
  colorStyle?: ColorStyle;
  showInfoIcon?: boolean;
  image?: PictureSource;
  isTextJustify?: boolean;
  disableFlex?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function InfoView({
  data,
  type,
  colorStyle,
  showInfoIcon,
  image,
  isTextJustify,
  disableFlex,
  style,
  testID = 'viewInfo',
}: Props) {
  const chosenStyle = type === undefined ? colorStyle : STYLE_OF_TYPE[type];
  const scheme = chosenStyle === undefined ? PLAIN : SCHEMES[chosenStyle];
  const askedPicture = showInfoIcon ? Images.info2 : image;
  const picture = type === InfoType.ALERT ? Images.warning : askedPicture;

  return (
    <View
      testID={testID}
      style={[bannerLooks.frame, styles.box, scheme.box, !disableFlex && bannerLooks.stretch, style]}
    >
      {picture ? <Picture testID="imgInfo" source={picture} size={18} tint={scheme.tint} /> : null}
      <InfoMessages data={data} color={scheme.text} isTextJustify={isTextJustify} style={styles.messages} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingVertical: Metrics.margin.small },
  messages: { flex: 1 },
});
