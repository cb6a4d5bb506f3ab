export type CommonModalPreset =
  | 'error'
  | 'noStorage'
  | 'sessionExpired'
  | 'sessionTimeout'
  | 'sessionTimeoutWhileSending';

export interface CommonModalButton {
  text: string;
  style?: 'cancel';
  /** Runs before the modal closes. */
  onPress?: () => void;
}

export interface CommonModalPresetConfig {
  preset: CommonModalPreset;
  onDismiss?: () => void;
}

/** A missing title, message or list of buttons is taken from the "error" preset. */
export interface CommonModalCustomConfig {
  title?: string;
  message?: string;
  buttons?: CommonModalButton[];
  onDismiss?: () => void;
  testID?: string;
}

export type CommonModalConfig = CommonModalPresetConfig | CommonModalCustomConfig;

export function isCommonModalPresetConfig(config: CommonModalConfig): config is CommonModalPresetConfig {
  return 'preset' in config;
}
