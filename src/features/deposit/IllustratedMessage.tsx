import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { Announcement } from '@/components/text/Announcement';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  picture: PictureSource;
  pictureTestID?: string;
  aboveTitle?: ReactNode;
  title: string;
  belowTitle?: ReactNode;
  message: ReactNode;
}

export function IllustratedMessage({
  picture,
  pictureTestID,
  aboveTitle,
  title,
  belowTitle,
  message,
}: Props) {
  return (
    <View style={styles.block}>
      <Picture testID={pictureTestID} source={picture} size={120} style={styles.picture} />
      {aboveTitle}
      <Announcement>
        <AppText testID="txtTitle" role="heading" font="base16PoppinsSemiBold" align="center">
          {title}
        </AppText>
        {belowTitle}
        <AppText testID="txtMessage" color={Colors.black500} align="center" lineHeight={21}>
          {message}
        </AppText>
      </Announcement>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: theme.space.small, padding: theme.space.large },
  picture: { marginBottom: theme.space.small },
});
