/** The member has refused what a picker needs, and can change that only in the phone's settings. */
export class PickerPermissionError extends Error {
  override readonly name = 'PickerPermissionError';
}
