import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ApiLoader, FieldError, FormButton, Sheet, SheetHeading } from '@/components/ui';
import { size } from '@/constants';
import { useIsLoading } from '@/store';

type Props = {
  title: string;
  visible: boolean;
  error?: string;
  action: string;
  onSubmit: () => void;
  onClose: () => void;
  children: ReactNode;
};

/** The frame of the editor and of the forward form: a title, the fields, a button, and its own loading overlay. */
export function AftercareSheet({ title, visible, error, action, onSubmit, onClose, children }: Props) {
  const isLoading = useIsLoading();
  return (
    <Sheet
      label={title}
      visible={visible}
      onClose={onClose}
      heading={<SheetHeading title={title} icon="cancel" iconLabel="Cancel" onPress={onClose} />}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        <FieldError error={error} />
        {children}
        <FormButton click={onSubmit} mt={size(8, 12)}>
          {action}
        </FormButton>
      </ScrollView>
      {isLoading && visible && <ApiLoader />}
    </Sheet>
  );
}

const styles = StyleSheet.create({ fields: { gap: size(12, 20), padding: size(16, 40), paddingTop: 0 } });
