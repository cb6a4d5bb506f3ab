/*
 * Holds the state of the information drawer and shares it through a React context. The provider
 * creates the state, one hook reads it raw, and `useInformationDrawer` adds the actions to open
 * and toggle. Choosing what to explain and showing it are separate steps, which `openDrawer`
 * joins.
 */
import { createContext, type ReactNode, use, useMemo, useState } from 'react';

import { ProviderFinder } from '@core/models';

const { NotEligibleSpecialty, notEligibleSpecialtyCode } = ProviderFinder;

/** What the drawer explains. */
export type InformationDrawerType =
  | ProviderFinder.NotEligibleSpecialty
  | ProviderFinder.SchoolBasedHealthCenters
  | ProviderFinder.SuppressedContractFeature;

/**
 * The states in `transportationLocation` are kept apart from the type, because they come from a
 * lookup and not from the choice of explanation.
 */
function useDrawerState() {
  const [drawerType, setDrawerType] = useState<InformationDrawerType>();
  const [isVisible, setIsVisible] = useState(false);
  const [transportationLocation, setTransportationLocation] = useState<string[]>([]);

  // The memo keeps the context value the same until one of the three values changes, which spares
  // consumers a render. State setters are stable and need no place in the dependencies. When a
  // code matches no specialty and no `type` is given, the drawer type becomes undefined and the
  // drawer renders nothing.
  return useMemo(
    () => ({
      drawerType,
      isVisible,
      /** Chooses the explanation of a specialty that the plan does not cover here, else `type`. */
      setDrawerCode: (code: string, type?: InformationDrawerType) =>
        setDrawerType(
          Object.values(NotEligibleSpecialty).find((specialty) => notEligibleSpecialtyCode[specialty] === code) ?? type,
        ),
      setDrawerType,
      setIsVisible,
      setTransportationLocation,
      transportationLocation,
    }),
    [drawerType, isVisible, transportationLocation],
  );
}

/**
 * The default is undefined so that the hook below can tell a missing provider from a real value.
 */
const InformationDrawerContext = createContext<ReturnType<typeof useDrawerState> | undefined>(undefined);

/** Each screen with an `InformationDrawer` has a provider around its content. */
export function InformationDrawerContextProvider({ children }: { children: ReactNode }) {
  return <InformationDrawerContext value={useDrawerState()}>{children}</InformationDrawerContext>;
}

export function useInformationDrawerContext() {
  const value = use(InformationDrawerContext);
  if (!value) throw new Error('useInformationDrawerContext must be used within a useInformationDrawerProvider');
  return value;
}

export function useInformationDrawer() {
  const { isVisible, setDrawerCode, setDrawerType, setIsVisible } = useInformationDrawerContext();
  return {
    // Flips the value of the last render, so two calls within one render do not cancel each other
    // out.
    onToggleInformationDrawer: () => setIsVisible(!isVisible),
    // Both updates are batched, so the drawer does not open with the former explanation.
    // `setDrawerCode` only chooses the type and leaves visibility alone.
    openDrawer: (type: InformationDrawerType) => {
      setDrawerType(type);
      setIsVisible(true);
    },
    setDrawerCode,
  };
}
