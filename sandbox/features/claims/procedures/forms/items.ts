/*
 * Supplies the building blocks of the questionnaires: small functions that make one question each,
 * and ready-made sections about providers, hospital stays, the patient and documents. `itemsIn` is
 * called with a translate function and settles all texts at once, so its result belongs to one
 * language. Questions are plain data; their ids connect them to follow-up questions and to the
 * cards that summarize an entry. Everything is made anew per call, so forms share no objects
 * between languages.
 */
import { EnableWhenOperator, FileMimeType, type QuestionnaireItem, QuestionnaireItemType } from '@models/lib/common';

import type { Translate } from '@core/content';

const Type = QuestionnaireItemType;

/**
 * Leaves out the three fields that are passed as arguments, so that extras cannot replace them.
 */
type More = Omit<QuestionnaireItem, 'linkId' | 'text' | 'type'>;

const item = (type: QuestionnaireItemType, linkId: string, text: string, more?: More): QuestionnaireItem => ({
  linkId,
  text,
  type,
  ...more,
});

/** What every form is made of, in one language. */
export function itemsIn(t: Translate) {
  // Passed as the extras of a question, or spread among others. It holds the flag as well as the
  // message, and both belong together. Spreading does not merge lists: a question that adds its
  // own `constraint` after this one loses the message.
  const required = {
    constraint: [{ expression: 'required', human: t('Please answer this question.', 'Responda esta pregunta.') }],
    required: true,
  };
  // Turns the pair `['cut', 'Deep cut']` into `{ valueCoding: { code: 'cut', display: 'Deep cut' }
  // }`. The code is the same in all languages; the display is already translated.
  const options = (entries: [code: string, display: string][]) =>
    entries.map(([code, display]) => ({ valueCoding: { code, display } }));
  // Makes an item depend on another question, named by its id. The answer must equal the code
  // `YES` that `ask.yesNo` gives out, so the two have to change together.
  const whenYes = (question: string): Pick<More, 'enableWhen'> => ({
    enableWhen: [{ answerCoding: { code: 'YES' }, operator: EnableWhenOperator.Equals, question }],
  });

  // Each function settles the type of the item. Where one has defaults, the extras are spread
  // after them and win.
  const ask = {
    text: (linkId: string, text: string, more?: More) => item(Type.String, linkId, text, more),
    integer: (linkId: string, text: string, more?: More) => item(Type.Integer, linkId, text, more),
    email: (linkId: string, text: string, more?: More) => item(Type.Email, linkId, text, more),
    phone: (linkId: string, text: string, more?: More) => item(Type.Phone, linkId, text, more),
    time: (linkId: string, text: string, more?: More) => item(Type.Time, linkId, text, more),
    // The prefix is a default that a question can replace through its extras.
    date: (linkId: string, text: string, more?: More) =>
      item(Type.Date, linkId, text, { prefix: t('Date', 'Fecha'), ...more }),
    choice: (linkId: string, text: string, entries: [string, string][], more?: More) =>
      item(Type.RadioButton, linkId, text, { answerOption: options(entries), ...more }),
    dropdown: (linkId: string, text: string, entries: [string, string][], more?: More) =>
      item(Type.Dropdown, linkId, text, { answerOption: options(entries), ...more }),
    // Can refer to `ask` while it is still being defined, because the body runs later, when a
    // question is made. "No" is spelled alike in both languages and needs no translation.
    yesNo: (linkId: string, text: string, more?: More) =>
      ask.choice(
        linkId,
        text,
        [
          ['YES', t('Yes', 'Sí')],
          ['NO', 'No'],
        ],
        more,
      ),
    // Takes no extras: such a question is required with its own message, so passing `required` is
    // neither needed nor possible. The ids of the choices should differ across groups, since the
    // groups belong to one question.
    several: (linkId: string, text: string, groups: [label: string, entries: [string, string][]][]) =>
      item(Type.CheckboxGroup, linkId, text, {
        constraint: [
          { expression: 'minCheckboxGroupSelections', human: t('Choose at least one.', 'Elija al menos una opción.') },
        ],
        optionGroups: groups.map(([groupLabel, entries]) => ({ answerOption: options(entries), groupLabel })),
        required: true,
      }),
    group: (linkId: string, text: string, items: QuestionnaireItem[], more?: More) =>
      item(Type.Group, linkId, text, { item: items, ...more }),
    // Allows up to five entries unless the extras say otherwise. They are mandatory here, unlike
    // in the other functions, since a repeatable group needs its button and dialog texts.
    entries: (linkId: string, text: string, items: QuestionnaireItem[], more: More) =>
      item(Type.RepeatableGroup, linkId, text, { item: items, maxRepeats: 5, ...more }),
  };

  // At least one provider is needed, with a name and a date of treatment. `cardDisplay` refers to
  // the questions by id: renaming `providerName`, `speciality` or `treatmentDate` means changing
  // it there too.
  const careProviders = ask.entries(
    'careProviderInfo',
    t('Doctors and other providers', 'Médicos y otros proveedores'),
    [
      ask.text('providerName', t('Name', 'Nombre'), required),
      ask.text('speciality', t('Specialty', 'Especialidad')),
      ask.date('treatmentDate', t('Date of treatment', 'Fecha del tratamiento'), required),
      ask.phone('providerPhone', t('Phone number', 'Número de teléfono')),
      ask.text('providerAddress', t('Street address', 'Dirección')),
      ask.text('providerAddress2', t('Suite or floor', 'Oficina o piso')),
      ask.text('providerCity', t('City', 'Ciudad')),
      ask.text('providerState', t('State', 'Estado')),
      ask.text('providerZip', t('ZIP code', 'Código postal')),
    ],
    {
      action: t('Add a provider', 'Agregar un proveedor'),
      cardDisplay: {
        fields: ['speciality', 'treatmentDate'],
        headerField: 'providerName',
        labels: { treatmentDate: t('Treated on', 'Atendido el') },
      },
      minRepeats: 1,
      modalTitle: t('Who treated the patient?', '¿Quién atendió al paciente?'),
      subText: t('Add everyone who treated the patient for this.', 'Agregue a todos los que atendieron al paciente.'),
    },
  );

  // Sets no minimum, so a stay is optional in the accident and illness forms; the two hospital
  // forms raise it to one on a copy. The discharge date is not required, which leaves room for a
  // patient who is still in hospital.
  const facilities = ask.entries(
    'facilityInfo',
    t('Hospital stays', 'Estancias en el hospital'),
    [
      ask.text('facilityName', t('Name of the hospital', 'Nombre del hospital'), required),
      ask.date('dateAdmitted', t('Admitted on', 'Fecha de ingreso'), required),
      ask.time('timeAdmitted', t('Time of admission', 'Hora de ingreso')),
      ask.date('dateDischarged', t('Discharged on', 'Fecha de alta')),
      ask.time('timeDischarged', t('Time of discharge', 'Hora de alta')),
    ],
    {
      action: t('Add a hospital stay', 'Agregar una hospitalización'),
      cardDisplay: { fields: ['dateAdmitted', 'dateDischarged'], headerField: 'facilityName' },
      modalTitle: t('Hospital stay', 'Hospitalización'),
    },
  );

  // The `employment` and `otherPolicy` groups have no heading of their own and depend on a yes to
  // the question whose id `whenYes` receives. Of the contact details, just the phone number is
  // required. The ZIP pattern is anchored at both ends: 45401 matches, while 4540 and 45401-0001
  // do not.
  const aboutPatient = {
    name: t('About the patient', 'Sobre el paciente'),
    item: [
      ask.group('situation', t('Situation', 'Situación'), [
        ask.yesNo('isCurrentlyEmployed', t('Is the patient employed?', '¿El paciente trabaja?'), required),
        ask.group(
          'employment',
          '',
          [ask.integer('hoursWorked', t('Hours worked each week', 'Horas de trabajo por semana'))],
          whenYes('isCurrentlyEmployed'),
        ),
        ask.yesNo('isFulltime', t('Is the patient a full-time student?', '¿Es estudiante de tiempo completo?')),
        ask.yesNo('isMarried', t('Is the patient married?', '¿El paciente está casado?')),
        ask.yesNo('isIncapacitated', t('Does the patient have a disability?', '¿El paciente tiene una discapacidad?')),
        ask.yesNo('isMedicaidInsured', t('Does the patient have Medicaid?', '¿El paciente tiene Medicaid?')),
        ask.yesNo('hasOtherPolicy', t('Is there another policy for this?', '¿Hay otra póliza que lo cubra?')),
        ask.group(
          'otherPolicy',
          '',
          [
            ask.text('additionalPolicyName', t('Name of the other plan', 'Nombre del otro plan'), required),
            ask.text('additionalPolicyNumber', t('Policy number', 'Número de póliza')),
          ],
          whenYes('hasOtherPolicy'),
        ),
      ]),
      ask.group('contact', t('How to reach you', 'Cómo comunicarnos con usted'), [
        ask.phone('primaryPhone', t('Phone number', 'Número de teléfono'), required),
        ask.phone('alternatePhone', t('Another phone number', 'Otro número de teléfono')),
        ask.email('email', t('Email address', 'Correo electrónico')),
        ask.text('addressLine1', t('Street address', 'Dirección')),
        ask.text('addressLine2', t('Apartment or suite', 'Apartamento u oficina')),
        ask.text('city', t('City', 'Ciudad')),
        ask.text('state', t('State', 'Estado')),
        ask.text('zip', t('ZIP code', 'Código postal'), {
          constraint: [
            {
              expression: "matches('^[0-9]{5}$')",
              human: t('Enter the five digits of the ZIP code.', 'Escriba los cinco dígitos del código postal.'),
            },
          ],
        }),
      ]),
    ],
  };

  // The note is an item without an answer. In the hint about file size, `${max}` and `${unit}`
  // stand in ordinary quotes, so JavaScript leaves them as they are; the names match the fields of
  // `fileSize`. Backticks would make it look for variables of those names. The confirmation at the
  // end is required and carries its own message instead of the shared one.
  const documents = {
    name: t('Documents', 'Documentos'),
    item: [
      item(
        Type.Markdown,
        'documentsNote',
        t(
          'Send **itemized bills** or records that show what was done and when.',
          'Envíe **facturas detalladas** o registros que muestren qué se hizo y cuándo.',
        ),
      ),
      item(Type.Attachment, 'documents', t('Bills and records', 'Facturas y registros'), {
        allowedTypes: [FileMimeType.PDF, FileMimeType.JPEG, FileMimeType.PNG],
        fileSize: { max: 10, unit: 'MB' },
        subText: t('PDF, JPEG or PNG, up to ${max} ${unit} in all', 'PDF, JPEG o PNG, hasta ${max} ${unit} en total'),
      }),
      item(Type.Checkbox, 'attested', t('What I have entered is true.', 'Lo que escribí es verdad.'), {
        constraint: [{ human: t('Confirm this to send your claim.', 'Confirme esto para enviar su reclamación.') }],
        required: true,
      }),
    ],
  };

  // The sections come finished, while `ask`, `required` and `whenYes` let a form make questions of
  // its own by the same rules.
  return { aboutPatient, ask, careProviders, documents, facilities, required, whenYes };
}
