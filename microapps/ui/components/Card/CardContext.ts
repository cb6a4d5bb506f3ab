import { createContext, use } from 'react';

interface CardContextValue {
  /** Told by a title that takes the press of its card over for a screen reader. */
  onTitle?: (hasTitle: boolean) => void;
  onPress?: () => void;
  padding: number;
}

export const CardContext = createContext<CardContextValue>({ padding: 0 });

export const useCardContext = () => use(CardContext);
