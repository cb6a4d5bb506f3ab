import { BodyLink, DateField, FieldError, H5, IconNames, RadioButton, SelectList, TextField } from '@components';
import { DateTime } from 'luxon';
import { type Ref, useEffect, useEffectEvent, useRef } from 'react';
import { View, type HostInstance } from 'react-native';

import { digitsOf } from '@core/format';
import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { type InputHandle, useAccessibility } from '@ui';

import { useContent, useEngagementSdk, useStyles } from '../core/hooks';
import { useViewModel } from '../core/useViewModel';
import type { SelfReportedActivity, SelfReportingCmsContent } from '../documents/types/plans';
import { ActivityId } from './activityIds';
import { type Amount, blankEntry, getAmount, type ReportEntry } from './entries';

interface ReportFieldsProps {
  activity: SelfReportedActivity;
  content: SelfReportingCmsContent;
  entry: ReportEntry;
  isOnly: boolean;
  ref?: Ref<HostInstance>;
}

const testId = (part: string) => `engagement.activityTracking.${part}`;

/** The texts of each amount, and its name in tests. */
const amounts: Record<Amount, (activity: SelfReportedActivity) => (string | undefined)[]> = {
  activityCalories: (texts) => ['calories', texts.smartRewardsActivityCalories, texts.errorCaloriesLabel],
  activityHours: (texts) => ['hours', texts.activityHours, texts.errorHoursLabel, texts.validationErrorLabel],
  activityMinutes: ({ activitySelector, validationErrorLabel }) => [
    'minutes',
    activitySelector?.selectorValue,
    activitySelector?.selectorErrorLabel,
    validationErrorLabel,
  ],
  activitySteps: (texts) => ['steps', texts.stepsTitle, texts.errorStepsLabel, texts.stepsLimitErrorLabel],
};

/** The earliest day that can be reported, as "YYYY-MM-DD". */
function getMinDate(days?: number): string {
  const today = DateTime.now();
  return (days === undefined ? today.startOf('year') : today.minus({ days })).toFormat('yyyy-MM-dd');
}

/** One reported day. */
export function ReportFields({ activity, content, entry, isOnly, ref }: ReportFieldsProps) {
  const [viewModel, { doValidation, refusals }] = useViewModel('selfReported');
  const { selfReported: texts } = useContent();
  const { selfReported: styles } = useStyles();
  const { contractEffectiveDate } = useEngagementSdk().config.contextLink;
  const change = (changes: Partial<ReportEntry>) => viewModel.change(entry.id, changes);

  const amount = getAmount(activity.activityId, entry);
  const [name = '', title, errorLabel, limitLabel] = amounts[amount](activity);
  const isOverLimit = viewModel.isOverLimit(entry);
  const { activitySelector } = activity;
  const empty = { label: texts.selectOption, value: '' };
  const habits = [empty, ...(activitySelector?.selectorOptions ?? [])];
  const earliest = getMinDate(activity.activityDateRange);
  const contractDate = contractEffectiveDate?.slice(0, 10) ?? '';

  const dateField = useRef<InputHandle>(null);
  const habitField = useRef<HostInstance>(null);
  const amountField = useRef<InputHandle>(null);
  const { setAccessibilityFocus } = useAccessibility();
  const focusWrongField = useEffectEvent(() => {
    if (entry.activityDate === '') setAccessibilityFocus(dateField);
    else if (amount === 'activityMinutes' && entry.activityHabit === '') setAccessibilityFocus(habitField);
    else if (isOverLimit || Number(entry[amount]) === 0) setAccessibilityFocus(amountField);
  });
  useEffect(() => {
    if (refusals > 0) focusWrongField();
  }, [refusals]);

  return (
    <FocusTarget ref={ref} style={styles.entry}>
      {activity.activityId === ActivityId.STEPS && (
        <>
          <H5>{activity.headerDescription}</H5>
          <View style={styles.kinds}>
            {(['Activity', 'Steps'] as const).map((kind) => (
              <RadioButton
                accessibilityLabel={texts.kinds[kind]}
                key={kind}
                label={texts.kinds[kind]}
                onPress={() => change({ ...blankEntry, selectedActivity: kind })}
                selected={entry.selectedActivity === kind}
                showHorizontally
              />
            ))}
          </View>
        </>
      )}
      <DateField
        accessibleRef={dateField}
        datePickerButton={content.selectDate}
        datePickerHeader={activity.activityDate}
        datePickerTitle={`${content.select} ${activity.activityDate}`}
        errorLabel={activity.errorDateLabel}
        isValidationRequired={doValidation}
        maxDate={DateTime.now().toFormat('yyyy-MM-dd')}
        minDate={contractDate > earliest ? contractDate : earliest}
        onSelectDate={(activityDate) => change({ activityDate })}
        placeholder={content.datePlaceHolder}
        styleOverrides={styles.field}
        testID={testId('calendarIcon')}
        title={activity.smartRewardsActivityDate}
        value={entry.activityDate}
      />
      {amount === 'activityMinutes' && activitySelector && (
        <View testID={testId('activityDropdown')}>
          <SelectList
            accessibleRef={habitField}
            fieldLabel={activitySelector.activityHeader}
            items={habits}
            onSelectItem={(item) => change({ activityHabit: String(item?.value ?? '') })}
            selectedItem={habits.find(({ value }) => value === entry.activityHabit)}
          />
          {doValidation && entry.activityHabit === '' && <FieldError text={texts.chooseActivity} />}
        </View>
      )}
      <TextField
        accessibleRef={amountField}
        contextMenuHidden
        errorLabel={isOverLimit ? limitLabel : errorLabel}
        inputType="number-pad"
        isValidationRequired={doValidation}
        onChangeText={(text) => change({ [amount]: digitsOf(text).slice(0, 6) })}
        placeholder={title}
        styleOverrides={styles.field}
        testID={testId(name)}
        title={title}
        validationError={isOverLimit || (doValidation && Number(entry[amount]) === 0)}
        value={entry[amount]}
      />
      {!isOnly && (
        <BodyLink
          accessibilityLabel={[texts.removeDay, entry.activityDate].filter(Boolean).join(': ')}
          iconName={IconNames.DELETE}
          onPress={() => viewModel.removeActivity(entry.id)}
        >
          {texts.removeDay}
        </BodyLink>
      )}
    </FocusTarget>
  );
}
