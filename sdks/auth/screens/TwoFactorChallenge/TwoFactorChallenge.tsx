/*
 * Lets someone choose the contact that receives a one-time code. The controller supplies contacts
 * grouped by channel, and each group becomes a section with its own radio buttons; a selection
 * goes to the controller and comes back as selectedContact. Continue and the popup's buttons call
 * the controller too, which decides when to ask and when to send. Links below offer other ways on,
 * and they remain when there are no contacts.
 */
import { View } from 'react-native';

import { digitsOf, formatLabel, spellOut } from '@core/format';
import { ContactInfoSubType, Icon } from '@core/models';
import { Button, Popup, Radio, Text, withPageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { FormLink } from '../../components/FormLink';
import { FormScreen } from '../../components/FormScreen';
import type { TwoFactorChallengeModel } from './useTwoFactorChallenge';

/**
 * Keyed by channel, so a channel added to the enum does not compile until it has an icon.
 */
const ICONS: Record<ContactInfoSubType, Icon> = { EMAIL: Icon.MESSAGE, TEXT: Icon.CHAT, VOICE: Icon.PHONE };

/**
 * The controller is called as a hook on each render, so it must stay the same one while the screen
 * is mounted.
 */
export const TwoFactorChallenge = withPageAlert(function TwoFactorChallenge({
  controller: useController,
}: {
  controller: () => TwoFactorChallengeModel;
}) {
  const { content, getIcon, styles: sheets } = useAuthContextOnly();
  const model = useController();
  const {
    contactsByChannelEntries,
    isSubmitting,
    onAddRecoveryNumberPress,
    onSecurityQuestionsPress,
    popupMessage,
    selectedContact,
  } = model;
  const labels = content.twoFactorChallenge;
  const styles = sheets.twoFactorChallenge;
  // The dots of a hidden number would be read one by one, and one number can be there for texts and for calls.
  const describe = (channel: ContactInfoSubType, value: string) => {
    // In an email address each run of dots or stars shrinks to one ellipsis, so "j•••n" is read as
    // "j…n". For a number just the last four digits are spoken, so one that ends in 1234 gives
    // those four, passed through spellOut.
    const contact =
      channel === ContactInfoSubType.EMAIL
        ? value.replace(/[•*]+/g, '…')
        : formatLabel(labels.numberEndingIn, { digits: spellOut(digitsOf(value).slice(-4)) });
    return `${labels.channels[channel]}, ${contact}`;
  };
  // Without contacts the footer is left out altogether, and the subheader changes to the text that
  // says so.
  const hasContacts = contactsByChannelEntries.length > 0;

  // Disabled until something is selected. The controller relies on this: pressed with no
  // selection, it would open the popup, and confirming that would send nothing.
  const footer = hasContacts ? (
    <Button
      disabled={!selectedContact}
      loading={isSubmitting}
      onPress={model.onContinuePress}
      testID="auth.twoFactorChallenge.continue"
      title={labels.continueButton}
    />
  ) : undefined;

  // A group gets a value only if the selection belongs to its channel. With id 7 under both TEXT
  // and VOICE, choosing it under VOICE marks that one alone and clears the other group. The link
  // to add a number needs both the feature and a handler, the one to the security questions just a
  // handler. The radio buttons are disabled during a submission, so the selection on show remains
  // the one being sent to.
  return (
    <FormScreen
      footer={footer}
      heading={labels.heading}
      subheader={hasContacts ? labels.subheader : labels.noContacts}
      testID="auth.twoFactorChallenge"
    >
      {contactsByChannelEntries.map(([channel, contacts]) => (
        <View key={channel} style={styles.section}>
          <View style={styles.channel}>
            {getIcon(ICONS[channel], { style: styles.channelIcon })}
            <Text h5 role="heading" style={styles.channelName}>
              {labels.channels[channel]}
            </Text>
          </View>
          <Radio
            accessibilityLabel={labels.channels[channel]}
            disabled={isSubmitting}
            items={contacts.map(({ id, value }) => ({
              accessibilityLabel: describe(channel, value),
              label: value,
              value: id,
            }))}
            onValueChange={(id) => model.onSelectedContact({ channel, id })}
            testID={`auth.twoFactorChallenge.${channel}`}
            value={selectedContact?.channel === channel ? selectedContact.id : undefined}
          />
          {channel === ContactInfoSubType.TEXT && (
            <Text caption style={styles.disclaimer}>
              {labels.textDisclaimer}
            </Text>
          )}
        </View>
      ))}
      {model.isAddRecoveryNumber && onAddRecoveryNumberPress && (
        <FormLink
          label={labels.addRecoveryNumber}
          onPress={onAddRecoveryNumberPress}
          testID="auth.twoFactorChallenge.addRecoveryNumber"
        />
      )}
      {onSecurityQuestionsPress && (
        <FormLink
          label={content.common.securityQuestionsLink}
          onPress={onSecurityQuestionsPress}
          testID="auth.twoFactorChallenge.securityQuestions"
        />
      )}
      <FormLink label={content.common.callLink} onPress={model.onCallButtonPress} />
      <Popup
        buttons={[
          { onPress: model.onModalCancelPress, style: 'cancel', text: labels.cancelButton },
          { onPress: model.onModalConfirmPress, testID: 'auth.twoFactorChallenge.send', text: labels.sendButton },
        ]}
        message={popupMessage.body}
        onRequestClose={model.onModalCancelPress}
        title={popupMessage.title}
        visible={model.showPopup}
      />
    </FormScreen>
  );
});
