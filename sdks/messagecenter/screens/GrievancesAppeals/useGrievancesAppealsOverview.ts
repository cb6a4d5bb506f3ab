/*
 * Begins or resumes a request and runs the form of its first step. The request comes from an
 * unsent one in the shared state or starts blank, and is put back there for the later steps to
 * read. Once the form passes, type, title and topic are merged into it and the contact step opens.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { useWatch } from 'react-hook-form';

import { FormStep, LongForm, useHasAnswers, useStepForm } from '@core/forms';
import { MessageCenter } from '@core/models';

import { type MessageCenterParamList, Screen } from '../../contract';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { useGrievanceRequest } from './useGrievanceRequest';
import { overviewValidationSchema, type OverviewValues } from './validation';

const { GrievancesAppealsType: Type, MessageSubjectID: Id } = MessageCenter;

const TOPICS = [Id.ALL_OTHER_GRIEVANCES_APPEALS, Id.DENTAL_GRIEVANCES, Id.PHARMACY];

const overviewStep = new FormStep<OverviewValues>();

export function useGrievancesAppealsOverview() {
  const {
    content: { messageSubjects },
    setState,
    state,
  } = useMessageCenterContextOnly();
  const { navigation, styles, texts, update } = useGrievanceRequest();
  // The route may name the type to start with, and without one the form starts as a grievance.
  const first =
    useRoute<RouteProp<MessageCenterParamList, Screen.GRIEVANCE_APPEAL_OVERVIEW>>().params?.requestType ??
    Type.GRIEVANCE;
  // The initializer runs on the first render only, so the choice between resuming and starting
  // blank holds for the life of the screen.
  const [begun] = useState(() => state.unsentGrievance ?? { grievance: new LongForm(), grievancesAppealsRequest: {} });
  // Hands the request to the other steps and clears unsentGrievance in the same update. If that
  // stayed, the next visit would resume this request again.
  useLayoutEffect(() => setState({ ...begun, unsentGrievance: undefined }), [begun, setState]);
  // Taken from begun and not from the state, which holds this grievance only after the layout
  // effect has run.
  const { grievance } = begun;
  const hasAnswers = useHasAnswers(grievance);

  const { control, handleSubmit, setValue } = useStepForm(overviewStep, grievance, {
    defaultValues: { requestType: first, title: '', topicId: '' },
    mode: 'all',
    resolver: zodResolver(overviewValidationSchema(texts)),
  });
  const requestType = useWatch({ control, name: 'requestType' });

  const proceed = handleSubmit(({ topicId, ...answers }) => {
    // The topic select is hidden for the pharmacy type, but an earlier pick stays in the form. A
    // member who chose dental and then switched to pharmacy still gets the pharmacy topic.
    const id = answers.requestType === Type.PHARMACY ? Id.PHARMACY : topicId;
    update({ ...answers, topic: { id, name: messageSubjects[id] ?? '' } });
    navigation.navigate(Screen.GRIEVANCE_APPEAL_CONTACT_INFO);
  });

  return {
    control,
    hasAnswers,
    onContinuePress: () => void proceed(),
    // The radio group is not bound to the control, and setValue marks nothing as changed unless
    // told to.
    onTypeChange: (type: MessageCenter.GrievancesAppealsType) => setValue('requestType', type, { shouldDirty: true }),
    requestType,
    styles,
    texts,
    topics: TOPICS.map((value) => ({ label: messageSubjects[value] ?? '', value })),
  };
}
