/*
 * Pairs the drawer for unavailable cards with the hook that drives it. The hook's result is passed
 * in as props by whoever renders the drawer, while visibility comes from the shared state, where
 * the email action sets it and hide clears it.
 */
import { Drawer, Text } from '@ui';

import { EmailField, useEmailField } from '../../components/EmailField';
import { useSendIdCard } from '../../hooks/useSendIdCard';
import { useIDCardContext } from '../../IDCardContext';

export function useIdCardUnavailableModal() {
  const { content, idCardService, setState } = useIDCardContext();
  const emailField = useEmailField();
  const { send, ...status } = useSendIdCard(content.idCardUnavailableModal.successMessage);
  const hide = () => setState({ isIdCardUnavailableModalVisible: false });

  async function onSubmitButtonPress() {
    // Without valid addresses nothing is sent and the drawer stays open.
    const addresses = emailField.validate();
    if (!addresses) return;
    // Each address gets its own request, all started together for the same member. Promise.all
    // rejects at the first failure, though requests already under way run on.
    await send(({ mbrUid }) =>
      Promise.all(addresses.map((email) => idCardService.emailUnavailableIdCards({ email, mcid: mbrUid }))),
    );
    // Reached only when send resolves; a rejection would skip it.
    hide();
  }

  return { ...status, emailField, onCancelButtonPress: hide, onSubmitButtonPress };
}

/** Takes the addresses to which a card goes once it is available. */
export function IdCardUnavailableModal({
  emailField,
  onCancelButtonPress,
  onSubmitButtonPress,
  submitting,
}: ReturnType<typeof useIdCardUnavailableModal>) {
  const { content, state, styles } = useIDCardContext();
  const { description, submit, title } = content.idCardUnavailableModal;
  return (
    <Drawer
      buttons={[
        {
          loading: submitting,
          onPress: () => void onSubmitButtonPress(),
          testID: 'idCard.unavailable.submit',
          title: submit,
        },
        { inverted: true, onPress: onCancelButtonPress, title: content.sendIdCard.cancel },
      ]}
      onRequestClose={onCancelButtonPress}
      title={title}
      visible={state.isIdCardUnavailableModalVisible}
    >
      <Text style={styles.sendIdCard.intro}>{description}</Text>
      <EmailField {...emailField} />
    </Drawer>
  );
}
