import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';
import { PageDots } from '@/components/carousel/PageDots';
import type { SnapHandle } from '@/components/carousel/useSnapping';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { ListSectionStyles } from '@/components/lists/ListSectionStyles';
import { Picture } from '@/components/media/Picture';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { MINIMUM_WITHDRAWAL } from '@/config/constants';
import type { DepositBalance, DepositBranch } from '@/features/deposit/depositQueries';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { BALANCE_CARD, MenuDepositBalanceCardView } from './MenuDepositBalanceCardView';

const HEIGHT = 198;

interface Props {
  depositData: readonly DepositBalance[];
  activeIndex: number;
  isDisable: boolean;
  onPressWithDraw: (branch: DepositBranch) => void;
  onPressChangeBranch: (branch: DepositBranch | undefined) => void;
}

export function MenuDepositBalanceView({ depositData, activeIndex, isDisable, ...handlers }: Props) {
  const carousel = useRef<SnapHandle>(null);
  const [showsMinimum, setShowsMinimum] = useState(false);
  const select = (index: number) => handlers.onPressChangeBranch(depositData[index]?.branch);

  return (
    <Backdrop testID="viewDeposit">
      <View testID="viewTitleContainer" style={styles.title}>
        <Picture source={Images.walletDeposit} size={24} />
        <AppText role="heading" font="base16PoppinsSemiBold" color={Colors.white}>
          {translate('deposit.balance')}
        </AppText>
      </View>
      <Carousel
        ref={carousel}
        data={depositData}
        firstItem={activeIndex}
        itemWidth={BALANCE_CARD.width + theme.space.large}
        inactiveSlideOpacity={0.9}
        onSnapToItem={select}
        renderItem={({ item, index }) => (
          <MenuDepositBalanceCardView
            index={index}
            data={item}
            isActive={index === activeIndex}
            isDisable={isDisable}
            onPress={() => (index === activeIndex ? select(index) : carousel.current?.snapToItem(index))}
            onPressWithDraw={handlers.onPressWithDraw}
            onPressInfo={() => setShowsMinimum(true)}
          />
        )}
      />
      <PageDots
        testID="viewIndicatorContainer"
        dotTestID={() => 'viewSliderIndicator'}
        count={depositData.length}
        activeIndex={activeIndex}
        color={Colors.blue170}
        activeColor={Colors.white}
        style={styles.dots}
      />
      {showsMinimum && (
        <BottomSheet title="Tidak Dapat Tarik Saldo" onClose={() => setShowsMinimum(false)}>
          <AppText lineHeight={21} style={styles.paragraph}>
            Anda dapat melakukan permohonan penarikan Saldo Wallet Online apabila telah mencapai{' '}
            <Span face="OpenSansBold">{`minimum ${formatRupiah(MINIMUM_WITHDRAWAL)}.`}</Span>
          </AppText>
        </BottomSheet>
      )}
    </Backdrop>
  );
}

/** As many as the screen can show. */
const SKELETON_CARDS = Array.from(
  { length: Math.ceil(Metrics.screenWidth / BALANCE_CARD.width) },
  (_, card) => card,
);

export function MenuDepositBalanceViewPlaceholder() {
  return (
    <Backdrop testID="viewDepositPlaceholder">
      <ShimmerPlaceholder>
        <View style={styles.title}>
          <ShimmerView width={170} height={23} />
        </View>
        <View style={styles.skeletonCards}>
          {SKELETON_CARDS.map((card) => (
            <View key={card} style={styles.skeletonCard}>
              <ShimmerView width={80} />
              <ShimmerView width={150} height={20} />
              <ShimmerView width={60} />
            </View>
          ))}
        </View>
      </ShimmerPlaceholder>
    </Backdrop>
  );
}

function Backdrop({ testID, children }: { testID: string; children: ReactNode }) {
  return (
    <View testID={testID} style={[styles.backdrop, ListSectionStyles.sectionView]}>
      <Picture
        testID="imgBackgroundDeposit"
        source={Images.backgroundDeposit}
        width={Metrics.screenWidth}
        height={HEIGHT}
        fit="cover"
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { height: HEIGHT, overflow: 'hidden' },
  title: { flexDirection: 'row', alignItems: 'center', gap: theme.space.small, margin: theme.space.large },
  dots: { marginTop: theme.space.large },
  paragraph: { margin: theme.space.large, marginTop: theme.space.small },
  skeletonCards: { flexDirection: 'row', gap: theme.space.small, marginLeft: theme.space.large },
  skeletonCard: {
    width: BALANCE_CARD.width,
    height: BALANCE_CARD.height,
    justifyContent: 'space-between',
    padding: theme.space.medium,
    borderRadius: theme.radius.medium,
    backgroundColor: Colors.white,
  },
});
