/*
 * Holds the form behind the drawer for unavailable cards: validates the addresses, sends them and
 * closes the drawer through the shared state.
 */
import { useEmailField } from '../../hooks/useEmailField';
import { useSendIdCard } from '../../hooks/useSendIdCard';
import { useIDCardContext } from '../../IDCardContext';

export function useIdCardUnavailableModal() {
  const { content, idCardService, setState } = useIDCardContext();
  const emailField = useEmailField();
  const { send, ...status } = useSendIdCard(content.idCardUnavailableModal.successMessage);
  const hide = () => setState({ isIdCardUnavailableModalVisible: false });

  async function onSubmitButtonPress() {
    // No result means invalid input, and the drawer stays open.
    const addresses = emailField.validate();
    if (!addresses) return;
    // One request goes out per address, in parallel; three addresses make three calls.
    await send(({ mbrUid }) =>
      Promise.all(addresses.map((email) => idCardService.emailUnavailableIdCards({ email, mcid: mbrUid }))),
    );
    hide();
  }

  return { ...status, emailField, onCancelButtonPress: hide, onSubmitButtonPress };
}
