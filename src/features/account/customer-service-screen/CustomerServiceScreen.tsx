import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { ContactType } from '@/config/constants';
import { settings } from '@/config/settings';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { callContact } from '@/features/links/contact';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

const SERVICE_HOURS = [
  { testID: 'txtServiceWeekday', days: 'weekday', hours: 'customer_service.weekday_service' },
  { testID: 'txtServiceWeekend', days: 'weekend', hours: 'customer_service.weekend_service' },
  { testID: 'txtServiceHoliday', days: 'holiday', hours: 'customer_service.holiday_service' },
] as const;

function openChat() {
  AnalyticsEvents.liveChat('whatsapp');
  callContact(ContactType.WHATSAPP, settings.shop.supportWhatsApp.replace(/\D/g, ''));
}

export function CustomerServiceScreen() {
  return (
    <Container>
      <CustomHeader title={translate('customer_service.title')} />
      <ScrollArea contentContainerStyle={styles.body}>
        <Picture testID="imgCs" source={Images.customerService} width={238} height={193} />
        <AppText testID="txtMessage" font="base18PoppinsSemiBold">
          {translate('customer_service.message')}
        </AppText>
        <View style={styles.hours}>
          <AppText testID="txtServiceTitle" font="base14PoppinsMedium" align="center">
            {translate('customer_service.time_service')}
          </AppText>
          {SERVICE_HOURS.map(({ testID, days, hours }) => (
            <View key={testID} style={styles.row}>
              <AppText testID={testID} font="base14PoppinsRegular" color={Colors.black500}>
                {translate(days)}
              </AppText>
              <AppText testID={`${testID}Value`} font="base14PoppinsMedium">
                {translate(hours)}
              </AppText>
            </View>
          ))}
        </View>
      </ScrollArea>
      <BottomBar>
        <Button testID="btnWa" text={translate('customer_service.wa_button')} onPress={openChat} />
      </BottomBar>
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: theme.space.xxl, paddingTop: 54, paddingBottom: theme.space.large },
  hours: { width: 260, gap: theme.space.small },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
