/*
 * Gives the email, fax and mail screens their shared intro, buttons, error banner and guard for
 * unsaved input. The screen supplies its fields as children and a prepare function. On Send,
 * prepare checks the fields and returns a request, and useSendIdCard runs it and keeps the
 * submitting and error state shown here. The name prop ties it together, picking both the texts
 * and the test IDs.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { MAX_EMAIL_ADDRESSES } from '@core/validators';
import { Button, InputScroll, Text, UnsavedChanges } from '@ui';

import { useSendIdCard } from '../hooks/useSendIdCard';
import { useIDCardContext } from '../IDCardContext';
import type { IDCard } from '../services/types';
import { getSelectedUserName } from '../utils/selection';
import { IdCardErrorBanner } from './IdCardErrorBanner';

/**
 * The keys double as the allowed values of the name prop and as section names in the content. A
 * new entry therefore needs a content section of the same name with a subHeader and a
 * successMessage.
 */
const TEST_IDS = {
  emailIdCard: {
    cancelButton: 'idCard.emailIdCard.cancelButton',
    error: 'idCard.emailIdCard.error',
    sendButton: 'idCard.emailIdCard.sendButton',
    subHeader: 'idCard.emailIdCard.subHeader',
  },
  faxIdCard: {
    cancelButton: 'idCard.faxIdCard.cancelButton',
    error: 'idCard.faxIdCard.error',
    sendButton: 'idCard.faxIdCard.sendButton',
    subHeader: 'idCard.faxIdCard.subHeader',
  },
  mailIdCard: {
    cancelButton: 'idCard.mailIdCard.cancelButton',
    error: 'idCard.mailIdCard.error',
    sendButton: 'idCard.mailIdCard.sendButton',
    subHeader: 'idCard.mailIdCard.subHeader',
  },
};

interface SendFormProps {
  children: ReactNode;
  /**
   * Blocks Send only. Cancel stays usable.
   */
  disabled?: boolean;
  /**
   * Whether the user has entered something that leaving would lose. When it is left out, the
   * unsaved changes guard stays off.
   */
  isFilled?: boolean;
  name: keyof typeof TEST_IDS;
  /** Checks the fields, and gives the request only if they are valid. */
  prepare: () => ((card: IDCard) => Promise<unknown>) | undefined;
  tag: string;
}

/** The frame of the three screens that send a card. It returns to the landing once the card has gone. */
export function SendForm({ children, disabled, isFilled = false, name, prepare, tag }: SendFormProps) {
  const context = useIDCardContext();
  const { content, navigation, styles } = context;
  // The success text is handed over here, before anything is sent, so the form itself has no code
  // for showing it.
  const { dismissError, isUnsettled, send, showErrorBanner, submitting } = useSendIdCard(content[name].successMessage);
  useAnalyticsOnFocus({ tag });

  // Invalid fields make prepare return undefined, so send is not called and the user stays on the
  // form. With a valid request the form waits for send, and goes back only on a truthy result.
  // After a falsy one the screen and its input remain, so the user can try again.
  const onSendPress = async () => {
    const request = prepare();
    if (request && (await send(request))) navigation.goBack();
  };

  // The banner sits outside InputScroll, so it does not scroll away with the fields. The intro is
  // always given both a count and a name, though only the email text has a ${count} placeholder.
  // The unsaved changes guard is off while a request is under way, so it works on filled input
  // that is not being sent.
  return (
    <View style={styles.idCard.screen}>
      {showErrorBanner && (
        <IdCardErrorBanner isUnsettled={isUnsettled} onDismiss={dismissError} testID={TEST_IDS[name].error} />
      )}
      <InputScroll>
        <Text style={styles.sendIdCard.intro} testID={TEST_IDS[name].subHeader}>
          {formatLabel(content[name].subHeader, { count: MAX_EMAIL_ADDRESSES, name: getSelectedUserName(context) })}
        </Text>
        {children}
        <View style={styles.sendIdCard.buttons}>
          <Button
            disabled={disabled}
            loading={submitting}
            onPress={() => void onSendPress()}
            testID={TEST_IDS[name].sendButton}
            title={content.sendIdCard.send}
          />
          <Button
            inverted
            onPress={() => navigation.goBack()}
            testID={TEST_IDS[name].cancelButton}
            title={content.sendIdCard.cancel}
          />
        </View>
      </InputScroll>
      <UnsavedChanges when={isFilled && !submitting} />
    </View>
  );
}
