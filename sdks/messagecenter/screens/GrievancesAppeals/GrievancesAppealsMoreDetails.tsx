/*
 * Draws the third step, where the member describes the matter in free text. The text lives in the
 * shared request and not in a form, so no schema checks it here.
 */
import { Text } from '@ui';

import { MessageTextInput } from '../../components/Input/MessageTextInput';
import { Step } from './Step';
import { useGrievancesAppealsMoreDetails } from './useGrievancesAppealsMoreDetails';

export function GrievancesAppealsMoreDetails() {
  const { details, labels, onMessageChange, onPreviewPress, styles } = useGrievancesAppealsMoreDetails();
  // Text of only spaces or line breaks trims to nothing and keeps the button disabled. The trim
  // serves this test alone, and the details are stored as typed.
  const next = {
    disabled: details.trim() === '',
    onPress: onPreviewPress,
    testID: 'messageCenter.moreDetails.previewButton',
  };

  return (
    <Step header={labels.header} next={next} step={3}>
      <MessageTextInput label={labels.messageTitle} message={details} onMessageTextChange={onMessageChange} />
      <Text caption style={[styles.page.secondary, styles.page.section]}>
        {labels.note}
      </Text>
    </Step>
  );
}
