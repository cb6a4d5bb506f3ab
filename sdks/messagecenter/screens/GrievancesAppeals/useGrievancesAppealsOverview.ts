import { zodResolver } from '@hookform/resolvers/zod';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { MessageCenter } from '@core/models';

import { type MessageCenterParamList, Screen } from '../../contract';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { useGrievanceRequest } from './useGrievanceRequest';
import { overviewValidationSchema } from './validation';

const { GrievancesAppealsType: Type, MessageSubjectID: Id } = MessageCenter;

const TOPICS = [Id.ALL_OTHER_GRIEVANCES_APPEALS, Id.DENTAL_GRIEVANCES, Id.PHARMACY];

export function useGrievancesAppealsOverview() {
  const {
    content: { messageSubjects },
    setState,
  } = useMessageCenterContextOnly();
  const { navigation, request, styles, texts, update } = useGrievanceRequest();
  const first =
    useRoute<RouteProp<MessageCenterParamList, Screen.GRIEVANCE_APPEAL_OVERVIEW>>().params?.requestType ??
    Type.GRIEVANCE;
  const { control, formState, handleSubmit, setValue } = useForm({
    defaultValues: { requestType: first, title: '', topicId: first === Type.PHARMACY ? Id.PHARMACY : '' },
    mode: 'all',
    resolver: zodResolver(overviewValidationSchema(texts)),
  });
  const requestType = useWatch({ control, name: 'requestType' });

  // This screen lies under all the others, so however the flow ends, the answers go with it.
  useEffect(() => () => setState({ grievancesAppealsRequest: {} }), [setState]);

  function onTypeChange(type: MessageCenter.GrievancesAppealsType) {
    setValue('requestType', type);
    if (type === Type.PHARMACY) setValue('topicId', Id.PHARMACY, { shouldValidate: true });
  }

  const proceed = handleSubmit(({ topicId, ...answers }) => {
    update({ ...answers, topic: { id: topicId, name: messageSubjects[topicId] ?? '' } });
    navigation.navigate(Screen.GRIEVANCE_APPEAL_CONTACT_INFO);
  });

  return {
    control,
    hasAnswers: formState.isDirty || Object.keys(request).length > 0,
    onContinuePress: () => void proceed(),
    onTypeChange,
    requestType,
    styles,
    texts,
    topics: TOPICS.map((value) => ({ label: messageSubjects[value] ?? '', value })),
  };
}
