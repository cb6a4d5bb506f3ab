import { createContext, type ReactNode, type RefObject, use, useMemo, useRef, useState } from 'react';

import type { ScrollViewHandle } from '@ui';

import type { ProviderDetails } from '../../services/types';

interface ProviderDetailsContextValue {
  /** The last report of wrong data has gone through. */
  isPositiveFeedback: boolean;
  providerDetails: ProviderDetails;
  /** Lets any part of the details bring another into view. */
  providerOverViewScrollRef: RefObject<ScrollViewHandle | null>;
  setIsPositiveFeedback: (isPositive: boolean) => void;
  setShowIncorrectProviderReportingFeedback: (isShown: boolean) => void;
  /** A report of wrong data has ended, and the member is to read how. */
  showIncorrectProviderReportingFeedback: boolean;
}

const ProviderDetailsContext = createContext<ProviderDetailsContextValue | undefined>(undefined);

interface ProviderDetailsContextProviderProps {
  children: ReactNode;
  providerDetails: ProviderDetails;
}

/** Holds the loaded provider for everything that their details consist of. */
export function ProviderDetailsContextProvider({ children, providerDetails }: ProviderDetailsContextProviderProps) {
  const providerOverViewScrollRef = useRef<ScrollViewHandle>(null);
  const [showIncorrectProviderReportingFeedback, setShowIncorrectProviderReportingFeedback] = useState(false);
  const [isPositiveFeedback, setIsPositiveFeedback] = useState(false);
  const value = useMemo(
    () => ({
      isPositiveFeedback,
      providerDetails,
      providerOverViewScrollRef,
      setIsPositiveFeedback,
      setShowIncorrectProviderReportingFeedback,
      showIncorrectProviderReportingFeedback,
    }),
    [isPositiveFeedback, providerDetails, showIncorrectProviderReportingFeedback],
  );
  return <ProviderDetailsContext value={value}>{children}</ProviderDetailsContext>;
}

export function useProviderDetailsContext(): ProviderDetailsContextValue {
  const value = use(ProviderDetailsContext);
  if (!value) throw new Error('useProviderDetailsContext must be used within a ProviderDetailsContextProvider');
  return value;
}
