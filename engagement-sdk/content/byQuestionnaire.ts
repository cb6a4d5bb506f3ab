/*
 * Builds the texts that are looked up by questionnaire id, for the one language that the given t
 * stands for. Names differ between questionnaires and are written out by hand, while the
 * dashboard, drawer and welcome texts read the same for each id and are stamped out by a loop over
 * the enum. Both ways end in a record with an entry per id, so a reader can index it by the id it
 * holds without a fallback.
 */
import type { Translate } from '@core/content';
import { Engagement } from '@core/models';

const { QuestionnaireID } = Engagement;

/**
 * Record over the enum makes each id mandatory: a literal of this type that lacks one does not
 * compile.
 */
type ByQuestionnaire<Texts> = Record<Engagement.QuestionnaireID, Texts>;

/**
 * This overload is what callers see. Object.fromEntries only promises string keys, so the precise
 * record type is stated here, and the looser signature below lets the body compile without a cast.
 */
function forEach<Texts>(build: (id: Engagement.QuestionnaireID) => Texts): ByQuestionnaire<Texts>;
function forEach(build: (id: Engagement.QuestionnaireID) => unknown): object {
  // Runs build once per id, so the entries are separate objects even where their wording is equal.
  // The ids come from the enum's values, so a new questionnaire gets these texts without an edit
  // here.
  return Object.fromEntries(Object.values(QuestionnaireID).map((id) => [id, build(id)]));
}

/**
 * Unlike the looped texts, a new id has to be given its name here before the code compiles.
 */
const names = (t: Translate): ByQuestionnaire<string> => {
  // Shared by two ids, as the Medicare name below is by three, so that their wording cannot drift
  // apart.
  const checkIn = t('My Health Check-in', 'Mi registro de salud');
  const medicare = t('Medicare Health Risk Assessment', 'Evaluación de riesgos de salud de Medicare');
  return {
    [QuestionnaireID.COMPREHENSIVE_MEDICATION_REVIEW]: t(
      'Comprehensive Medication Review',
      'Revisión integral de medicamentos',
    ),
    [QuestionnaireID.HEALTH_RISK_ASSESSMENT]: checkIn,
    [QuestionnaireID.IMPROVE_MY_SMILE]: t('Improve My Smile', 'Mejorar mi sonrisa'),
    [QuestionnaireID.INDIVIDUAL_HEALTH_RISK_ASSESSMENT]: checkIn,
    [QuestionnaireID.MEDICARE_HEALTH_RISK_ASSESSMENT_259]: medicare,
    [QuestionnaireID.MEDICARE_HEALTH_RISK_ASSESSMENT_37]: medicare,
    [QuestionnaireID.MEDICARE_HEALTH_RISK_ASSESSMENT_944]: medicare,
    [QuestionnaireID.POST_DISCHARGE]: t('Post Discharge Check-in', 'Registro posterior al alta'),
  };
};

/** The texts that the questionnaires have one set each of, by questionnaire id. */
export const byQuestionnaire = (t: Translate) => ({
  dashboardContent: forEach(() => ({
    defaultGet: t(
      'Sorry, we couldn’t load this card. Please try again later.',
      'Lo sentimos, no pudimos cargar esta tarjeta. Por favor, inténtelo de nuevo más tarde.',
    ),
    loading: t('Loading…', 'Cargando…'),
  })),
  navHeaderTitle: names(t),
  questionnaireBottomDrawerContent: forEach(() => ({
    saveButton: {
      accessibilityHint: t(
        'Saves your answers and closes the questionnaire',
        'Guarda sus respuestas y cierra el cuestionario',
      ),
      value: t('Yes, Save My Answers', 'Sí, guardar mis respuestas'),
    },
    tryAgain: t('Try Again', 'Vuelva a intentarlo'),
  })),
  welcomeContent: forEach(() => ({
    buttonNegative: t('Keep It', 'Conservarlo'),
    buttonPositive: t('Yes, Don’t Show It', 'Sí, no mostrarlo'),
    drawerDescription: t(
      'You won’t see this questionnaire on your dashboard any more.',
      'Ya no verá este cuestionario en su panel.',
    ),
    drawerTitle: t('Don’t show this again?', '¿No volver a mostrarlo?'),
    return: t('Don’t show this again', 'No volver a mostrar'),
    returnAccessibilityText: t(
      'Don’t show this again. Removes this questionnaire from your dashboard.',
      'No volver a mostrar. Quita este cuestionario de su panel.',
    ),
    title: t('Hi ', 'Hola, '),
  })),
});
