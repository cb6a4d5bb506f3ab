import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useAsyncResource } from '@core/sdk';

import { cardLookOf } from '../../components/questionnaires/cardLook';
import { type MyHealthDashboardParamList, Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { EligibleMember } from '../../services/questionnaires/wire';
import { getDynamicContent } from '../../utils/getDynamicContent';

export function useQuestionnaireLanding() {
  const { content, getIllustration, navigation, questionnaireService, state, styles, theme } =
    useMyHealthDashboardContext('questionnaireLanding');
  const { params } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.QUESTIONNAIRE_LANDING>>();
  const [readQuestionnaires] = useAsyncResource(questionnaireService.getQuestionnaires);
  const [selectedMember, setSelectedMember] = useState<EligibleMember>();

  const { questionnaires } = readQuestionnaires();
  // A short link names none, and means the first.
  const entry = params?.questionnaireId
    ? questionnaires.find(({ id }) => id === params.questionnaireId)
    : questionnaires[0];
  const questionnaireId = entry?.id ?? params?.questionnaireId;
  if (!questionnaireId) throw new Error('The member has no questionnaires');

  return {
    content,
    getIllustration,
    look: cardLookOf(questionnaireId),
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
