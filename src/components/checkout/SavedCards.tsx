/*
 * Lets the user pick, remove or add a card, either as part of a page or in a sheet that also pays.
 * The cards and the choice live in `list`; these components only read it and call its methods.
 * Whether to pay with a new card is told to the caller through `onPay`.
 */
import { View } from 'react-native';
import { FormButton, Hr, IconButton, RadioRow, Sheet } from '@/components/ui';
import { Color, size } from '@/constants';
import { BlockText } from './Block';
import { TotalAmount } from './TotalAmount';
import { cardText } from './cardText';
import type { SavedCardList } from './useSavedCards';

type Props = {
  list: SavedCardList;
  /** Follows each card's text. */
  suffix?: string;
  onAddNew: () => void;
};

/** The cards to choose from with "+ Add New Card"; without any, a word on what saving one is good for. */
export function SavedCards({ list, suffix = '', onAddNew }: Props) {
  // This case has no button for a new card, so the caller must offer that way itself, as
  // `CardSheet` does with its own button.
  if (list.cards.length === 0)
    return (
      <BlockText align="center">
        Nuvela now allows you to checkout without having to enter card details each time for this order.
      </BlockText>
    );

  // A row is marked by identity, so `list.chosen` must be the very object in `list.cards`; an
  // equal copy would mark none.
  return (
    <>
      <View role="radiogroup" aria-label="Saved cards">
        {list.cards.map((card) => (
          <RadioRow
            key={card.usla_id}
            label={cardText(card) + suffix}
            isChosen={card === list.chosen}
            onPress={() => list.choose(card.usla_id)}
          >
            <IconButton
              name="delete-outline"
              label={`Remove ${cardText(card)}`}
              color={Color.RED}
              size={size(24, 36)}
              onPress={() => list.initiateRemoveZingCard(card)}
            />
          </RadioRow>
        ))}
      </View>
      <Hr text="OR" textStyle={{ fontSize: size(13, 20) }} />
      <FormButton outlined click={onAddNew}>
        + Add New Card
      </FormButton>
    </>
  );
}

type SheetProps = {
  visible: boolean;
  list: SavedCardList;
  total: number;
  /**
   * True from "+ Add New Card", and from the main button when no card is saved. With saved cards
   * the main button gives false, which means the chosen one.
   */
  onPay: (withNewCard: boolean) => void;
  onClose: () => void;
};

export function CardSheet({ visible, list, total, onPay, onClose }: SheetProps) {
  const hasCards = list.cards.length > 0;
  return (
    <Sheet scrolls showsLoader title="Select Card and Checkout" visible={visible} onClose={onClose}>
      <TotalAmount amount={total} />
      <SavedCards list={list} onAddNew={() => onPay(true)} />
      <FormButton click={() => onPay(!hasCards)}>{hasCards ? 'CHECKOUT' : 'Checkout'}</FormButton>
    </Sheet>
  );
}
