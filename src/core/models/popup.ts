export interface PopupParams {
  body: string;
  isVisible: boolean;
  onClosePress: () => void;
  onPrimaryPress: () => void;
  primaryButton: string;
  title: string;
}

/** The closed state of a screen's error popup. */
export const initialPopupParams: PopupParams = {
  body: '',
  isVisible: false,
  onClosePress: () => {},
  onPrimaryPress: () => {},
  primaryButton: '',
  title: '',
};
