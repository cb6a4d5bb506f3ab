export interface PopupParams {
  body: string;
  isVisible: boolean;
  onClosePress: () => void;
  onPrimaryPress: () => void;
  onSecondaryPress?: () => void;
  primaryButton: string;
  /** Empty or absent for a popup with one button. */
  secondaryButton?: string;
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
