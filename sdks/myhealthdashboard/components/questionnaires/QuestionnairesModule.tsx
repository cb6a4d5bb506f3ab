/*
 * Lists questionnaires on the dashboard under one header, a card for each. The caller's ids decide
 * which ones appear and in what order, and the service supplies their details. With the care
 * manager's flag on, a single card built from local content takes the place of the list.
 */
import { View } from 'react-native';

import { useRefocusEffect } from '@core/hooks';
import { Engagement } from '@core/models';
import { resourceCache, useAsyncResource } from '@core/sdk';
import { isDefined } from '@core/utils';
import { Text } from '@ui';

import { MyHealthDashboardFeatures } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { QuestionnaireSummary } from '../../services/questionnaires/types';
import { QuestionnaireCard } from './QuestionnaireCard';

const { HAS_VIRGINIA_STATE_FULLY_INTEGRATED_DUAL_ENROLLED_MEDICARE_MEMBER: HAS_CARE_MANAGER } =
  MyHealthDashboardFeatures;

function useQuestionnairesModule(questionnaireIds: readonly string[]) {
  const { content, features, questionnaireService, styles } = useMyHealthDashboardContext('questionnairesModule');
  const { getQuestionnaires } = questionnaireService;
  const [readQuestionnaires] = useAsyncResource(getQuestionnaires);
  // Dropping the cached answer when the screen regains focus keeps a status from before a
  // questionnaire was taken from staying on the card.
  useRefocusEffect(() => resourceCache(getQuestionnaires).clear());

  // A care manager asks these members on the phone.
  const careManagerHRA: QuestionnaireSummary = {
    completionStatus: Engagement.QuestionnaireCompletionStatus.UNKNOWN,
    id: Engagement.QuestionnaireID.HEALTH_RISK_ASSESSMENT,
    isRx: false,
    keyTypeValue: content.careManagerHRA,
    name: '',
  };
  // The flag wins over the ids, which are then ignored. Otherwise the ids are walked, not the
  // answer, to keep their order: B, A, X against an answer of A, B, C gives B, A. An id without a
  // match is dropped.
  const questionnaires = features.isEnabled(HAS_CARE_MANAGER)
    ? [careManagerHRA]
    : questionnaireIds
        .map((id) => readQuestionnaires().questionnaires.find((each) => each.id === id))
        .filter(isDefined);
  return { content, questionnaires, styles };
}

/** The member's questionnaires among `questionnaireIds`, in that order. */
export function QuestionnairesModule({ questionnaireIds }: { questionnaireIds: readonly string[] }) {
  const { content, questionnaires, styles } = useQuestionnairesModule(questionnaireIds);
  // Without a card the header goes too. The ids should be distinct, since they become the keys of
  // the cards.
  if (questionnaires.length === 0) return null;
  return (
    <View style={styles.container}>
      <Text h3 role="heading" style={styles.header}>
        {content.header}
      </Text>
      {questionnaires.map((questionnaire) => (
        <QuestionnaireCard key={questionnaire.id} questionnaire={questionnaire} />
      ))}
    </View>
  );
}
