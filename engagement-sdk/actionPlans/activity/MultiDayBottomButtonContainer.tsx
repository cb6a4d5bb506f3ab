/*
 * Draws the buttons at the foot of an activity that lasts several days. Before the activity is in
 * progress they offer a way back and a way to start; afterwards there is at most one button, which
 * leads to the next step. The activity view model decides which case holds, and the caller
 * supplies what starting means.
 */
import { Button, ButtonType } from '@components';
import { View } from 'react-native';

import { useContent, useNavigateBack, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';

interface MultiDayBottomButtonContainerProps {
  image?: string;
  onPressStartChallenge: () => void;
}

export function MultiDayBottomButtonContainer({ image, onPressStartChallenge }: MultiDayBottomButtonContainerProps) {
  const [viewModel, { extra }] = useViewModel('actionPlanActivity');
  const { bottomButtons } = useContent().actionPlans.multiDay;
  const navigateBack = useNavigateBack();
  const styles = useStyles().actionPlans.multiDay;

  if (extra.inProgress) {
    // While the activity is in progress but too little time has passed, nothing is drawn, not even
    // the container.
    return viewModel.hasEnoughTimeElapsed() ? (
      <View style={[styles.bottomButtonContainer, styles.nextStepContainer]}>
        <Button
          buttonText={bottomButtons.nextStep}
          onPress={() => viewModel.onPressNextStep(image)}
          styleOverrides={styles.bottomButton}
          testID="engagement.actionPlans.finish"
          type={ButtonType.SMALL_PRIMARY_ACTIVE}
        />
      </View>
    ) : null;
  }
  return (
    <View style={styles.bottomButtonContainer}>
      <Button
        buttonText={bottomButtons.trySomethingElse}
        onPress={navigateBack}
        styleOverrides={styles.bottomButton}
        type={ButtonType.SMALL_SECONDARY_ACTIVE}
      />
      <Button
        buttonText={bottomButtons.tryThis}
        onPress={onPressStartChallenge}
        styleOverrides={styles.bottomButton}
        type={ButtonType.SMALL_PRIMARY_ACTIVE}
      />
    </View>
  );
}
