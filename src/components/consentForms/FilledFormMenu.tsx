import { useState } from 'react';
import { BottomSheet } from '@/components/ui';
import { Color, type Id } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';

export type MenuForm = { id: Id; pdf?: string | null; isDraft?: boolean };

type Props = {
  /** The menu is open while there is one. */
  form?: MenuForm;
  onClose: () => void;
  /** A copy has been saved. */
  onCopied: () => void;
  onForward: (id: Id) => void;
  /** Without it the menu offers no "Delete". */
  onDelete?: (id: Id) => void;
};

/** What can be done with a filled form. A draft can be neither copied nor forwarded. */
export function FilledFormMenu({ form, onClose, onCopied, onForward, onDelete }: Props) {
  // The entries stay as they are while the menu slides away.
  const [last, setLast] = useState(form);
  if (form && form !== last) setLast(form);
  if (!last) return null;

  const { id, pdf, isDraft } = last;
  const copy = () =>
    openRoute(Routes.EDIT_CONSENT_FORM_FULL, { elementId: id, duplicateElement: true, onGoBack: onCopied });

  return (
    <BottomSheet
      visible={!!form}
      onDismiss={onClose}
      options={[
        !isDraft && { title: 'Copy', onPress: copy },
        { title: 'Download', onPress: () => openRoute(Routes.PDF_VIEWER, { pdf: pdf ?? undefined }) },
        !isDraft && { title: 'Forward', onPress: () => onForward(id) },
        !!onDelete && { title: 'Delete', color: Color.RED, onPress: () => onDelete(id) },
      ]}
    />
  );
}
