import { useState } from 'react';
import { getCardKey, useSavedCards } from '../card/useSavedCards';
import type { SavedCard } from '../operations';
import type { PaymentMethod } from './useCheckoutForm';

/** Manages the chosen payment method and the saved card to charge. The user's default card is preselected. */
export function usePaymentMethodChoice() {
  const { data: cards = [], isFetching, refetch, isSuccess } = useSavedCards();
  const [method, setMethod] = useState<PaymentMethod>();
  const [chosenCardKey, setChosenCardKey] = useState<string>();
  const defaultCard = cards.find(({ default_card }) => default_card) ?? cards[0];
  const card =
    method === 'card'
      ? (cards.find((savedCard) => getCardKey(savedCard) === chosenCardKey) ?? defaultCard)
      : undefined;

  /**
   * Selects card payment if the user has saved cards. Returns false without saved cards, and undefined if the
   * cards can't be loaded.
   */
  async function chooseCardPayment() {
    const savedCards = isSuccess ? cards : (await refetch()).data;
    if (!savedCards) return undefined;
    setMethod(savedCards.length ? 'card' : undefined);
    return savedCards.length > 0;
  }

  return {
    cards,
    // Show an empty list as loading during a refetch: the last payment may have saved a card that the list
    // doesn't contain yet.
    isLoading: isFetching && !cards.length,
    method,
    card,
    chooseCardPayment,
    chooseWalletPayment: () => setMethod('point'),
    selectCard: (savedCard: SavedCard) => setChosenCardKey(getCardKey(savedCard)),
  };
}
