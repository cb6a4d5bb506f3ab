import { View } from 'react-native';

import { QuestionnaireItem } from '@ui/form';

import { ReadOnlyField } from '../BookingReview/ReadOnlyField';
import { useFhirQuestionnaireRenderer } from './useFhirQuestionnaireRenderer';

/** What the provider asks before a visit. Of a visit that is moved only its reason shows, which stays. */
export function FHIRQuestionnaireRenderer() {
  const { bookingResponse, content, control, isRescheduled, language, styles, testId } = useFhirQuestionnaireRenderer();

  if (isRescheduled) {
    const reason = bookingResponse?.visitReasons[0]?.display;
    return reason ? (
      <View aria-disabled style={styles.rescheduledContainer}>
        <ReadOnlyField label={content.visitReasonLabel} value={reason} />
      </View>
    ) : null;
  }
  return bookingResponse?.items?.map((item) => (
    <QuestionnaireItem
      key={item.linkId}
      content={content}
      control={control}
      item={item}
      language={language}
      styles={styles}
      testId={testId}
    />
  ));
}
