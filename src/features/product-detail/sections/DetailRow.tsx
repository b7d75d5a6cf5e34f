import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { formatRating } from '@/features/reviews/reviewRules';
import { translate } from '@/i18n/translator';
import { clipboard } from '@/platform/clipboard';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface RatingData {
  amountRating?: number | null;
  totalReview: number;
}

interface Props {
  ratingData: RatingData;
  sku: string;
  isCodAvailable: boolean;
  onPressRating: () => void;
  onCopySuccess: (message: string) => void;
  onCopyFailure: (message: string) => void;
}

/** The rating, the SKU and the offer of cash on delivery. */
export function DetailRow({ ratingData, sku, isCodAvailable, onPressRating, ...copyListeners }: Props) {
  const [isCodShown, setIsCodShown] = useState(false);
  const toggleCod = () => setIsCodShown((isShown) => !isShown);
  const bullet = (
    <AppText font="base10Regular" color={Colors.black300} aria-hidden>
      •
    </AppText>
  );
  return (
    <View style={styles.row}>
      <TouchableOsResponsive testID="btnPdpRating" role="button" onPress={onPressRating} style={styles.part}>
        <RatingDetailProduct ratingData={ratingData} />
      </TouchableOsResponsive>
      {bullet}
      <ItemInfoDetail label={translate('detail_product.sku')} text={sku} {...copyListeners} />
      {isCodAvailable && (
        <View style={styles.wideGap}>
          {bullet}
          <TouchableOsResponsive testID="btnPdpCod" role="button" onPress={toggleCod} style={styles.part}>
            <AppText font="base12SemiBold" color={Colors.green500}>
              {translate('detail_product.available_cod')}
            </AppText>
            <Picture source={Images.infoOutline} size={14} tint={Colors.black300} />
          </TouchableOsResponsive>
        </View>
      )}
      <CodInformationPopUp isVisible={isCodShown} toggleVisibility={toggleCod} />
    </View>
  );
}

function RatingDetailProduct({ ratingData: { amountRating, totalReview } }: { ratingData: RatingData }) {
  if (!amountRating) {
    return (
      <AppText testID="txtRatingEmpty" font="base12Regular" color={Colors.black400}>
        {translate('detail_product.empty_review')}
      </AppText>
    );
  }
  return (
    <>
      <Picture source={Images.activeStar} size={12} />
      <AppText testID="txtRatingValue" font="base14Bold">
        {formatRating(amountRating)}
      </AppText>
      <AppText testID="txtRatingTotalReview" color={Colors.black400}>{`(${totalReview})`}</AppText>
    </>
  );
}

function ItemInfoDetail({
  label,
  text,
  onCopySuccess,
  onCopyFailure,
}: { label: string; text: string } & Pick<Props, 'onCopySuccess' | 'onCopyFailure'>) {
  async function copy() {
    if (await clipboard.copy(text)) onCopySuccess(translate('sku_content_copied'));
    else onCopyFailure(translate('error.undefined'));
  }
  return (
    <View testID="viewInfoSku" style={styles.wideGap}>
      <AppText>{label}</AppText>
      <TouchableOsResponsive testID="button" role="button" accessibilityHint="Salin" onPress={copy}>
        <AppText testID="text" font="base14SemiBold">
          {text}
        </AppText>
      </TouchableOsResponsive>
    </View>
  );
}

function CodInformationPopUp({
  isVisible,
  toggleVisibility,
}: {
  isVisible: boolean;
  toggleVisibility: () => void;
}) {
  if (!isVisible) return null;
  return (
    <BottomSheet title={translate('detail_product.cod_title')} onClose={toggleVisibility}>
      <AppText testID="txtCodContent" lineHeight={21} style={styles.codText}>
        {translate('detail_product.cod_content')}
      </AppText>
    </BottomSheet>
  );
}

const line = { flexDirection: 'row', alignItems: 'center' } as const;

const styles = StyleSheet.create({
  row: {
    ...line,
    flexWrap: 'wrap',
    gap: theme.space.xs,
    padding: theme.space.large,
    paddingTop: theme.space.medium,
  },
  part: { ...line, gap: theme.space.xxs },
  wideGap: { ...line, gap: theme.space.xs },
  codText: { paddingHorizontal: theme.space.large, paddingBottom: theme.space.large },
});
