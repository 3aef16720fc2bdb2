import { StyleSheet } from 'react-native';
import { Color, size } from '@/constants';
import { SUPPORT_EMAIL, SUPPORT_PHONE } from '@/constants/config';
import { Block, BlockText } from './Block';

/** Stands above a list of orders, with the support contacts that the build was given. */
export const SupportNotice = ({ text }: { text: string }) => (
  <Block style={styles.notice}>
    <BlockText align="center" fontSize={size(13, 21)}>
      {text}
    </BlockText>
    {[SUPPORT_EMAIL, SUPPORT_PHONE].filter(Boolean).map((contact) => (
      <BlockText key={contact} selectable bolder align="center" color={Color.PRIMARY_SHOP}>
        {contact}
      </BlockText>
    ))}
  </Block>
);

const styles = StyleSheet.create({
  notice: { gap: size(4, 8), margin: size(14, 32), marginBottom: size(4, 8), backgroundColor: Color.MODAL_BACK_COLOR },
});
