/*
 * Draws the top row of a patient's cards: name, date of birth, a chip for the primary patient and,
 * where the caller asks for them, a checkbox and a zoom button. It keeps no state, and the
 * presence of a handler decides whether its control appears.
 */
import { Button, Checkbox, Chip, Surface, Text } from '@microapps/ui';
import { View } from 'react-native';

import { formatLabel } from '@core/format';

import { useIdCardComponentContext } from '../useIdCardComponentContext';

interface CardHeaderProps {
  /**
   * Matters only together with onCheckboxPress. Undefined is shown as unchecked.
   */
  checked?: boolean;
  dateOfBirth: string;
  fullName: string;
  /**
   * Leave it out where cards can't be chosen, and the checkbox goes with it. Its spoken label
   * holds name and date of birth, which tells patients of the same name apart.
   */
  onCheckboxPress?: () => void;
  /**
   * Leave it out when there is no picture to enlarge.
   */
  onZoomPress?: () => void;
  primaryPatient: boolean;
}

/** Whose cards these are. A phone zooms by a press on the card instead of the button. */
export function CardHeader({
  checked,
  dateOfBirth,
  fullName,
  onCheckboxPress,
  onZoomPress,
  primaryPatient,
}: CardHeaderProps) {
  const { content, isMobile, styles, testId } = useIdCardComponentContext('displayIdCard');
  return (
    <Surface backgroundColor="Schemes/Surface Container Lowest" style={styles.header}>
      {onCheckboxPress && (
        <View style={styles.checkbox}>
          <Checkbox
            accessibilityLabel={formatLabel(content.selectIdCardContent, { dateOfBirth, name: fullName })}
            onPress={onCheckboxPress}
            status={checked ? 'checked' : 'unchecked'}
            testID={testId`checkbox`}
          />
        </View>
      )}
      <View style={styles.text}>
        <Text heading={3} testID={testId`name`} variant="titleMedium">
          {fullName}
        </Text>
        <Text color="Schemes/On Surface Variant" testID={testId`dob`}>
          {dateOfBirth}
        </Text>
      </View>
      {primaryPatient && <Chip label={content.primary} mode="flat" status="success" testID={testId`primary-chip`} />}
      {onZoomPress && !isMobile && (
        <View style={styles.zoom}>
          <Button
            accessibilityLabel={`${content.zoom}: ${fullName}`}
            icon="magnify-plus-outline"
            label={content.zoom}
            onPress={onZoomPress}
            testID={testId`zoom-button`}
            variant="text"
          />
        </View>
      )}
    </Surface>
  );
}
