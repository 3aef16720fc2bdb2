import { StyleSheet } from 'react-native';
import { Label, NoteBox } from '@/components/ui';
import { size } from '@/constants';
import { SUPPORT_EMAIL, SUPPORT_PHONE } from '@/constants/config';

/** Stands above a list of orders, with the support contacts that the build was given. */
export const SupportNotice = ({ text }: { text: string }) => (
  <NoteBox isSelectable style={styles.notice}>
    {text}
    {[SUPPORT_EMAIL, SUPPORT_PHONE].filter(Boolean).map((contact) => (
      <Label key={contact} bolder fontSize={size(14, 22)}>{`\n${contact}`}</Label>
    ))}
  </NoteBox>
);

const styles = StyleSheet.create({ notice: { margin: size(12, 20), marginBottom: size(6, 10) } });
