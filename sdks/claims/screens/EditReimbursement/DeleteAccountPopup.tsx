import { Popup } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { PaymentMethod } from '../../contract';
import { namingAccount } from './bankAccount';

interface DeleteAccountPopupProps {
  /** It stays while the popup fades, or the text would change. */
  account: PaymentMethod | undefined;
  onCancel: () => void;
  onConfirm: () => void;
  visible: boolean;
}

export function DeleteAccountPopup({ account, onCancel, onConfirm, visible }: DeleteAccountPopupProps) {
  const { claimForm, onlineClaimsSubmission } = useClaimsContextOnly().content;
  const texts = onlineClaimsSubmission.uploadClaim;
  const { defaultNote, note, title } = texts.deleteModal;

  return (
    <Popup
      buttons={[
        { onPress: onCancel, style: 'cancel', text: claimForm.cancel },
        { onPress: onConfirm, text: texts.delete },
      ]}
      message={account && namingAccount(account.isDefaultPayment ? defaultNote : note, account)}
      onRequestClose={onCancel}
      title={title}
      visible={visible}
    />
  );
}
