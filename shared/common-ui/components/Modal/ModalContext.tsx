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
  popups: PopupRequest[];
  setPopups: (update: (popups: PopupRequest[]) => PopupRequest[]) => void;
}

const ModalContext = createContext<ModalState | undefined>(undefined);

export function ModalContextProvider({ children }: { children: ReactNode }) {
  const components = use(ComponentsContext);
  const [popups, setPopups] = useState<PopupRequest[]>([]);
  const value = useMemo(() => ({ components, popups, setPopups }), [components, popups]);
  return <ModalContext value={value}>{children}</ModalContext>;
}

/** Whether a popup that wants to show may do so now. A drawer without a priority neither waits nor holds one back. */
export function usePopupTurn(wanted: boolean, priority: ModalPriority | undefined): boolean {
  const id = useId();
  const { popups, setPopups } = use(ModalContext) ?? {};

  useEffect(() => {
    if (!wanted || !priority || !setPopups) return;
    setPopups((current) => [...current, { id, priority }]);
    return () => setPopups((current) => current.filter((popup) => popup.id !== id));
  }, [id, priority, setPopups, wanted]);

  if (!wanted || !popups || priority !== ModalPriority.LOW) return wanted;
  return popups[0]?.id === id && popups.every((popup) => popup.priority === ModalPriority.LOW);
}

/** The app's own look, for a modal that is declared inside a dark container but drawn above it. */
export function useRootComponents(): ComponentsContextValue {
  const nearest = use(ComponentsContext);
  return use(ModalContext)?.components ?? nearest;
}
