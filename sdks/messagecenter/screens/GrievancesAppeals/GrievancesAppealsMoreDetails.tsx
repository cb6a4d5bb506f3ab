import { formatLabel } from '@core/format';
import { Text } from '@ui';

import { MessageTextInput } from '../../components/Input/MessageTextInput';
import { Screen } from '../../contract';
import { Step } from './Step';
import { useGrievanceRequest } from './useGrievanceRequest';

export function GrievancesAppealsMoreDetails() {
  const { navigation, request, styles, texts, typeName, update } = useGrievanceRequest();
  const { details = '' } = request;
  const { header, messageTitle, note } = texts.moreDetails;
  const next = {
    disabled: details.trim() === '',
    onPress: () => navigation.navigate(Screen.GRIEVANCE_APPEAL_PREVIEW),
    testID: 'messageCenter.moreDetails.previewButton',
  };

  return (
    <Step header={header} next={next} step={3}>
      <MessageTextInput
        label={formatLabel(messageTitle, { requestType: typeName })}
        message={details}
        onMessageTextChange={(text) => update({ details: text })}
      />
      <Text caption style={[styles.page.secondary, styles.page.section]}>
        {note}
      </Text>
    </Step>
  );
}
