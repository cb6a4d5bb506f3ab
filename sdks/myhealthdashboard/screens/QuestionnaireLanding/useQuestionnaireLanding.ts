/*
 * Holds the state behind the landing page: which questionnaire it is about, who it is for, and
 * where the start button leads. The id comes from the list of questionnaires or from the request,
 * and together with the selected member it makes up the params for the next screen. A consent
 * check at the press decides whether that screen is the notice or the questionnaire itself.
 */
import { useState } from 'react';

import { useAction } from '@core/hooks';
import { useAsyncResource } from '@core/sdk';

import { Screen } from '../../contract';
import { useConsentCheck } from '../../hooks/useConsentCheck';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { EligibleMember } from '../../services/questionnaires/wire';
import { getDynamicContent } from '../../utils/getDynamicContent';

/** A short link names no questionnaire, and means the first. */
export function useQuestionnaireLanding(requestedId?: string) {
  const { content, getIllustration, navigation, questionnaireService, state, styles, theme } =
    useMyHealthDashboardContext('questionnaireLanding');
  const [readQuestionnaires] = useAsyncResource(questionnaireService.getQuestionnaires);
  const [selectedMember, setSelectedMember] = useState<EligibleMember>();
  const needsConsent = useConsentCheck();

  const { questionnaires } = readQuestionnaires();
  const entry = requestedId ? questionnaires.find(({ id }) => id === requestedId) : questionnaires[0];
  // An id that is not on the list is kept: entry is then undefined, and with it isRx, but the
  // questionnaire can still be started.
  const questionnaireId = entry?.id ?? requestedId ?? '';

  // Links and programs lead here past the dashboard's card.
  const start = useAction(async () => {
    // Without a selection memberUid stays undefined while the date of birth falls back on the
    // profile. Both screens get the same params, so the choice is not lost on the way through the
    // notice.
    const params = {
      dateOfBirth: selectedMember?.dateOfBirth ?? state.memberContext.profile?.dateOfBirth,
      isRx: entry?.isRx,
      memberUid: selectedMember?.memberUid,
      questionnaireId,
    };
    const isAsked = await needsConsent(questionnaireId);
    if (isAsked) navigation.navigate(Screen.QUESTIONNAIRE_NOTICE, params);
    else navigation.navigate(Screen.QUESTIONNAIRE_DETAIL, params);
  });

  return {
    content,
    getIllustration,
    isStarting: start.loading,
    memberName: state.memberContext.profile?.firstName ?? '',
    // The promise is dropped on purpose, since the button follows the progress through isStarting.
    onStartPress: () => void start.run(),
    questionnaireId,
    selectedMember,
    setSelectedMember,
    styles,
    theme,
    welcomeHeadline: getDynamicContent(entry, 'welcomeHeadline'),
    welcomeLines: getDynamicContent(entry, 'welcomeParagraph')?.split('|') ?? [],
  };
}
