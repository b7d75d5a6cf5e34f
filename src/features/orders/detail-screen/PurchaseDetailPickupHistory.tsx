/*
 * Shows how many boxes of a pickup order have been handed over, how many have not, and a list of
 * the pickups so far. Each pickup is a header that unfolds into who collected it, when, and which
 * boxes. The parent component keeps track of the unfolded entry, and HandOver draws its content.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { Icon } from '@/components/media/Icon';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import type { OrderParticulars } from '@/features/orders/Order';
import { Bullet } from '@/features/orders/views/Bullet';
import { ColumnRow, Label, Section, sectionStyles, ValueRow } from '@/features/orders/views/Section';
import { DateUtils } from '@/i18n/dates';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

type PickupHistory = NonNullable<OrderParticulars['pickupOnlineHistory']>;

export function PurchaseDetailPickupHistory({ pickupHistory }: { pickupHistory: PickupHistory }) {
  // The position of the one open entry, or undefined when all are closed. Being a single number,
  // it closes the former entry when another opens. It follows the place and not the entry: if the
  // list changes order, the panel stays open at the same position.
  const [openIndex, setOpenIndex] = useState<number>();
  // A missing count is shown as an empty text, so it is not mistaken for a real 0. A missing or
  // empty list leaves out the frame as well.
  const { list, pickedBoxCount, unpickedBoxCount } = pickupHistory;
  return (
    <Section title={translate('detail_invoice.pickup_history')}>
      <ValueRow label="Sudah Serah Terima" value={String(pickedBoxCount ?? '')} />
      <ValueRow label="Belum Serah Terima" value={String(unpickedBoxCount ?? '')} />
      {list?.length > 0 && (
        <View style={styles.frame}>
          {list.map((entry, index) => {
            // With entry 1 open, pressing it again stores undefined and closes it, while pressing
            // entry 0 stores 0.
            const isOpen = index === openIndex;
            // Without a pickerNumber the position counts from 1: the entry at index 2 is headed
            // "Pickup Ke-3".
            return (
              <View key={entry.pickerNumber ?? index + 1}>
                {index > 0 && <Line />}
                <Touchable
                  role="button"
                  aria-expanded={isOpen}
                  onPress={() => setOpenIndex(isOpen ? undefined : index)}
                  style={[sectionStyles.spread, styles.header]}
                >
                  <AppText font="base12SemiBold">{`Pickup Ke-${entry.pickerNumber ?? index + 1}`}</AppText>
                  <Icon
                    set="entypo"
                    name={isOpen ? 'chevron-up' : 'chevron-down'}
                    size={16}
                    color={Colors.blue500}
                  />
                </Touchable>
                {isOpen && <HandOver entry={entry} />}
              </View>
            );
          })}
        </View>
      )}
    </Section>
  );
}

/**
 * Mounted only while its entry is open, so closed entries cost no more than their header.
 */
function HandOver({ entry }: { entry: PickupHistory['list'][number] }) {
  // The labels are also the React keys, and the rows appear in the order written here.
  // Object.entries keeps that order for names like these, but a label that is a whole number would
  // move to the front.
  const facts = {
    'Nama Pengambil': entry.pickerName,
    'No Telp Pengambil': entry.pickerTelephone,
    'Total Box': `${entry.totalBox ?? 0} Box`,
    Waktu: DateUtils.convertFullInodesianFormat(entry.createdAt),
  };
  // An entry without details still gets the box frame and its heading, with no codes beneath.
  return (
    <View style={styles.handOver}>
      {Object.entries(facts).map(([label, value]) => (
        <ColumnRow key={label} left={<Label text={label} />}>
          <AppText font="base12Regular">{value}</AppText>
        </ColumnRow>
      ))}
      <View style={styles.frame}>
        <AppText font="base12SemiBold" style={styles.band}>
          {translate('detail_invoice.detail_box')}
        </AppText>
        <View style={styles.boxCodes}>
          {entry.details?.map(({ boxCode }) => (
            <Bullet key={boxCode}>{boxCode}</Bullet>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The frame serves both the list and the box codes. Its hidden overflow clips the band's
 * background to the rounded corners.
 */
const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.black50,
    borderRadius: theme.radius.medium,
  },
  header: { alignItems: 'center', padding: theme.space.medium },
  handOver: { gap: theme.space.small, padding: theme.space.medium, paddingTop: 0 },
  band: { padding: theme.space.small, backgroundColor: Colors.gray10 },
  boxCodes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: theme.space.large,
    padding: theme.space.small,
  },
});
