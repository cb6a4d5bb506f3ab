/*
 * Asks which type of insurance the member has, as the first level of the insurance modal. The
 * choice is not kept here: it goes up through `onInsuranceTypeSelect` and comes back as
 * `insuranceType`.
 */
import { View } from 'react-native';

import type { Profile } from '@core/models';
import { Button, Radio, Text, useLevelTwoModalContext } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS } from '../../tags';

interface AdditionalInsuranceTypeProps {
  insuranceType?: Profile.AdditionInsuranceType;
  onCancelPress: () => void;
  onInsuranceTypeSelect: (type: Profile.AdditionInsuranceType) => void;
}

export function AdditionalInsuranceType({
  insuranceType,
  onCancelPress,
  onInsuranceTypeSelect,
}: AdditionalInsuranceTypeProps) {
  const { content, metrics, styles } = useClaimsContext('additionalInsuranceType');
  const { changeLevel } = useLevelTwoModalContext();

  // Levels count from zero, so 1 is the form. The button stays disabled until a type is chosen,
  // because the form looks up its fields by type and has none to draw without one.
  function onNextPress() {
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS.ADDITIONAL_INSURANCE_COVERAGE_SLIDER_NEXT_BUTTON);
    changeLevel(1);
  }

  // The visible label is a view with two texts, so the accessibility label joins both into one
  // string.
  const items = content.insuranceTypes.map(({ label, question, value }) => ({
    accessibilityLabel: `${label} ${question}`,
    label: (
      <View style={styles.labelContainer}>
        <Text h5>{label}</Text>
        <Text bodySmall>{question}</Text>
      </View>
    ),
    value,
  }));

  return (
    <>
      <Text>{content.questionsTitle}</Text>
      <View style={styles.radioContainer}>
        <Radio
          accessibilityLabel={content.questionsTitle}
          items={items}
          onValueChange={onInsuranceTypeSelect}
          value={insuranceType}
        />
      </View>
      <Button disabled={!insuranceType} onPress={onNextPress} title={content.next} />
      <Button inverted onPress={onCancelPress} title={content.cancel} />
    </>
  );
}
