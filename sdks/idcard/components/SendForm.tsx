import type { ReactNode } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Button, InputScroll, Text } from '@ui';

import { useSendIdCard } from '../hooks/useSendIdCard';
import { useIDCardContext } from '../IDCardContext';
import type { IDCard } from '../services/types';
import { getSelectedUserName } from '../utils/selection';
import { IdCardErrorBanner } from './IdCardErrorBanner';

interface SendFormProps {
  children: ReactNode;
  disabled?: boolean;
  name: 'emailIdCard' | 'faxIdCard' | 'mailIdCard';
  /** Checks the fields, and gives the request only if they are valid. */
  prepare: () => ((card: IDCard) => Promise<unknown>) | undefined;
  tag: string;
}

/** The frame of the three screens that send a card. It returns to the landing once the card has gone. */
export function SendForm({ children, disabled, name, prepare, tag }: SendFormProps) {
  const context = useIDCardContext();
  const { content, navigation, styles } = context;
  const { send, setShowErrorBanner, showErrorBanner, submitting } = useSendIdCard(content[name].successMessage);
  useAnalyticsOnFocus({ tag });

  const onSendPress = async () => {
    const request = prepare();
    // The member may have left while it was being sent.
    if (request && (await send(request)) && navigation.isFocused()) navigation.goBack();
  };

  return (
    <View style={styles.idCard.screen}>
      {showErrorBanner && (
        <IdCardErrorBanner onDismiss={() => setShowErrorBanner(false)} testID={`idCard.${name}.error`} />
      )}
      <InputScroll>
        <Text style={styles.sendIdCard.intro} testID={`idCard.${name}.subHeader`}>
          {formatLabel(content[name].subHeader, { name: getSelectedUserName(context) })}
        </Text>
        {children}
        <View style={styles.sendIdCard.buttons}>
          <Button
            disabled={disabled}
            loading={submitting}
            onPress={() => void onSendPress()}
            testID={`idCard.${name}.sendButton`}
            title={content.sendIdCard.send}
          />
          <Button
            inverted
            onPress={() => navigation.goBack()}
            testID={`idCard.${name}.cancelButton`}
            title={content.sendIdCard.cancel}
          />
        </View>
      </InputScroll>
    </View>
  );
}
