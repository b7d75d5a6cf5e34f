import { type ReactNode, useState } from 'react';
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
  return (
    <View style={styles.row}>
      <View style={styles.parts}>
        <Part>
          <TouchableOsResponsive
            testID="btnPdpRating"
            role="button"
            onPress={onPressRating}
            style={styles.group}
          >
            <RatingDetailProduct ratingData={ratingData} />
          </TouchableOsResponsive>
        </Part>
        <Part>
          <ItemInfoDetail label={translate('detail_product.sku')} text={sku} {...copyListeners} />
        </Part>
        {isCodAvailable && (
          <Part>
            <TouchableOsResponsive testID="btnPdpCod" role="button" onPress={toggleCod} style={styles.group}>
              <AppText font="base12SemiBold" color={Colors.green500}>
                {translate('detail_product.available_cod')}
              </AppText>
              <Picture source={Images.infoOutline} size={14} tint={Colors.black300} />
            </TouchableOsResponsive>
          </Part>
        )}
      </View>
      <CodInformationPopUp isVisible={isCodShown} toggleVisibility={toggleCod} />
    </View>
  );
}

/** The row cuts off what lies left of it: the bullets of the parts that begin a line. */
function Part({ children }: { children: ReactNode }) {
  return (
    <View style={styles.part}>
      <AppText font="base10Regular" color={Colors.black300} align="center" aria-hidden style={styles.bullet}>
        •
      </AppText>
      {children}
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
const BULLET_WIDTH = 16;

const styles = StyleSheet.create({
  row: {
    overflow: 'hidden',
    marginTop: theme.space.medium,
    marginHorizontal: theme.space.large,
    marginBottom: theme.space.large,
  },
  parts: { ...line, flexWrap: 'wrap', rowGap: theme.space.xs, marginLeft: -BULLET_WIDTH },
  part: line,
  bullet: { width: BULLET_WIDTH },
  group: { ...line, gap: theme.space.xxs },
  wideGap: { ...line, gap: theme.space.xs },
  codText: { paddingHorizontal: theme.space.large, paddingBottom: theme.space.large },
});
