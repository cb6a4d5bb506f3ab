import { createContext, type RefObject, use } from 'react';

import type { Focusable } from '../../utils/useFocusElement';

export interface SnackbarRequest {
  actions?: { label: string; onPress: () => void }[];
  durationMs?: number;
  message: string;
  /** Gets the focus back when the snackbar closes: usually the button that was pressed. */
  restoreFocusRef?: RefObject<Focusable | null>;
  showClose?: boolean;
}

export type ShowSnackbar = (request: SnackbarRequest) => void;

/** Outside a provider a snackbar is dropped. */
export const noop: ShowSnackbar = () => {};

export const SnackbarContext = createContext<ShowSnackbar>(noop);

export const useSnackbar = () => use(SnackbarContext);

export interface ShownSnackbar extends SnackbarRequest {
  dismiss: () => void;
  id: number;
}

interface SnackbarLayers {
  snackbars: readonly ShownSnackbar[];
  /** The windows that are open above the screens, the top one last. */
  setWindows: (update: (windows: readonly string[]) => readonly string[]) => void;
  windows: readonly string[];
}

export const SnackbarLayersContext = createContext<SnackbarLayers>({
  setWindows: () => {},
  snackbars: [],
  windows: [],
});
