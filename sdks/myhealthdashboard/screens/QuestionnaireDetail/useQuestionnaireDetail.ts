/*
 * Gathers what the questionnaire screen needs from the route, the member and three loaded
 * resources: the expression engine, the questionnaire with its saved answers, and the list of
 * questionnaires. The reads further down return data that is used without a check, so drawing goes
 * no further until it is there. `forgetAnswers` is returned from the effect as its cleanup, so it
 * runs when the screen goes away and not when it opens.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';

import { fhirPath } from '@core/fhir';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Engagement, getMbrUid } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { questionnairesConfig } from '../../constants';
import type { MyHealthDashboardParamList, Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { MY_HEALTH_DASHBOARD_TAGS } from '../../tags';
import { getDynamicContent } from '../../utils/getDynamicContent';
import { getSavedAnswers, isAnswered } from '../../utils/questionnaireAnswers';

const { INPROGRESS, OPEN } = Engagement.QuestionnaireCompletionStatus;

export function useQuestionnaireDetail() {
  const { questionnaireService, state } = useMyHealthDashboardContext('questionnaireDetail');
  const { params } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.QUESTIONNAIRE_DETAIL>>();
  const { isRx, questionnaireId } = params;
  const ownUid = getMbrUid(state.memberContext);
  // Without a member in the route it is the member's own questionnaire.
  const memberUid = params.memberUid ?? ownUid;
  // Left undefined for another member, who would otherwise be sent with the wrong birthday. The
  // one in the route goes first.
  const ownBirthday = memberUid === ownUid ? state.memberContext.profile?.dateOfBirth : undefined;
  const dateOfBirth = params.dateOfBirth ?? ownBirthday;

  const [readEngine] = useAsyncResource(fhirPath.load);
  const [readQuestionnaire] = useAsyncResource(questionnaireService.getQuestionnaire, {
    dateOfBirth,
    isRx,
    memberUid,
    questionnaireId,
  });
  const [readQuestionnaires] = useAsyncResource(questionnaireService.getQuestionnaires);
  // The drafts are newer than what is held.
  useEffect(() => questionnaireService.forgetAnswers, [questionnaireService]);
  useAnalyticsOnFocus({
    data: { 'a.questionnaire': Engagement.questionnaireName[questionnaireId], 'a.questionnaireScreen': 1 },
    tag: MY_HEALTH_DASHBOARD_TAGS.STATES.QUESTIONNAIRE_DETAIL,
  });

  // The value isn't needed here. The call makes sure that the engine is loaded before anything
  // below is drawn.
  readEngine();
  const loaded = readQuestionnaire();
  const entry = readQuestionnaires().questionnaires.find(({ id }) => id === questionnaireId);
  const exclusiveOption = getDynamicContent(entry, 'validateAnswerOption');
  const header = getDynamicContent(entry, 'header');
  // The form and the context rebuild their items when this object changes, so it keeps its
  // identity until its content does.
  const questionnaire = useMemo(() => ({ ...loaded, exclusiveOption, header }), [exclusiveOption, header, loaded]);

  // The list tells only how far the member is, and not the rest of the family.
  const hasAnswers = Object.values(getSavedAnswers(loaded)).some(isAnswered);
  // For another member it goes by the saved answers: one real answer means in progress, none gives
  // false.
  const status = memberUid === ownUid ? entry?.completionStatus : hasAnswers && INPROGRESS;
  // A questionnaire without a configured number gets 1, which means no paging: `page` stays
  // undefined and the renderer chooses the accordion. With 5 items per page, a missing page in the
  // route becomes 1, and "3" becomes the number 3.
  const itemsPerPage = questionnairesConfig[loaded.id]?.numberOfQuestionsPerScreen ?? 1;
  // `||` and not `??`, because the status may be false as well as undefined, and both mean open.
  return {
    completionStatus: status || OPEN,
    itemsPerPage,
    memberUid,
    page: itemsPerPage > 1 ? Number(params.page ?? 1) : undefined,
    questionnaire,
  };
}
