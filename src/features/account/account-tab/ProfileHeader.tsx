/*
 * Draws the top of the account tab: a background picture with the member's photo, name, phone
 * number and email over it. The picture is positioned absolutely and takes no room in the layout,
 * so the header row alone sets where the content below begins. Without a user the row is empty but
 * keeps its minimum height, which equals the photo's.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import type { LoginUser } from '@/core/session/LoginPayload';
import { ProfilePhoto } from '@/features/account/ProfilePhoto';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

interface Props {
  user: LoginUser | undefined;
  photo: string | undefined;
}

export function ProfileHeader({ user, photo }: Props) {
  // The inset is added both to the picture's height and to the row's top margin, so the two grow
  // together: an inset of 24 gives a picture 244 high.
  const { navBarPaddingTop } = useBarMetrics();
  return (
    <>
      <Picture
        source={Images.profileBackground}
        width="100%"
        height={220 + navBarPaddingTop}
        fit="cover"
        style={styles.background}
      />
      <View style={[styles.header, { marginTop: navBarPaddingTop + theme.space.xxl }]}>
        {user && (
          <>
            <ProfilePhoto source={photo} size={120} radius={35} />
            <View style={styles.texts}>
              <AppText font="base18PoppinsSemiBold" color={Colors.white} numberOfLines={2}>
                {user.full_name}
              </AppText>
              {user.phone_number ? <AppText color={Colors.white}>{user.phone_number}</AppText> : null}
              <AppText color={Colors.white} numberOfLines={1}>
                {user.email}
              </AppText>
            </View>
          </>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.large,
    minHeight: 120,
    marginBottom: theme.space.small,
    paddingHorizontal: theme.space.large,
  },
  texts: { flex: 1, gap: theme.space.xxxs },
});
