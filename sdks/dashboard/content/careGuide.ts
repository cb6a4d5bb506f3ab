/*
 * Builds the wording of the step-by-step care guide and its onboarding video in English and
 * Spanish. The caller passes in a translate function, and each call to it takes the English
 * wording first and the Spanish second. The steps' content blocks are built apart from the fixed
 * labels, then merged with them under one digitalCareGuide key. The enum's values are the same
 * strings as the step keys, so a value can serve to look up the blocks of its step.
 */
import { body, bullets, h2, type Translate } from '@core/content';
import { outsideUrl, ownUrl } from '@platform/settings';

/**
 * Each value must equal a key returned by levelTexts; for example, SUMMARY is 'summary', which
 * finds the closing step's heading and body. The order here is alphabetical by member name and is
 * not the order in which the steps are written below, so don't take a sequence from it.
 */
export enum DigitalCareGuideContentKey {
  ESSENTIAL_EXTRAS = 'essentialExtras',
  PRESCRIPTIONS_BENEFITS = 'prescriptionsBenefits',
  PREVENTIVE_CARE_AND_MEDICAL_BENEFITS = 'preventiveCareAndMedicalBenefits',
  /**
   * The value is shorter than the member's name suggests. Look-ups depend on 'pcpBenefits', so a
   * change to it has to be made to the key in levelTexts as well.
   */
  PRIMARY_CARE_PROVIDER_BENEFITS = 'pcpBenefits',
  SUMMARY = 'summary',
  WELCOME = 'welcome',
}

/**
 * Gives each step an array of content blocks, in reading order: a heading first, then paragraphs
 * and bullet lists. The keys are written out by hand instead of being computed from the enum, so
 * adding or renaming a step means editing both places. Each bullet is itself a body block, not a
 * bare string. The steps differ in length: summary has only a heading and one paragraph, while
 * essentialExtras has a heading, a paragraph, three bullets and a closing paragraph.
 */
const levelTexts = (t: Translate) => ({
  welcome: [
    h2(t('Welcome to your plan', 'Le damos la bienvenida a su plan')),
    body(
      t(
        'In about five minutes, this guide shows you how to get the most from your Medicare benefits:',
        'En unos cinco minutos, esta guía le muestra cómo aprovechar al máximo sus beneficios de Medicare:',
      ),
    ),
    bullets(
      body(t('Who looks after your care', 'Quién cuida de su salud')),
      body(t('What your plan covers', 'Qué cubre su plan')),
      body(t('Which extras you can use', 'Qué beneficios adicionales puede usar')),
    ),
  ],
  pcpBenefits: [
    h2(t('Start with your doctor', 'Empiece por su médico')),
    body(
      t(
        'Your primary care provider gets to know your health, sees you for checkups and refers you to specialists. Book a first visit soon, even if you feel well.',
        'Su médico primario conoce su salud, le hace los chequeos y le remite a especialistas. Programe pronto su primera visita, aunque se sienta bien.',
      ),
    ),
  ],
  preventiveCareAndMedicalBenefits: [
    h2(t('Stay ahead of your health', 'Adelántese a los problemas de salud')),
    body(t('Preventive care in your network includes:', 'La atención preventiva dentro de su red incluye:')),
    bullets(
      body(t('A wellness visit every year', 'Una visita de bienestar cada año')),
      body(t('Flu, pneumonia and other vaccines', 'Vacunas contra la gripe, la neumonía y otras')),
      body(t('Cancer, heart and diabetes screenings', 'Pruebas de cáncer, corazón y diabetes')),
    ),
    body(
      t(
        'Your plan also covers specialists, urgent care and hospital stays. Benefits shows what you pay for each.',
        'Su plan también cubre especialistas, atención de urgencia y hospitalizaciones. En Beneficios puede ver cuánto paga por cada servicio.',
      ),
    ),
  ],
  essentialExtras: [
    h2(t('Use your extras', 'Use sus beneficios adicionales')),
    body(
      t(
        'Your plan goes beyond Original Medicare. It may include:',
        'Su plan va más allá de Medicare Original. Puede incluir:',
      ),
    ),
    bullets(
      body(t('Dental, vision and hearing care', 'Atención dental, de la vista y de la audición')),
      body(t('An allowance for everyday health items', 'Una asignación para artículos de salud de uso diario')),
      body(t('Rides to appointments, and meals at home', 'Transporte a las citas y comidas a domicilio')),
    ),
    body(
      t(
        'If your plan has Essential Extras, choose yours in Benefits.',
        'Si su plan tiene Extras Esenciales, elija los suyos en Beneficios.',
      ),
    ),
  ],
  prescriptionsBenefits: [
    h2(t('Save on your prescriptions', 'Ahorre en sus recetas')),
    body(
      t(
        'What you pay depends on the tier of the drug, the size of the supply and the pharmacy you choose.',
        'El monto de los copagos puede variar según el nivel del medicamento, la cantidad del suministro y la farmacia que elija.',
      ),
    ),
    bullets(
      body(t('Ask your doctor about generics', 'Pregunte a su médico por los genéricos')),
      body(t('Use a preferred pharmacy', 'Use una farmacia preferida')),
      body(t('Get a 90-day supply with home delivery', 'Reciba a domicilio un suministro de 90 días')),
    ),
  ],
  summary: [
    h2(t("You're all set", 'Todo listo')),
    body(t('Here is a short video, and what to do next.', 'Aquí tiene un video breve y sus próximos pasos.')),
  ],
});

/**
 * The steps are spread in first, so a step key named like one of the labels, such as title or
 * next, would be overwritten by that label. The progress text sits in plain quotes, so
 * ${currentStep} and ${totalSteps} stay in the string as markers to be filled in later: with 2 and
 * 6 it would read "Step 2 of 6". Keep the marker names identical in both languages. Under pcp,
 * choose goes with having no doctor yet and change with having one, each worded for contacting
 * support or for live chat.
 */
export const careGuideTexts = (t: Translate) => ({
  digitalCareGuide: {
    ...levelTexts(t),
    title: t('Your care guide', 'Su guía de atención'),
    imageDescription: t('A map with a route that leads to care', 'Un mapa con una ruta que lleva a la atención'),
    progressBar: t('Step ${currentStep} of ${totalSteps}', 'Paso ${currentStep} de ${totalSteps}'),
    start: t('Get started', 'Comenzar'),
    next: t('Next', 'Siguiente'),
    finish: t('Finish', 'Terminar'),
    error: {
      title: t("We couldn't save your progress", 'No pudimos guardar su progreso'),
      body: t('Please try again in a moment.', 'Inténtelo de nuevo en un momento.'),
    },
    pcp: {
      title: t('Your primary care provider', 'Su médico primario'),
      none: t("You haven't chosen one yet.", 'Aún no ha elegido uno.'),
      choose: {
        contactUs: t('Ask us for help choosing a doctor', 'Pídanos ayuda para elegir un médico'),
        liveChat: t('Chat with us to choose a doctor', 'Chatee con nosotros para elegir un médico'),
      },
      change: {
        contactUs: t('Ask us for help changing your doctor', 'Pídanos ayuda para cambiar de médico'),
        liveChat: t('Chat with us to change your doctor', 'Chatee con nosotros para cambiar de médico'),
      },
    },
    reminders: [
      {
        title: t('Book your wellness visit', 'Programe su visita de bienestar'),
        body: t(
          'Call your primary care provider. Bring your ID card and a list of your medicines.',
          'Llame a su médico primario. Lleve su tarjeta y una lista de sus medicamentos.',
        ),
      },
      {
        title: t('Look through your benefits', 'Revise sus beneficios'),
        body: t(
          'On the home screen, open Plan details to see your costs and your extras.',
          'En la pantalla de inicio, abra Detalles del plan para ver sus costos y sus beneficios adicionales.',
        ),
      },
    ],
  },
  onboardingVideo: {
    videoTitle: t('Welcome to your plan', 'Le damos la bienvenida a su plan'),
    videoThumbnailUrl: outsideUrl(ownUrl('/onboarding/welcome.png', 'media')),
  },
});
