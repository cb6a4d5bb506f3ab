/*
 * Supplies the wording that claim forms share: dates, yes or no answers and basic buttons.
 */
import type { Translate } from '@core/content';

/**
 * `months` runs from January at index 0, so month 9 is read at index 8: "Sep" or "sept".
 * Abbreviations vary in length, so don't cut or pad to three letters. Both date placeholders put
 * the month first.
 */
export const formTexts = (t: Translate) => ({
  claimForm: {
    cancel: t('Cancel', 'Cancelar'),
    datePlaceholder: t('MM/DD/YYYY', 'MM/DD/AAAA'),
    dateUnits: { day: t('Day', 'Día'), month: t('Month', 'Mes'), year: t('Year', 'Año') },
    months: t(
      ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'],
      ['ene', 'feb', 'mar', 'abr', 'may', 'jun', 'jul', 'ago', 'sept', 'oct', 'nov', 'dic'],
    ),
    next: t('Next', 'Siguiente'),
    openDatePickerAccessibilityLabel: t('Open the calendar: ${label}', 'Abrir el calendario: ${label}'),
    required: t('This is required.', 'Este dato es obligatorio.'),
    selectDate: t('Select date', 'Elegir fecha'),
    yesOrNo: [
      { label: t('Yes', 'Sí'), value: true },
      { label: t('No', 'No'), value: false },
    ],
  },
});
