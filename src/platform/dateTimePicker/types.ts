/** On Android a dialog that opens when it mounts and answers once; on iOS wheels that report every change. */
export interface DateTimePickerProps {
  mode: 'date' | 'time';
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  locale?: string;
  onChange(value: Date): void;
  onDismiss?(): void;
  'aria-label'?: string;
  testID?: string;
}
