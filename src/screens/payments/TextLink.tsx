import { StyleSheet, Text } from 'react-native';
import { Color } from '@/constants';

/** A link within a `Label`, whose size and face it takes. */
export const TextLink = ({ onPress, children }: { onPress: () => void; children: string }) => (
  <Text role="link" onPress={() => onPress()} style={styles.link}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ link: { color: Color.PRIMARY, textDecorationLine: 'underline' } });
