/*
 * Shows a date question as a date field with a calendar. The stored text is parsed on each render,
 * and a chosen date is passed to `saveAnswer` as the field delivers it. No date is held here.
 */
import { DateField } from '@components';
import { DateTime } from 'luxon';

import { LuxonDateFormat } from '@core/models';

import { useContent } from '../../../core/hooks';
import type { InputProps } from './types';
import { useSpokenLabel } from './useSpokenLabel';

/**
 * The upper end of the range. The lower end moves: it is 365 days before the present day and is
 * worked out on each render.
 */
const LATEST = '2099-12-31';

export function DigitalQuestionnaireInputDate({
  fetchAnswer,
  question,
  saveAnswer,
  scrollToNextQuestion,
  setAccessibilityFocus,
}: InputProps) {
  const { inputUI } = useContent().questionnaire.digitalQuestionnaireContent;
  // The calendar title steps in only when the question has no placeholder at all.
  const { linkId, placeHolder: placeholder = inputUI.calendarTitle, text = '' } = question;
  const spokenLabel = useSpokenLabel({ ...question, text: `${text} ${placeholder}` });
  const answer = fetchAnswer(question);
  // An answer that is missing or does not fit the format gives an invalid date. The field is then
  // empty and is announced by its question instead of a date.
  const date = DateTime.fromFormat(typeof answer === 'string' ? answer : '', LuxonDateFormat.MM_DD_YYYY);

  return (
    <DateField
      accessibilityLabel={date.isValid ? date.toFormat('dd-MM-yyyy') : spokenLabel}
      datePickerButton={inputUI.calendarButton}
      datePickerHeader={inputUI.calendarTitle}
      isValidationRequired={false}
      maxDate={LATEST}
      minDate={DateTime.now().minus({ days: 365 }).toISODate()}
      onSelectDate={(chosen) => {
        // The focus is set before the answer is saved, and scrolling on comes last.
        setAccessibilityFocus?.(linkId);
        saveAnswer(chosen, question);
        scrollToNextQuestion?.(linkId);
      }}
      placeholder={placeholder}
      title=""
      value={date.isValid ? date.toFormat('MM-dd-yyyy') : ''}
    />
  );
}
