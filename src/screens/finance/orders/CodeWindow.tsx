/*
 * A centred sheet for typing a four digit code, which it checks for length and then passes to its
 * owner. It keeps the digits and the error itself, while the owner controls visibility.
 */
import { useState } from 'react';
import { CodeBoxes, FieldError, FormButton, Sheet, SheetHeading } from '@/components/ui';

type Props = { visible: boolean; onClose: () => void; onConfirm: (code: string) => void };

const TITLE = '4 digit code';
const LENGTH = 4;

/** Asks for the code that the client has been given. Closing it keeps the digits; confirming empties them. */
export function CodeWindow({ visible, onClose, onConfirm }: Props) {
  const [code, setCode] = useState('');
  const [error, setError] = useState('');

  function closeWithoutError() {
    setError('');
    onClose();
  }

  // With "123" the length is 3, so the error shows and the digits stay for correction. With "1234"
  // the window is emptied and closed before onConfirm runs. The callback still gets "1234",
  // because setting the state doesn't change the code of this render.
  function confirm() {
    if (code.length !== LENGTH) return setError('Verification code must be of exactly 4 characters!');
    setCode('');
    closeWithoutError();
    onConfirm(code);
  }

  return (
    <Sheet
      scrolls
      placement="center"
      label={TITLE}
      visible={visible}
      onClose={closeWithoutError}
      closesOnBackdrop={false}
      heading={<SheetHeading title={TITLE} icon="close" iconLabel="Close" onPress={onClose} />}
    >
      <FieldError error={error} />
      <CodeBoxes digitsOnly length={LENGTH} value={code} onChange={setCode} />
      <FormButton click={confirm}>Confirm</FormButton>
    </Sheet>
  );
}
