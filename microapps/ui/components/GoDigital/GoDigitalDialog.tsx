/*
 * Shows a consent dialog, checks the member's input and hands a finished request to the caller,
 * which does the sending. The outer component mounts the inner one only while visible, so each
 * opening starts with empty state. Accepting runs in a fixed order: find a problem, lock the
 * dialog, await `onAccept`, then dismiss. A failure keeps the dialog open with the input intact.
 */
import { GoDigitalPreferenceType } from '@models/lib/common';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { z } from 'zod';

import { useComponentsContent } from '../../content';
import { useComponentsTheme } from '../../theme';
import { Alert } from '../Alert/Alert';
import { Checkbox } from '../Choices/Checkbox';
import { Dialog } from '../Dialog/Dialog';
import { Icon } from '../Icon/Icon';
import { Surface } from '../Surface/Surface';
import { Text } from '../Text/Text';
import { TextInput } from '../TextInput/TextInput';

/** What the caller is to send. */
export interface GoDigitalRequest {
  /**
   * The literal `true` here and in `paperless` means that no request can be typed without consent.
   */
  acknowledged: true;
  /** For a member who has none on file. */
  emailAddress?: string;
  paperless: true;
  preferenceCode: GoDigitalPreferenceType[];
}

export interface GoDigitalDialogProps {
  /**
   * When false, the dialog shows the address field, requires a valid address and adds it to the
   * request.
   */
  emailAvailable: boolean;
  /** The dialog closes once this resolves; after a failure the member can try again. */
  onAccept: (request: GoDigitalRequest) => Promise<unknown>;
  onDismiss: () => void;
  /** What would come without paper. */
  preferences: readonly GoDigitalPreferenceType[];
  testID?: string;
  visible: boolean;
}

/**
 * Typed as a full record, so a new preference type won't compile until it has an icon here. The
 * names are resolved by `Icon`, which takes the kit's names as well as those of the font.
 */
const icons: Record<GoDigitalPreferenceType, string> = {
  [GoDigitalPreferenceType.Billing]: 'receipt-text-outline',
  [GoDigitalPreferenceType.Communication]: 'email-outline',
  [GoDigitalPreferenceType.Eob]: 'file-document-outline',
  [GoDigitalPreferenceType.IdCard]: 'member-id-card',
  [GoDigitalPreferenceType.Language]: 'translate',
  [GoDigitalPreferenceType.Notification]: 'bell-outline',
};

/**
 * `failed` and `notAcknowledged` are also keys of the content and appear in the alert, while
 * `invalidEmail` is shown at the field itself.
 */
type Problem = 'failed' | 'invalidEmail' | 'notAcknowledged';

/** Asks for consent to deliver documents without paper, and for an address to tell of them. */
export function GoDigitalDialog(props: GoDigitalDialogProps) {
  return props.visible ? <OpenGoDigitalDialog {...props} /> : null;
}

function OpenGoDigitalDialog({
  emailAvailable,
  onAccept,
  onDismiss,
  preferences,
  testID,
  visible,
}: GoDigitalDialogProps) {
  const { dimensions } = useComponentsTheme();
  const content = useComponentsContent('goDigitalDialog');
  const [emailAddress, setEmailAddress] = useState('');
  const [acknowledged, setAcknowledged] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const [problem, setProblem] = useState<Problem>();

  // Reports one problem at a time, the address first. With a bad address and an unticked box, the
  // member hears of the box only after correcting the address.
  const findProblem = (): Problem | undefined => {
    if (!emailAvailable && !z.email().safeParse(emailAddress.trim()).success) return 'invalidEmail';
    return acknowledged ? undefined : 'notAcknowledged';
  };
  const accept = async () => {
    const found = findProblem();
    // Also clears the message of an earlier attempt, since `found` is undefined when all is well.
    // Until the next press of accept, a message stays while the member types.
    setProblem(found);
    if (found) return;
    setIsSending(true);
    try {
      await onAccept({
        acknowledged: true,
        paperless: true,
        preferenceCode: [...preferences],
        ...(!emailAvailable && { emailAddress: emailAddress.trim() }),
      });
      onDismiss();
    } catch {
      setProblem('failed');
    } finally {
      // Unlocks the dialog after a failure, and also after a success if the parent keeps it open.
      // While sending, both cancel and dismissal are blocked, so the outcome can still be shown.
      setIsSending(false);
    }
  };

  return (
    <Dialog
      actions={[
        { disabled: isSending, label: content.cancel, onPress: onDismiss, testID: testID && `${testID}.cancel` },
        {
          label: content.accept,
          loading: isSending,
          // The promise can be dropped because `accept` catches a rejection of `onAccept` itself
          // and turns it into a message.
          onPress: () => void accept(),
          testID: testID && `${testID}.accept`,
        },
      ]}
      dismissable={!isSending}
      icon="go-digital"
      onDismiss={onDismiss}
      testID={testID}
      title={content.title}
      visible={visible}
    >
      <Text>{content.body}</Text>
      <View style={{ gap: dimensions['Spacings/1'] }}>
        {preferences.map((preference) => (
          <Surface backgroundColor="Schemes/Surface Container" key={preference} style={styles.card}>
            <Icon name={icons[preference]} />
            <Text style={styles.cardText}>{content.preferences[preference]}</Text>
          </Surface>
        ))}
      </View>
      {!emailAvailable && (
        <TextInput
          autoCapitalize="none"
          autoComplete="email"
          error={problem === 'invalidEmail'}
          helperText={problem === 'invalidEmail' ? content.invalidEmail : content.emailHint}
          keyboardType="email-address"
          label={content.email}
          onChangeText={setEmailAddress}
          testID={testID && `${testID}.email`}
          value={emailAddress}
        />
      )}
      <Checkbox
        label={content.acknowledgement}
        onPress={() => setAcknowledged(!acknowledged)}
        status={acknowledged ? 'checked' : 'unchecked'}
        testID={testID && `${testID}.acknowledgement`}
      />
      {(problem === 'failed' || problem === 'notAcknowledged') && <Alert type="error">{content[problem]}</Alert>}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', borderRadius: 8, flexDirection: 'row', gap: 12, padding: 12 },
  cardText: { flex: 1 },
});
