import { type ReactNode, useState } from 'react';
import { Keyboard } from 'react-native';

import { formatLabel } from '@core/format';
import { useHasAnswers } from '@core/forms';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Button, type ButtonProps, InputScroll, Text } from '@ui';

import { Screen } from '../../contract';
import { useMessageCenterContext } from '../../MessageCenterContext';
import { MESSAGE_CENTER_TAGS } from '../../tags';
import { GrievanceAppealConfirmCancel } from './GrievanceAppealConfirmCancel';

const STEPS = 4;

interface StepProps {
  children: ReactNode;
  header: string;
  next: ButtonProps;
  step: number;
}

/** The frame of each screen of a grievance or appeal: its heading, the way on and the way out. */
export function Step({ children, header, next, step }: StepProps) {
  const { content, navigation, state, styles } = useMessageCenterContext('grievancesAppeals');
  const hasAnswers = useHasAnswers(state.grievance);
  const [isConfirmingCancel, setIsConfirmingCancel] = useState(false);
  useAnalyticsOnFocus({ tag: `${MESSAGE_CENTER_TAGS.STATES.GRIEVANCES_APPEALS} | step ${step}` });

  // A field hides its error as long as the cursor is in it.
  function onNextPress(): void {
    Keyboard.dismiss();
    next.onPress?.();
  }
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
      <Button title={content.continue} {...next} onPress={onNextPress} />
      <Button
        inverted
        // A request that is on its way is not lost.
        onPress={() => (hasAnswers ? setIsConfirmingCancel(true) : leave())}
        testID="messageCenter.moreDetails.cancelButton"
        title={content.cancel}
      />
      <GrievanceAppealConfirmCancel isVisible={isConfirmingCancel} onCancelPress={stay} onConfirmPress={leave} />
    </InputScroll>
  );
}
