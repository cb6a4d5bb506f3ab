/*
 * Offers three answers about a running activity: finished, something different, or more time. Each
 * closes the drawer through the view model, and the first two then move on.
 */
import { BodyCopy, BottomDrawer, Button, ButtonType } from '@components';
import { View } from 'react-native';

import { useContent, useNavigateBack } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { sprintf } from '../../utils/sprintf';

/** Asks a member who began the activity some days ago whether they have finished it. */
export function ChallengeStatusDrawer({ image, title }: { image?: string; title: string }) {
  const [viewModel, { extra }] = useViewModel('actionPlanActivity');
  const { challengeStatusDrawer: texts } = useContent().actionPlans;
  const navigateBack = useNavigateBack();
  // Chooses the sentence: 3 days put 3 into body2, while 0 takes a text of its own.
  const { elapsedDays } = viewModel;
  const close = () => viewModel.setChallengeStatusPopup(false);
  // Closes before moving on, so that the drawer does not stay open in the shared state once the
  // member has left the screen.
  const closing = (next: () => void) => () => {
    close();
    next();
  };

  // More time needs nothing beyond closing, hence its empty function. The labels serve as keys and
  // have to differ.
  return (
    <BottomDrawer onClosePressed={close} showing={extra.showChallengeStatusPopup} showTavrin title={texts.title}>
      <View style={{ gap: 12, padding: 20 }}>
        <BodyCopy>
          {texts.body1}
          {title}
          {elapsedDays > 0 ? sprintf(texts.body2, elapsedDays) : texts.zeroDays}
        </BodyCopy>
        {(
          [
            [texts.yesButton, () => viewModel.onPressNextStep(image)],
            [texts.differentButton, navigateBack],
            [texts.moreTimeButton, () => {}],
          ] as const
        ).map(([text, next], index) => (
          <Button
            buttonText={text}
            key={text}
            onPress={closing(next)}
            styleOverrides={{ stretchGuard: { alignSelf: 'stretch', flex: 0 } }}
            type={index === 0 ? ButtonType.LARGE_PRIMARY_ACTIVE : ButtonType.LARGE_SECONDARY_ACTIVE}
          />
        ))}
      </View>
    </BottomDrawer>
  );
}
