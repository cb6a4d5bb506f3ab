import { useState } from 'react';

import { useAsyncResource } from '@core/sdk';

import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { EligibleMember } from '../../services/questionnaires/wire';
import { getDynamicContent } from '../../utils/getDynamicContent';

/** A short link names no questionnaire, and means the first. */
export function useQuestionnaireLanding(requestedId?: string) {
  const { content, getIllustration, navigation, questionnaireService, state, styles, theme } =
    useMyHealthDashboardContext('questionnaireLanding');
  const [readQuestionnaires] = useAsyncResource(questionnaireService.getQuestionnaires);
  const [selectedMember, setSelectedMember] = useState<EligibleMember>();

  const { questionnaires } = readQuestionnaires();
  const entry = requestedId ? questionnaires.find(({ id }) => id === requestedId) : questionnaires[0];
  const questionnaireId = entry?.id ?? requestedId ?? '';

  return {
    content,
    getIllustration,
    memberName: state.memberContext.profile?.firstName ?? '',
    onStartPress: () =>
      navigation.navigate(Screen.QUESTIONNAIRE_DETAIL, {
        dateOfBirth: selectedMember?.dateOfBirth ?? state.memberContext.profile?.dateOfBirth,
        isRx: entry?.isRx,
        memberUid: selectedMember?.memberUid,
        questionnaireId,
      }),
    questionnaireId,
    selectedMember,
    setSelectedMember,
    styles,
    theme,
    welcomeHeadline: getDynamicContent(entry, 'welcomeHeadline'),
    welcomeLines: getDynamicContent(entry, 'welcomeParagraph')?.split('|') ?? [],
  };
}
