/*
 * Draws one points program from two sources: the words come from programContent, which may be
 * absent, and the amount and status from rewardData, which has to be there. Optional texts that
 * are empty leave no gap, while the amount line is drawn in any case.
 */
import { BodyCopy, Button, ButtonType, DisplayText2, FootNote, H3, HorizontalRule } from '@components';
import { View } from 'react-native';

import { useStyles } from '../../core/hooks';
import { Completed } from '../components/Completed';
import { COMPLETED, type RewardProgram } from '../types';

interface RewardItemProps {
  /**
   * Decides whether there is a button at all; onPress alone brings none.
   */
  buttonText?: string;
  onPress?: () => void;
  program: RewardProgram;
}

/** A program that gives points. */
export function RewardItem({ buttonText, onPress, program }: RewardItemProps) {
  const { rewardItem: styles } = useStyles().earnRewards;
  const { programContent, rewardData } = program;
  // The statusText reaches the screen only when the status is COMPLETED.
  const { alreadyEarned, amount, frequency, pointsText, status, statusText } = rewardData;
  // A program without content still gets its row, as the heading, its testID and the button's
  // label all need a string.
  const title = programContent?.title ?? '';
  return (
    <View style={styles.rootContainer}>
      <H3 accessibilityLabel={title} styleOverrides={{ h3: styles.title }} testID={title}>
        {title}
      </H3>
      {alreadyEarned ? <FootNote>{alreadyEarned}</FootNote> : null}
      {status === COMPLETED && <Completed statusText={statusText} />}
      {programContent?.description ? <BodyCopy>{programContent.description}</BodyCopy> : null}
      <DisplayText2 styleOverrides={{ displayText2: styles.rewardAmount }}>
        {amount}
        <BodyCopy styleOverrides={{ bodyCopy: styles.rewardDescription }}>{` ${pointsText}`}</BodyCopy>
      </DisplayText2>
      {frequency ? <FootNote>{frequency}</FootNote> : null}
      {buttonText ? (
        <Button
          accessibilityLabel={`${buttonText}: ${title}`}
          buttonText={buttonText}
          onPress={onPress}
          styleOverrides={{ stretchGuard: { alignSelf: 'flex-start', flex: 0 } }}
          type={ButtonType.SMALL_PRIMARY_ACTIVE}
        />
      ) : null}
      <HorizontalRule />
    </View>
  );
}
