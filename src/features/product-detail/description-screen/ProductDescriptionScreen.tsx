/*
 * Lays out the full description page of a product: facts, HTML description, box contents,
 * specification and videos. Data and actions come from useProductDescriptionScreen, and the screen
 * itself just decides which blocks to show. Below the header nothing appears until both the
 * product and its detail are there; after that each optional block depends on its own field.
 */
import { StyleSheet } from 'react-native';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { ProductInfoView } from '@/features/product-detail/ProductInfoView';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { BoxItemsInfoView } from './BoxItemsInfoView';
import { DescriptionDetail } from './DescriptionDetail';
import { SpecificationDetail } from './SpecificationDetail';
import { useProductDescriptionScreen } from './useProductDescriptionScreen';
import { VideoBlock } from './VideoBlock';

export function ProductDescriptionScreen() {
  const bottomPadding = useBottomPadding();
  // `hasEntered` holds back the description, and with it the web view, while the other blocks can
  // already render.
  const { product, volume, hasEntered, openBrand, toast } = useProductDescriptionScreen();
  const detail = product?.detail;
  // The AlertMessage stands outside the product check, so `toast` has a target even while no
  // product is loaded. The text fields use a ternary with null, because `&&` would leave an empty
  // string itself as a child of the scroll area.
  return (
    <Container>
      <CustomHeader title="Rincian Produk" divider />
      {product && detail && (
        <ScrollArea contentContainerStyle={bottomPadding}>
          <ProductInfoView
            brand={detail.brand}
            weight={product.weight}
            warranty={detail.warranty}
            warrantyInfo={detail.warrantyInfo}
            volume={volume}
            onBrandListener={openBrand}
            style={styles.facts}
          />
          {hasEntered && detail.content ? <DescriptionDetail itemDetail={detail.content} /> : null}
          {detail.boxItem ? <BoxItemsInfoView items={detail.boxItem} /> : null}
          {detail.specification && <SpecificationDetail itemsSpec={detail.specification} />}
          {detail.videoUrls && (
            <VideoBlock videoUrls={detail.videoUrls} guideUrl={detail.guideUrl} nameProduct={product.name} />
          )}
        </ScrollArea>
      )}
      <AlertMessage ref={toast} />
    </Container>
  );
}

/**
 * The side margins apply to the facts box alone; the other blocks get no style from here.
 */
const styles = StyleSheet.create({
  facts: { marginTop: theme.space.medium, marginHorizontal: theme.space.large },
});
