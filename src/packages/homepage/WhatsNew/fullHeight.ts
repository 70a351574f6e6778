/*
 * Keeps two fixed sets of card sizes and picks one by a flag, taken from an argument or from the
 * context. Without a provider the low set applies.
 */
import { createContext, useContext } from 'react';

/** Whether the cards below are the high ones. */
export const isFullHeightContext = createContext(false);

const high = { isFullHeight: true, card: 200, image: 200, error: 200, bottom: 20, bodyLines: 4 };
const low = { isFullHeight: false, card: 130, image: 170, error: 120, bottom: 13, bodyLines: 3 };

export const getCardSizes = (isFullHeight: boolean) => (isFullHeight ? high : low);

export const useCardSizes = () => getCardSizes(useContext(isFullHeightContext));
