import { StyleSheet } from 'react-native';
import { Label } from '@/components/ui';

type Props = { fontSize: number; onPress: () => void; children: string };

/** An underlined link within a paragraph. */
export const TextLink = (props: Props) => <Label {...props} style={styles.link} />;

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
