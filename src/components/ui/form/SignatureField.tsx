/*
 * Two form fields for a signature, both over a `Signature` value that the form holds: one opens a
 * modal with the pad, the other carries the pad in the form itself. Both read and write through
 * `useField`, while local state only helps to decide what is shown. A new drawing goes under
 * `drawn`, beside or in place of the `stored` address, and `Preview` puts the drawn one first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, size } from '@/constants';
import { Caption, CAPTION_GAP } from '../basics/Caption';
import { IconButton } from '../basics/Icon';
import { RoundButton } from '../buttons/RoundButton';
import { base64Uri } from '../media/ImageView';
import { Photo } from '../media/Photo';
import { SignatureCaptureModal } from '../media/SignatureCaptureModal';
import { SignaturePad } from '../media/SignaturePad';
import { useIrreplaceable } from '../overlay/useLeaving';
import type { FieldOf } from './checks';
import { FormField } from './FormField';
import { type Form, useField } from './useForm';

/** `drawn` in this visit (a PNG in Base64), or the address of the `stored` one. `{}` is none. */
export type Signature = { drawn?: string; stored?: string | null };

/**
 * An empty text or a null address counts as unsigned.
 */
export const isSigned = ({ drawn, stored }: Signature) => !!(drawn || stored);

type Props<Values extends object> = {
  form: Form<Values>;
  name: FieldOf<Values, Signature>;
  label: string;
};

type PadProps = { title: string; action?: string; onSigned?: () => void };

/** A label, the button (`action`) that opens the pad (headed `title`), and the signature. */
export function SignatureField<Values extends object>(props: Props<Values> & PadProps) {
  const { form, name, label, title, action = 'Sign' } = props;
  const [value, setValue] = useField(form, name);
  const signature = value as Signature;
  // Depends on `drawn` alone: a `stored` signature already has an address to show it from.
  useIrreplaceable(!!signature.drawn);
  const [isSigning, setSigning] = useState(false);
  const take = ({ encoded }: { encoded: string }) => {
    // The spread keeps `stored` beside the new drawing; `Preview` shows `drawn` while both are
    // there.
    setValue({ ...signature, drawn: encoded } as typeof value);
    setSigning(false);
    props.onSigned?.();
  };

  return (
    <FormField form={form} name={name} label={label}>
      <View style={[styles.row, isSigned(signature) && styles.signed]}>
        <View style={styles.caption}>
          <Caption aboveInput>{label}</Caption>
        </View>
        <RoundButton click={() => setSigning(true)} style={styles.sign} labelStyle={styles.signText}>
          {action}
        </RoundButton>
      </View>
      <Preview signature={signature} label={title} />
      <SignatureCaptureModal title={title} visible={isSigning} onSave={take} onClose={() => setSigning(false)} />
    </FormField>
  );
}

/** The pad in the form itself: each stroke is held at once. An earlier signature shows until its pencil is tapped. */
export function InlineSignatureField<Values extends object>({ form, name, label }: Props<Values>) {
  const [value, setValue] = useField(form, name);
  const signature = value as Signature;
  useIrreplaceable(!!signature.drawn);
  // The last drawing that came from this pad. It is undefined after a fresh mount and after a tap
  // on the pencil.
  const [onPad, setOnPad] = useState<string>();
  // With `{ stored: 'x' }` this is true and the preview shows. After a stroke `drawn` equals
  // `onPad`, so the pad stays open for the next one. A drawing that the pad did not give, such as
  // one from before a remount, counts as earlier again.
  const isEarlier = isSigned(signature) && (!signature.drawn || signature.drawn !== onPad);
  const take = (drawn?: string) => {
    setOnPad(drawn);
    // `stored` is left out on purpose: if it stayed, `isSigned` would still be true after the
    // pencil's `take()`, and the pad would not open.
    setValue({ drawn } as typeof value);
  };

  return (
    <FormField form={form} name={name} label={label}>
      <Caption
        beside={isEarlier && <IconButton name="edit" label="Sign again" size={size(22, 34)} onPress={() => take()} />}
      >
        {label}
      </Caption>
      {isEarlier ? (
        <Preview signature={signature} label="Signature" />
      ) : (
        <SignaturePad value={signature.drawn} onChange={take} />
      )}
    </FormField>
  );
}

function Preview({ signature: { drawn, stored }, label }: { signature: Signature; label: string }) {
  const uri = drawn ? base64Uri(drawn) : stored;
  // `!!` matters for an empty address: React Native fails on a bare empty string outside of a
  // `Text`.
  return !!uri && <Photo label={label} source={{ uri }} resizeMode="contain" style={styles.preview} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  signed: { marginBottom: CAPTION_GAP },
  caption: { flex: 1 },
  sign: { minWidth: size(96, 150) },
  signText: { fontSize: size(15, 22) },
  preview: {
    // Near the size of the pad, so that it can be checked.
    height: size(180, 300),
    borderWidth: 1,
    borderColor: Color.BORDER_NEW,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
});
