/*
 * Holds the questionnaires for supplemental claims, one builder per kind of claim, and delivers
 * the chosen one in English and Spanish together. A builder receives a translate function, takes
 * the shared parts from `itemsIn` and puts its own questions in front of them. `findForm` looks up
 * the builder by form type, and `inBothLanguages` runs it once per language. Since the language
 * enters through that function alone, both versions have the same questions, ids and answer codes.
 */
import { DeliveryType, FormType, type QuestionnaireFormData } from '@models/lib/claims';
import { Language, type Questionnaire } from '@models/lib/common';

import type { Translate } from '@core/content';

import { itemsIn } from './items';

/**
 * A form is a function and not a finished object, because its texts are settled while it is being
 * built. A builder should use `t` for wording and nothing else, or the two languages would drift
 * apart.
 */
type Form = (t: Translate) => Questionnaire;

/**
 * Asks about an injury. The ids `natureOfIllness`, `firstDateTreated` and `symptomsFirstAppear`
 * are shared with the illness form although the wording differs: here `firstDateTreated` holds the
 * day of the accident. Renaming an id changes the key of the answer, not just a label.
 */
const accident: Form = (t) => {
  // Called inside the builder so that the shared parts are made with the same `t`, and so in the
  // same language, as the questions below.
  const { aboutPatient, ask, careProviders, documents, facilities, required } = itemsIn(t);
  // The description, the date, at least one injury and the question about a first claim must be
  // answered. The time and the law firm may stay blank, as they are not given `required`. The
  // description is limited to 250 characters, and the member sees the limit.
  return {
    questionnaire: [
      {
        name: t('The accident', 'El accidente'),
        item: [
          ask.text('natureOfIllness', t('What happened?', '¿Qué sucedió?'), {
            ...required,
            maxLength: 250,
            showCharacterLimit: true,
          }),
          ask.date('firstDateTreated', t('When did it happen?', '¿Cuándo sucedió?'), required),
          ask.time('symptomsFirstAppear', t('At about what time?', '¿Aproximadamente a qué hora?')),
          ask.several('injuries', t('What was injured?', '¿Qué lesiones hubo?'), [
            [
              t('Bones and joints', 'Huesos y articulaciones'),
              [
                ['fracture', t('Broken bone', 'Fractura')],
                ['dislocation', t('Dislocation', 'Luxación')],
                ['sprain', t('Sprain', 'Esguince')],
              ],
            ],
            [
              t('Other injuries', 'Otras lesiones'),
              [
                ['burn', t('Burn', 'Quemadura')],
                ['concussion', t('Concussion', 'Conmoción cerebral')],
                ['cut', t('Deep cut', 'Corte profundo')],
              ],
            ],
          ]),
          ask.yesNo(
            'isFirstClaim',
            t('Is this your first claim for this accident?', '¿Es su primera reclamación por este accidente?'),
            required,
          ),
          ask.yesNo(
            'anyLawFirmInvestigated',
            t('Is a law firm looking into the accident?', '¿Hay abogados investigando el accidente?'),
          ),
        ],
      },
      { name: t('The care', 'La atención'), item: [careProviders, facilities] },
      aboutPatient,
      documents,
    ],
  };
};

/**
 * Follows the accident form in its sections and in most ids, but names an illness instead of
 * injuries and leaves out the law firm.
 */
const criticalIllness: Form = (t) => {
  const { aboutPatient, ask, careProviders, documents, facilities, required } = itemsIn(t);
  // `several` takes no `required` because it sets its own rule of at least one choice, across all
  // groups together: a stroke alone is enough, with nothing ticked under cancer. The time of the
  // first symptoms is the one question in this section that may stay blank.
  return {
    questionnaire: [
      {
        name: t('The illness', 'La enfermedad'),
        item: [
          ask.several('illnesses', t('Which illness is it?', '¿Qué enfermedad es?'), [
            [
              t('Cancer', 'Cáncer'),
              [
                ['invasive-cancer', t('Invasive cancer', 'Cáncer invasivo')],
                ['skin-cancer', t('Skin cancer', 'Cáncer de piel')],
              ],
            ],
            [
              t('Heart and circulation', 'Corazón y circulación'),
              [
                ['heart-attack', t('Heart attack', 'Infarto')],
                ['stroke', t('Stroke', 'Derrame cerebral')],
              ],
            ],
            [
              t('Other illnesses', 'Otras enfermedades'),
              [
                ['kidney-failure', t('Kidney failure', 'Insuficiencia renal')],
                ['organ-transplant', t('Organ transplant', 'Trasplante de órgano')],
              ],
            ],
          ]),
          ask.text('natureOfIllness', t('Tell us more about it', 'Cuéntenos más'), {
            ...required,
            maxLength: 250,
            showCharacterLimit: true,
          }),
          ask.date('firstDateTreated', t('When was it first treated?', '¿Cuándo se trató por primera vez?'), required),
          ask.time(
            'symptomsFirstAppear',
            t('At about what time did the symptoms appear?', '¿Aproximadamente a qué hora aparecieron los síntomas?'),
          ),
          ask.yesNo(
            'isFirstClaim',
            t('Is this your first claim for this illness?', '¿Es su primera reclamación por esta enfermedad?'),
            required,
          ),
        ],
      },
      { name: t('The care', 'La atención'), item: [careProviders, facilities] },
      aboutPatient,
      documents,
    ],
  };
};

/** A hospital stay for pregnancy or childbirth. */
const hospitalCare: Form = (t) => {
  const { aboutPatient, ask, careProviders, documents, facilities, required } = itemsIn(t);
  // All five questions about the pregnancy are required. The delivery codes come from the
  // `DeliveryType` enum, while other choices in these forms use plain strings. In the care section
  // the hospital stay comes before the providers and is copied with `minRepeats: 1`, because a
  // claim for a stay needs at least one; the shared part sets no minimum. The override has to
  // follow the spread to take effect.
  return {
    questionnaire: [
      {
        name: t('The pregnancy', 'El embarazo'),
        item: [
          ask.date(
            'firstDayOfLastPeriod',
            t('When did the last period begin?', '¿Cuándo comenzó la última menstruación?'),
            required,
          ),
          ask.choice(
            'expectedTypeOfDelivery',
            t('What kind of delivery is it?', '¿Qué tipo de parto es?'),
            [
              [DeliveryType.Vaginal, t('Vaginal', 'Vaginal')],
              [DeliveryType.ElectiveCesareanSection, t('Planned C-section', 'Cesárea programada')],
              [DeliveryType.UnplannedCesareanSection, t('Unplanned C-section', 'Cesárea no programada')],
            ],
            required,
          ),
          ask.yesNo(
            'hasBeenPregnantBefore',
            t('Has the patient been pregnant before?', '¿La paciente ha estado embarazada antes?'),
            required,
          ),
          ask.yesNo(
            'hasPregnancyComplications',
            t('Are there any complications?', '¿Hay alguna complicación?'),
            required,
          ),
          ask.yesNo(
            'isFirstClaim',
            t('Is this your first claim for this pregnancy?', '¿Es su primera reclamación por este embarazo?'),
            required,
          ),
        ],
      },
      { name: t('The care', 'La atención'), item: [{ ...facilities, minRepeats: 1 }, careProviders] },
      aboutPatient,
      documents,
    ],
  };
};

/** A hospital stay for any other reason. */
const hospitalIndemnity: Form = (t) => {
  const { aboutPatient, ask, careProviders, documents, facilities, required } = itemsIn(t);
  // The reason for the stay is a required choice from a list, so the free text after it is
  // optional here, unlike in the accident and illness forms. The dropdown spreads `required` into
  // a new object to add its placeholder. As with the pregnancy form, at least one hospital stay
  // must be entered, and the shared rule for providers asks for at least one of them too.
  return {
    questionnaire: [
      {
        name: t('The hospital stay', 'La hospitalización'),
        item: [
          ask.dropdown(
            'natureOfStay',
            t('What was the stay for?', '¿Cuál fue el motivo?'),
            [
              ['surgery', t('Surgery', 'Cirugía')],
              ['illness', t('An illness', 'Una enfermedad')],
              ['injury', t('An injury', 'Una lesión')],
              ['rehabilitation', t('Rehabilitation', 'Rehabilitación')],
            ],
            { ...required, placeholder: t('Choose one', 'Elija una opción') },
          ),
          ask.text('natureOfIllness', t('Tell us more about it', 'Cuéntenos más'), {
            maxLength: 250,
            showCharacterLimit: true,
          }),
          ask.date('firstDateTreated', t('When did the treatment begin?', '¿Cuándo comenzó el tratamiento?'), required),
          ask.yesNo(
            'isFirstClaim',
            t('Is this your first claim for this stay?', '¿Es su primera reclamación por esta hospitalización?'),
            required,
          ),
        ],
      },
      { name: t('The care', 'La atención'), item: [{ ...facilities, minRepeats: 1 }, careProviders] },
      aboutPatient,
      documents,
    ],
  };
};

/**
 * The shortest form: it has no hospital stays and no section about the patient. That section is
 * where the other forms ask for a phone number, so this one asks for it directly, under the same
 * id `primaryPhone`.
 */
const healthScreening: Form = (t) => {
  const { ask, careProviders, documents, required } = itemsIn(t);
  // Providers sit in the first section here, after the tests, the date and the phone number. One
  // ticked test is enough, for example cholesterol alone.
  return {
    questionnaire: [
      {
        name: t('The screening', 'El examen'),
        item: [
          ask.several('screenings', t('Which tests were done?', '¿Qué exámenes se hicieron?'), [
            [
              t('Blood tests', 'Análisis de sangre'),
              [
                ['cholesterol', t('Cholesterol', 'Colesterol')],
                ['glucose', t('Blood sugar', 'Azúcar en la sangre')],
              ],
            ],
            [
              t('Cancer screenings', 'Detección de cáncer'),
              [
                ['colonoscopy', t('Colonoscopy', 'Colonoscopia')],
                ['mammogram', t('Mammogram', 'Mamografía')],
              ],
            ],
          ]),
          ask.date('firstDateTreated', t('When were they done?', '¿Cuándo se hicieron?'), required),
          ask.phone('primaryPhone', t('Phone number', 'Número de teléfono'), required),
          careProviders,
        ],
      },
      documents,
    ],
  };
};

/**
 * Runs the builder twice, with functions that return their first or second argument. `t('Stroke',
 * 'Derrame cerebral')` gives "Stroke" in the first entry and "Derrame cerebral" in the second,
 * while the code `stroke` is the same in both, so an answer means the same in either language.
 */
const inBothLanguages = (form: Form): QuestionnaireFormData => ({
  data: [
    { content: form((english) => english), locale: Language.English },
    { content: form((_english, spanish) => spanish), locale: Language.Spanish },
  ],
});

/**
 * Partial, because a form type need not have a questionnaire. A new builder can be reached once it
 * is entered here.
 */
const FORMS: Partial<Record<FormType, Form>> = {
  [FormType.Accident]: accident,
  [FormType.Care]: hospitalCare,
  [FormType.Critical]: criticalIllness,
  [FormType.HealthScreening]: healthScreening,
  [FormType.Indemnity]: hospitalIndemnity,
};

export function findForm(type: FormType): QuestionnaireFormData | undefined {
  // May be undefined, which the caller receives as it is and has to handle.
  const form = FORMS[type];
  // Builds the form anew on every call, so a caller that changes the result does not affect the
  // next one.
  return form && inBothLanguages(form);
}
