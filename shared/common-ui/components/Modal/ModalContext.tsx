import { createContext, type ReactNode, use, useEffect, useId, useMemo, useState } from 'react';

import { ComponentsContext, type ComponentsContextValue } from '../../theming/ComponentsContext';

export enum ModalPriority {
  /** Waits until no other popup is showing. */
  LOW = 'LOW',
  /** Shows at once, above whatever is open. */
  DEFAULT = 'DEFAULT',
}

interface PopupRequest {
  id: string;
  priority: ModalPriority;
}

interface ModalState {
  components: ComponentsContextValue;
  /** The modal windows on screen, closing ones included. */
  openWindows: Set<string>;
  popups: PopupRequest[];
  setPopups: (update: (popups: PopupRequest[]) => PopupRequest[]) => void;
}

const ModalContext = createContext<ModalState | undefined>(undefined);

export function ModalContextProvider({ children }: { children: ReactNode }) {
  const components = use(ComponentsContext);
  const [openWindows] = useState(() => new Set<string>());
  const [popups, setPopups] = useState<PopupRequest[]>([]);
  const value = useMemo(() => ({ components, openWindows, popups, setPopups }), [components, openWindows, popups]);
  return <ModalContext value={value}>{children}</ModalContext>;
}

/** Whether a popup that wants to show may do so now. Drawers never hold a popup back. */
export function usePopupTurn(wanted: boolean, priority: ModalPriority): boolean {
  const id = useId();
  const { popups, setPopups } = use(ModalContext) ?? {};

  useEffect(() => {
    if (!wanted || !setPopups) return;
    setPopups((current) => [...current, { id, priority }]);
    return () => setPopups((current) => current.filter((popup) => popup.id !== id));
  }, [id, priority, setPopups, wanted]);

  if (!wanted || !popups || priority !== ModalPriority.LOW) return wanted;
  return popups[0]?.id === id && popups.every((popup) => popup.priority === ModalPriority.LOW);
}

/** Counts the caller as an open window, and tells whether it opened over another one. */
export function useIsStacked(): boolean {
  const id = useId();
  const openWindows = use(ModalContext)?.openWindows;
  const [stacked] = useState(() => Boolean(openWindows?.size));

  useEffect(() => {
    openWindows?.add(id);
    return () => void openWindows?.delete(id);
  }, [id, openWindows]);

  return stacked;
}

/** The app's own look, for a modal that is declared inside a dark container but drawn above it. */
export function useRootComponents(): ComponentsContextValue {
  const nearest = use(ComponentsContext);
  return use(ModalContext)?.components ?? nearest;
}
