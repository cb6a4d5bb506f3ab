/*
 * Lets the member choose between mail and email for tax documents, or go on to the profile. The
 * hook holds the selection, the saving state and the error, while the parent controls visibility
 * through the props. A failed update shows an alert inside the drawer, above the choices.
 */
import { View } from 'react-native';

import { Profile } from '@core/models';
import { ArrowLink, Drawer, InlineAlert, Radio, Text } from '@ui';

import type { Delivery } from './deliveryPreference';
import { useDocumentsCommunicationPreferenceDrawer } from './useDocumentsCommunicationPreferenceDrawer';

export function DocumentsCommunicationPreferenceDrawer(props: { onClose: () => void; visible: boolean }) {
  const {
    content,
    isLoading,
    onApply,
    onCancel,
    onChange,
    onProfileLinkPress,
    selectedCommunicationPreference,
    styles,
    updateCommunicationPreferenceErrorOccured,
  } = useDocumentsCommunicationPreferenceDrawer(props);

  // The hook leaves onApply undefined when there is nothing to apply, and that alone disables the
  // button; no separate flag has to be kept in step.
  const buttons = [
    {
      disabled: !onApply,
      loading: isLoading,
      onPress: onApply,
      testID: 'documents.communicationPreference.applyButton',
      title: content.applyButton,
    },
    {
      inverted: true,
      onPress: onCancel,
      testID: 'documents.communicationPreference.cancelButton',
      title: content.cancel,
    },
  ];

  // Closing the drawer by other means runs the same handler as the cancel button, so both ways out
  // behave alike. The radio values are the contact point systems themselves, so the selection
  // needs no translation from a label.
  return (
    <Drawer buttons={buttons} onRequestClose={onCancel} title={content.heading} visible={props.visible}>
      <View style={styles.body}>
        {updateCommunicationPreferenceErrorOccured && (
          <InlineAlert type="error">
            <Text h5>{content.errorMessage}</Text>
          </InlineAlert>
        )}
        <Text>{content.introHeader}</Text>
        <ArrowLink
          label={content.profileLink}
          onPress={onProfileLinkPress}
          testID="documents.communicationPreference.goToProfileLink"
        />
        <Text h5>{content.updateText}</Text>
        <Radio<Delivery>
          accessibilityLabel={content.updateText}
          items={[
            { label: content.mail, value: Profile.ContactPointSystem.ADDRESS },
            { label: content.email, value: Profile.ContactPointSystem.EMAIL },
          ]}
          onValueChange={onChange}
          value={selectedCommunicationPreference}
        />
      </View>
    </Drawer>
  );
}
