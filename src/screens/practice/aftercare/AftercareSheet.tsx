import type { ReactNode } from 'react';
import { FormButton, Sheet, SheetHeading } from '@/components/ui';
import { size } from '@/constants';

type Props = {
  title: string;
  visible: boolean;
  action: string;
  onSubmit: () => void;
  onClose: () => void;
  children: ReactNode;
};

/** The frame of the editor and of the forward form: a title, the fields, a button, and its own loading overlay. */
export function AftercareSheet({ title, visible, action, onSubmit, onClose, children }: Props) {
  return (
    <Sheet
      scrolls
      showsLoader
      label={title}
      visible={visible}
      onClose={onClose}
      heading={<SheetHeading title={title} icon="close" iconLabel="Cancel" onPress={onClose} />}
    >
      {children}
      <FormButton click={onSubmit} mt={size(8, 12)}>
        {action}
      </FormButton>
    </Sheet>
  );
}
