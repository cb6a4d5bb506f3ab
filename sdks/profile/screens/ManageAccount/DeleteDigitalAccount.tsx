import { View } from 'react-native';

import { Icon } from '@core/models';
import { useUnknownSdkContext } from '@core/sdk';
import { Button, Drawer, Illustration, InlineAlert, SubsectionHeader, Text } from '@ui';

import { deleteDigitalAccountStyles } from './manageAccountStyles';
import { type DeleteDigitalAccountProps, useDeleteDigitalAccount } from './useDeleteDigitalAccount';

const ID = 'manageAccount.deleteDigitalAccount';

export function DeleteDigitalAccount(props: DeleteDigitalAccountProps) {
  const { getIconNode, theme } = useUnknownSdkContext();
  const { onClose, onConfirmPress, onDeletePress, step } = useDeleteDigitalAccount(props);
  const { confirmation, deleteButton, header, paragraphs, success } = props.content;
  const styles = deleteDigitalAccountStyles(theme);

  const question = {
    buttons: [
      {
        loading: step === 'deleting',
        onPress: onConfirmPress,
        testID: `${ID}.confirmButton`,
        title: confirmation.confirm,
      },
      { disabled: step === 'deleting', inverted: true, onPress: onClose, title: confirmation.cancel },
    ],
    children: (
      <View style={styles.deleteAccountDrawerContent}>
        <Text>{confirmation.message}</Text>
        {step === 'failed' && <InlineAlert type="error">{confirmation.error}</InlineAlert>}
      </View>
    ),
    title: confirmation.title,
  };
  const farewell = {
    buttons: [{ onPress: onClose, testID: `${ID}.doneButton`, title: success.done }],
    children: (
      <View style={styles.deleteAccountSuccessContent}>
        <Illustration icon={getIconNode(Icon.CHECKMARK)} width={140} />
        <Text style={styles.successText}>{success.message}</Text>
      </View>
    ),
    title: success.title,
  };

  return (
    <>
      <SubsectionHeader testID={`${ID}.header`} title={header} />
      <View style={styles.deleteAccountContent}>
        {paragraphs.map((paragraph) => (
          <Text key={paragraph} style={styles.deleteAccountParagraph}>
            {paragraph}
          </Text>
        ))}
        <Button inverted onPress={onDeletePress} testID={`${ID}.deleteButton`} title={deleteButton} />
      </View>
      <Drawer {...(step === 'deleted' ? farewell : question)} onRequestClose={onClose} visible={step !== 'closed'} />
    </>
  );
}
