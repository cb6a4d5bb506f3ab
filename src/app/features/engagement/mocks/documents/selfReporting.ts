/*
 * Builds the bilingual content for the forms in which members report meals, sleep and activity.
 * One call assembles the whole document: shared date labels are made first, then spread into each
 * of the three activity entries, and the texts common to the forms follow at the end. The ids
 * `NUTRITION`, `SLEEP` and `MNTLY_ACT` link an entry to its tag and to the activity tracker in the
 * rewards document, so renaming one means renaming it in both documents.
 */
import type { Translate } from '@core/content';
import type { SelfReportingCmsContent } from '@sdks/engagement/documents/types/plans';

/** The habits that a member can report by hand, by their activity codes. */
export function selfReporting(t: Translate): SelfReportingCmsContent {
  // Spread first into each entry, so a field that an entry sets itself under the same name would
  // win over the shared one. The range of 30 applies to all three activities as long as none
  // overrides it.
  const dates = {
    activityDate: t('Date of activity', 'Fecha de la actividad'),
    activityDateRange: 30,
    errorDateLabel: t('Choose a date', 'Elija una fecha'),
    smartRewardsActivityDate: t('Date', 'Fecha'),
  };
  // The limits appear here only as wording: 24 hours, 30,000 steps, and 1,440 minutes, which is 24
  // × 60. If the checks behind these messages change, both languages have to follow. The `value`
  // of a selector option is a fixed code and stays untranslated, as do the tags; only the labels
  // go through `t`.
  return {
    activities: [
      {
        ...dates,
        activity: t('Nutrition', 'Nutrición'),
        activityId: 'NUTRITION',
        description: t('Tell us how many calories you ate on a day.', 'Díganos cuántas calorías comió en un día.'),
        errorCaloriesLabel: t('Enter your calories', 'Ingrese sus calorías'),
        smartRewardsActivityCalories: t('Calories', 'Calorías'),
        title: t('Report your meals', 'Registre sus comidas'),
      },
      {
        ...dates,
        activity: t('Sleep', 'Sueño'),
        activityHours: t('Hours of sleep', 'Horas de sueño'),
        activityId: 'SLEEP',
        description: t('Tell us how long you slept.', 'Díganos cuánto durmió.'),
        errorHoursLabel: t('Enter your hours of sleep', 'Ingrese sus horas de sueño'),
        title: t('Report your sleep', 'Registre su sueño'),
        validationErrorLabel: t('A day has 24 hours', 'Un día tiene 24 horas'),
      },
      {
        ...dates,
        activity: t('Monthly Activity', 'Actividad mensual'),
        activityId: 'MNTLY_ACT',
        activitySelector: {
          activityHeader: t('Activity', 'Actividad'),
          selectorErrorLabel: t('Enter your minutes', 'Ingrese sus minutos'),
          selectorOptions: [
            { label: t('Cycling', 'Ciclismo'), value: 'CYCLING' },
            { label: t('Dancing', 'Baile'), value: 'DANCING' },
            { label: t('Swimming', 'Natación'), value: 'SWIMMING' },
            { label: t('Yard work', 'Jardinería'), value: 'YARDWORK' },
            { label: 'Yoga', value: 'YOGA' },
          ],
          selectorValue: t('Minutes', 'Minutos'),
        },
        description: t(
          'Tell us how you moved: an activity with its minutes, or your steps.',
          'Díganos cómo se movió: una actividad con sus minutos, o sus pasos.',
        ),
        errorStepsLabel: t('Enter your steps', 'Ingrese sus pasos'),
        headerDescription: t('What would you like to report?', '¿Qué desea registrar?'),
        stepsLimitErrorLabel: t('A day counts up to 30,000 steps', 'Un día cuenta hasta 30,000 pasos'),
        stepsTitle: t('Steps', 'Pasos'),
        title: t('Report your activity', 'Registre su actividad'),
        validationErrorLabel: t('A day has 1,440 minutes', 'Un día tiene 1,440 minutos'),
      },
    ],
    datePlaceHolder: t('MM/DD/YYYY', 'MM/DD/AAAA'),
    footer: t(
      'Please report only what you have done. It can take a few days to show in your rewards.',
      'Registre solo lo que haya hecho. Puede tardar unos días en aparecer en sus recompensas.',
    ),
    reportSuccess: t('Thank you. Your report has been sent.', 'Gracias. Su registro fue enviado.'),
    select: t('Select', 'Seleccione:'),
    selectDate: t('Select Date', 'Seleccionar fecha'),
    submitBtn: t('Submit', 'Enviar'),
    tags: [
      { code: 'NUTRITION', tag: 'Nutrition' },
      { code: 'SLEEP', tag: 'Sleep' },
      { code: 'MNTLY_ACT', tag: 'Monthly Activity' },
    ],
  };
}
