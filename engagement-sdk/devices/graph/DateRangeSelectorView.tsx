/*
 * Draws one row: a caret back, an optional spinner and alert icon, the date range as text, and a
 * caret forward. It keeps no state of its own; dates, flags and handlers come in as props, and a
 * press goes straight to the handler given for it. A new range therefore shows up only when the
 * parent passes one.
 */
import { BodyCopy, Icon, IconNames, merge } from '@components';
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';

import { MIN_TOUCH_TARGET, type Overrides, Touchable } from '@ui';

import { useContent, useLocale, useStyles } from '../../core/hooks';
import type { SdkStyles } from '../../styles';
import type { LocalDate } from '../data/localDates';
import { formatDateRange } from './formatDateRange';

interface DateRangeSelectorViewProps {
  darkMode?: boolean;
  enableBack?: boolean;
  enableForward?: boolean;
  endDate?: LocalDate;
  onBackClicked?: () => void;
  onForwardClicked?: () => void;
  onLabelClicked?: () => void;
  showAlert?: boolean;
  showCarets?: boolean;
  showLabel?: boolean;
  showLoading?: boolean;
  startDate?: LocalDate;
  style?: StyleProp<ViewStyle>;
  styleOverrides?: Overrides<SdkStyles['dateRangeSelector']['light']>;
}

const caretArea: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: MIN_TOUCH_TARGET,
  minWidth: MIN_TOUCH_TARGET,
};

/** The dates that a chart shows, with the way to earlier and later ones. */
export function DateRangeSelectorView(props: DateRangeSelectorViewProps) {
  // Both carets count as enabled unless told otherwise, so a caller with a last or first period
  // has to pass false itself.
  const { darkMode = false, enableBack = true, enableForward = true, showCarets = true, showLabel = true } = props;
  const { dateRangeSelector } = useStyles();
  // The overrides are typed after the light styles, yet they are laid over whichever theme is
  // chosen.
  const styles = merge(darkMode ? dateRangeSelector.dark : dateRangeSelector.light, props.styleOverrides);
  const { deviceIntegration: labels } = useContent();
  const locale = useLocale();

  // With showCarets off this returns false, which React draws as nothing. A disabled caret is
  // still drawn and keeps its touch area, so the label does not shift when the last period is
  // reached.
  const caret = (name: IconNames, label: string, isEnabled: boolean, onPress?: () => void) =>
    showCarets && (
      <Touchable accessibilityLabel={label} disabled={!isEnabled} onPress={onPress} style={caretArea}>
        <Icon name={name} style={isEnabled ? styles.enabledCaret : styles.disabledCaret} />
      </Touchable>
    );

  // Without onLabelClicked the label still shows the dates but takes no presses.
  return (
    <View style={[styles.container, props.style]}>
      {caret(IconNames.ANGLE_LEFT, labels.previousDate, enableBack, props.onBackClicked)}
      {props.showLoading && <ActivityIndicator accessibilityLabel={labels.loading} color={styles.dateLabel.color} />}
      {props.showAlert && <Icon name={IconNames.HIGH_PRIORITY} size={20} style={{ color: styles.dateLabel.color }} />}
      {showLabel && (
        <Touchable
          disabled={!props.onLabelClicked}
          onPress={props.onLabelClicked}
          style={{ flexShrink: 1, justifyContent: 'center', minHeight: MIN_TOUCH_TARGET }}
        >
          <BodyCopy aria-live="polite" style={[styles.dateLabel, { minWidth: 0 }]}>
            {formatDateRange(locale, labels, props.startDate, props.endDate)}
          </BodyCopy>
        </Touchable>
      )}
      {caret(IconNames.ANGLE_RIGHT, labels.nextDate, enableForward, props.onForwardClicked)}
    </View>
  );
}
