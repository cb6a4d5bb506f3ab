/** How a login attempt was started. */
export enum SourceType {
  AUTO = 'AUTO',
  BIOMETRIC = 'BIOMETRIC',
  KEYBOARD = 'KEYBOARD',
}
