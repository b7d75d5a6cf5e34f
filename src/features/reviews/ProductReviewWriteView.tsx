/*
 * Shows a bottom sheet in which a member rates a product with stars, writes a review with a title
 * and posts it. The parent opens and hides the sheet through a ref, while useReviewForm holds the
 * field values, the errors and the locked and posting states. Each input sends its one changed
 * field to form.change, and the button calls form.post. Messages from the form appear in a dialog
 * that is mounted beside the sheet, not within it.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { MessageDialog, type MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { InputText } from '@/components/inputs/InputText';
import { Line } from '@/components/layout/separators';
import { Picture } from '@/components/media/Picture';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { NO_IMAGE } from '@/config/constants';
import { translate } from '@/i18n/translator';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { STAR_PLACES } from './reviewRules';
import { useReviewForm } from './useReviewForm';

/**
 * Showing and hiding are commands on a ref, so a parent needs no visibility state of its own.
 */
export interface ProductReviewWriteHandle {
  show(): void;
  hide(): void;
}

export interface ReviewedProductProps {
  productId: string;
  productName: string;
  /**
   * Null, undefined and an empty string all fall back to NO_IMAGE.large, because the picture picks
   * its source with ||.
   */
  productImage?: string | null;
  onSuccess?: () => void;
}

interface Props extends ReviewedProductProps {
  ref: Ref<ProductReviewWriteHandle>;
  /** The member has confirmed the success message. */
  onClose: () => void;
}

/**
 * Stars fill up to the chosen rating: with form.rating at 3, places 1 to 3 are active and higher
 * ones are outlined, yet only 3 is marked as selected. While form.isLocked is true, neither the
 * stars nor the two texts can be changed.
 */
export function ProductReviewWriteView({
  ref,
  productId,
  productName,
  productImage,
  onSuccess,
  onClose,
}: Props) {
  // False unmounts the whole sheet. The form hook is called in this component, outside the
  // condition, so hiding the sheet does not unmount it.
  const [isShown, setIsShown] = useState(false);
  const dialog = useRef<MessageDialogHandle>(null);
  // Closing the sheet by hand only sets isShown, whereas the parent's onClose is handed to the
  // form as onDone.
  const form = useReviewForm({
    productId,
    productName,
    // The ref is read when a message is due, not during render, since it is still null on the
    // first render.
    showDialog: (options) => dialog.current?.showAlert(options),
    onSuccess,
    onDone: onClose,
  });
  // The empty dependency list is sound because both functions use only the state setter, which
  // React keeps the same between renders.
  useImperativeHandle(ref, () => ({ show: () => setIsShown(true), hide: () => setIsShown(false) }), []);

  return (
    <>
      {isShown && (
        <BottomSheet title={translate('review.add_review')} fitToScreen onClose={() => setIsShown(false)}>
          <View style={styles.product}>
            <Picture source={productImage || NO_IMAGE.large} size={90} />
            <AppText font="base14SemiBold" numberOfLines={2} style={styles.name}>
              {productName}
            </AppText>
          </View>
          <Line />
          <View style={styles.form}>
            <AppText font="base14SemiBold" align="center">
              {translate('review.rating')}
            </AppText>
            <View style={styles.stars}>
              {STAR_PLACES.map((rating) => (
                <Touchable
                  key={rating}
                  accessibilityLabel={`${rating} bintang`}
                  aria-selected={rating === form.rating}
                  disabled={form.isLocked}
                  onPress={() => form.change({ rating })}
                >
                  <Picture
                    source={rating <= form.rating ? Images.activeStar : Images.outlineStar}
                    size={35}
                  />
                </Touchable>
              ))}
            </View>
            <InputText
              label={translate('review.write_review')}
              multiline
              numberOfLines={4}
              maxLength={500}
              showMaxLengthIndicator
              editable={!form.isLocked}
              value={form.review}
              error={form.reviewError}
              onChangeText={(review) => form.change({ review })}
            />
            <InputText
              label={translate('review.title')}
              maxLength={50}
              showMaxLengthIndicator
              editable={!form.isLocked}
              value={form.title}
              error={form.titleError}
              onChangeText={(title) => form.change({ title })}
            />
            <SkyButton loading={form.isPosting} onPress={form.post} style={styles.post}>
              {translate('review.post_review')}
            </SkyButton>
          </View>
        </BottomSheet>
      )}
      {/* Outside the sheet, so that the outcome shows even if the sheet was closed during the post. */}
      <MessageDialog ref={dialog} />
    </>
  );
}

const styles = StyleSheet.create({
  product: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.medium,
    paddingHorizontal: theme.space.large,
    paddingVertical: theme.space.medium,
  },
  name: { flex: 1 },
  form: { padding: theme.space.large },
  stars: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: theme.space.medium,
    marginTop: theme.space.small,
    marginBottom: theme.space.large,
  },
  post: { height: Metrics.button.height },
});
