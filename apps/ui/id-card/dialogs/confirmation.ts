interface Confirmation {
  cancel: string;
  confirm: string;
  disabled?: boolean;
  isPending: boolean;
  onConfirm: () => void;
  onDismiss: () => void;
  testIDs: readonly [cancel: string, confirm: string];
}

/** The two buttons of a dialog that asks for something. It stays open until there is an answer. */
export const toConfirmation = ({
  cancel,
  confirm,
  disabled,
  isPending,
  onConfirm,
  onDismiss,
  testIDs,
}: Confirmation) => ({
  actions: [
    { disabled: isPending, label: cancel, onPress: onDismiss, testID: testIDs[0], variant: 'outlined' as const },
    { disabled, label: confirm, loading: isPending, onPress: onConfirm, testID: testIDs[1] },
  ],
  dismissable: !isPending,
});
