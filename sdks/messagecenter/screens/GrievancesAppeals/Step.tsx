import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl } from '@core/models';
import { Button, type ButtonProps, InputScroll, Link, Popup, Text } from '@ui';

import { Screen } from '../../contract';
import { useMessageCenterContextOnly, useScopedMessageCenterContext } from '../../MessageCenterContext';
import { MESSAGE_CENTER_TAGS } from '../../tags';

const STEPS = 4;

interface StepProps {
  children: ReactNode;
  header: string;
  next: ButtonProps;
  step: number;
}

/** The frame of each screen of a grievance or appeal: its heading, the way on and the way out. */
export function Step({ children, header, next, step }: StepProps) {
  const { content, navigation, styles } = useScopedMessageCenterContext('grievancesAppeals');
  const [isConfirmingCancel, setIsConfirmingCancel] = useState(false);
  useAnalyticsOnFocus({ tag: `${MESSAGE_CENTER_TAGS.STATES.GRIEVANCES_APPEALS} | step ${step}` });

  const { message, primaryButton, secondaryButton, title } = content.cancelModal;
  const stay = () => setIsConfirmingCancel(false);
  function leave() {
    stay();
    navigation.popTo(Screen.SUMMARY);
  }

  return (
    <InputScroll>
      <Text caption style={styles.step}>
        {formatLabel(content.step, { step, steps: STEPS })}
      </Text>
      <Text h2 role="heading" style={styles.header}>
        {header}
      </Text>
      {children}
      <Button title={content.continue} {...next} />
      <Button
        inverted
        onPress={() => setIsConfirmingCancel(true)}
        testID="messageCenter.moreDetails.cancelButton"
        title={content.cancel}
      />
      <Popup
        buttons={[
          { onPress: stay, style: 'cancel', text: secondaryButton },
          { onPress: leave, text: primaryButton },
        ]}
        message={message}
        onRequestClose={stay}
        title={title}
        visible={isConfirmingCancel}
      />
    </InputScroll>
  );
}

export function Disclaimer() {
  const { content, navigationHandler, styles } = useMessageCenterContextOnly();
  return (
    <View style={styles.grievancesAppeals.disclaimer}>
      <Text bodySmall style={styles.page.secondary}>
        {content.grievancesAppeals.disclaimer}
      </Text>
      <Link
        label={content.common.contactUs}
        onPress={() => navigationHandler.linkTo({ action: AppUrl.CONTACT_US, backToPrevious: true })}
      />
    </View>
  );
}
