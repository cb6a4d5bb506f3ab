import { zodResolver } from '@hookform/resolvers/zod';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { MessageCenter } from '@core/models';
import { Radio, Text } from '@ui';

import { FormSelect, FormText } from '../../components/Input/FormFields';
import { type MessageCenterParamList, Screen } from '../../contract';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { Disclaimer, Step } from './Step';
import { useGrievanceRequest } from './useGrievanceRequest';
import { overviewValidationSchema } from './validation';

const { GrievancesAppealsType: Type, MessageSubjectID: Id } = MessageCenter;

const TYPES = [Type.GRIEVANCE, Type.APPEAL, Type.PHARMACY];
const TOPICS = [Id.ALL_OTHER_GRIEVANCES_APPEALS, Id.DENTAL_GRIEVANCES, Id.PHARMACY];

export function GrievancesAppealsOverview() {
  const {
    content: { messageSubjects },
    setState,
  } = useMessageCenterContextOnly();
  const { navigation, styles, texts, update } = useGrievanceRequest();
  const first =
    useRoute<RouteProp<MessageCenterParamList, Screen.GRIEVANCE_APPEAL_OVERVIEW>>().params?.requestType ??
    Type.GRIEVANCE;
  const { control, handleSubmit, setValue } = useForm({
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

  const types = TYPES.map((value) => {
    const { description, name } = texts.types[value];
    const label = (
      <View>
        <Text h5>{name}</Text>
        <Text bodySmall style={styles.page.secondary}>
          {description}
        </Text>
      </View>
    );
    return { accessibilityLabel: `${name}, ${description}`, label, value };
  });

  const { overview } = texts;
  return (
    <Step header={overview.header} next={{ onPress: () => void proceed() }} step={1}>
      <View style={styles.page.section}>
        <Radio accessibilityLabel={overview.header} items={types} onValueChange={onTypeChange} value={requestType} />
      </View>
      {requestType !== Type.PHARMACY && (
        <FormSelect
          control={control}
          items={TOPICS.map((value) => ({ label: messageSubjects[value] ?? '', value }))}
          label={overview.topic}
          name="topicId"
          placeholder={overview.topicPlaceholder}
          required
          testID="messagecenter.grievances.overview.topic"
        />
      )}
      <FormText control={control} label={overview.title} name="title" required />
      <Disclaimer />
    </Step>
  );
}
