/*
 * Draws the drawer in which a member enters email addresses for a card that can't be sent yet.
 * Validation, sending and closing belong to useIdCardUnavailableModal, whose return type doubles
 * as the props. Visibility is read from the shared state instead, so the email action can open the
 * drawer without a link to it.
 */
import { formatLabel } from '@core/format';
import { MAX_EMAIL_ADDRESSES } from '@core/validators';
import { Drawer, Text } from '@ui';

import { EmailField } from '../../components/EmailField';
import { useIDCardContext } from '../../IDCardContext';
import type { useIdCardUnavailableModal } from './useIdCardUnavailableModal';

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
          // The promise is dropped here, so the handler has to deal with its own failures.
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
      <Text style={styles.sendIdCard.intro}>{formatLabel(description, { count: MAX_EMAIL_ADDRESSES })}</Text>
      <EmailField {...emailField} />
    </Drawer>
  );
}
