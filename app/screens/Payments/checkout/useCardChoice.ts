import { useState } from 'react';
import { cardKey, useSavedCards } from '../card/useSavedCards';
import type { SavedCard } from '../operations';
import type { Way } from './useCheckout';

/** How to pay, and with which saved card: the user's choice, or else their usual one. */
export function useCardChoice() {
  const { data: cards = [], isFetching, refetch, isSuccess } = useSavedCards();
  const [way, setWay] = useState<Way>();
  const [chosen, setChosen] = useState<string>();
  const usual = cards.find(({ default_card }) => default_card) ?? cards[0];
  const card = way === 'card' ? (cards.find((one) => cardKey(one) === chosen) ?? usual) : undefined;

  /** Tells whether there is a card to choose. Cards that did not load are asked for again. */
  async function chooseCard() {
    const known = isSuccess ? cards : (await refetch()).data;
    if (!known) return undefined;
    setWay(known.length ? 'card' : undefined);
    return known.length > 0;
  }

  return {
    cards,
    // An empty list may be older than the card that the last payment has saved.
    isLoading: isFetching && !cards.length,
    way,
    card,
    chooseCard,
    chooseWallet: () => setWay('point'),
    selectCard: (one: SavedCard) => setChosen(cardKey(one)),
  };
}
