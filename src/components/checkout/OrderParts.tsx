/*
 * The pieces that describe an order already placed: its product line, back order note, addresses
 * and shipping. Each works from its arguments alone, so they can be used apart from each other.
 */
import { StyleSheet, View } from 'react-native';
import { Hr } from '@/components/ui';
import { type Amount, joined, size } from '@/constants';
import { AmountRow } from './AmountRow';
import { Block, BlockHeading, BlockText, RedNote } from './Block';

type Text = string | null;

/**
 * A name of 20 characters stays whole. One of 21 is cut to its first 19 and three dots, 22 in all.
 */
export const orderedText = (name: Text | undefined, quantity: number | string | null | undefined) =>
  joined(' X ', name && name.length > 20 ? `${name.slice(0, 19)}...` : name, quantity);

/**
 * The `!!` matters for an empty date: a bare '' would be rendered as text outside a text element,
 * which React Native does not allow.
 */
export const BackOrderNote = ({ date }: { date?: Text }) =>
  !!date && (
    <RedNote>{`This product was out of stock when your order was placed, however it will be delivered on ${date}`}</RedNote>
  );

/**
 * The two are compared as whole strings, so a difference in a single space shows the shipping
 * address in full.
 */
export const OrderAddresses = ({ billing, shipping }: { billing?: Text; shipping?: Text }) => (
  <Block>
    <BlockHeading>Billing Address:</BlockHeading>
    <BlockText>{billing}</BlockText>
    <Hr />
    <BlockHeading>Shipping Address:</BlockHeading>
    <BlockText>{shipping === billing ? 'Same as Billing' : shipping}</BlockText>
  </Block>
);

/** The delivery option that was chosen for one seller. */
export const OrderedShipping = ({ name, amount, day }: { name?: Text; amount?: Amount | null; day?: Text }) => (
  <>
    <BlockHeading>Shipping Option:</BlockHeading>
    <AmountRow label={name} amount={amount} />
    {!!day && (
      <View style={styles.row}>
        <BlockText>Expected Shipping Date</BlockText>
        <BlockText>{day}</BlockText>
      </View>
    )}
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: size(12, 20) },
});
