/*
 * Lays out a form page around the inputs it is given. It keeps no state: the caller owns the
 * fields, the submitting flag and the handler, and reaches the dialog through `dialogRef`.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { MessageDialog, type MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { Container } from '@/components/layout/Container';
import { Content } from '@/components/layout/Content';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { theme } from '@/theme/theme';
import type { FormField } from './useFormField';

interface Props {
  title: string;
  submitLabel: string;
  /** An error under any of them disables the button. */
  fields: FormField[];
  /**
   * Also disables the button, so that a second press does not submit again while the first is
   * under way.
   */
  isSubmitting: boolean;
  onSubmit: () => void;
  dialogRef: Ref<MessageDialogHandle>;
  /**
   * The inputs. They are not matched with `fields`, so an input whose field is left out there does
   * not hold the button back.
   */
  children: ReactNode;
}

/** A screen that is one form: header, inputs, main button and the dialog for its answers. */
export function FormPage({ title, submitLabel, fields, isSubmitting, onSubmit, dialogRef, children }: Props) {
  return (
    <Container>
      <CustomHeader title={title} />
      <Content contentContainerStyle={styles.body}>
        {children}
        <SkyButton
          disabled={isSubmitting || fields.some(({ error }) => error)}
          loading={isSubmitting}
          style={styles.submit}
          onPress={onSubmit}
        >
          {submitLabel}
        </SkyButton>
      </Content>
      <MessageDialog ref={dialogRef} />
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { padding: theme.space.large },
  submit: { height: 42, marginTop: theme.space.small },
});
