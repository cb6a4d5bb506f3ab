import { useEffect, useEffectEvent, useState } from 'react';

import { showErrorModal } from '@core/events';
import { useAction } from '@core/hooks';
import { Icon } from '@core/models';

import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';

const MAX_INPUT_LENGTH = 2000;
/** Kept between the focused field and the keyboard. */
const EXTRA_OFFSET = 250;

const noAnswers = { answer1: true, answer2: '', answer3: '' };
type Feedback = typeof noAnswers;

export function useFreeTextSearchFeedback() {
  const { content, navigation, providerFinderService, styles, theme } =
    useProviderFinderContext('freeTextSearchFeedback');
  const [feedback, setFeedback] = useState(noAnswers);
  const { setLeftIcon, setRightIcon } = theme.headers.useSetHeaderIcons();

  const sending = useAction(
    async ({ answer1, answer2, answer3 }: Feedback) => {
      await providerFinderService.submitSearchResultFeedback({
        betaVersionFeedback: answer2,
        primaryTaskFeedback: answer1,
        suggestionFeedback: answer3,
      });
      // The results keep their search.
      navigation.popTo(Screen.SEARCH_RESULTS, { showBannerAlert: true }, { merge: true });
    },
    () => showErrorModal(),
  );
  const onSendPress = () => void sending.run(feedback);

  const drawHeaderIcons = useEffectEvent(() => {
    setLeftIcon(Icon.CLOSE_LEFT_RAIL, { accessibilityLabel: content.cancel });
    setRightIcon(Icon.SEND, { accessibilityLabel: content.send, disabled: sending.loading, onPress: onSendPress });
  });
  useEffect(() => drawHeaderIcons(), [content, feedback, sending.loading]);

  return {
    content,
    extraOffset: EXTRA_OFFSET,
    feedback,
    isUnsent: Boolean(feedback.answer2 || feedback.answer3) && !sending.loading,
    maxInputLength: MAX_INPUT_LENGTH,
    onSendPress,
    radioItems: [
      { label: content.yes, value: true },
      { label: content.no, value: false },
    ],
    styles,
    updateFeedback: <K extends keyof Feedback>(answerName: K, value: Feedback[K]) =>
      setFeedback((answers) => ({ ...answers, [answerName]: value })),
  };
}
