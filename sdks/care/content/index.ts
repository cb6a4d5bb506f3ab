/*
 * Holds the care center's default texts in English and Spanish. One builder function describes the
 * whole tree, and inBothLanguages supplies the t that takes the English text first and the Spanish
 * second. The consent texts come from the disclaimer module, which gets the same t and so follows
 * the same language. CareSDK passes the result on as its default content, and the navigators read
 * their titles from it.
 */
import { inBothLanguages } from '@core/content';

import { Screen } from '../contract';
import { disclaimerTexts } from './disclaimer';

/**
 * Screen names serve as keys of the titles and as link targets in the hub's section header, where
 * they follow a slash, so a renamed screen changes both together. The blank line in that header is
 * part of the text and parts the heading from its paragraph. A title given without t, like that of
 * the virtual visit, reads the same in both languages. Some tests search for the English wording,
 * such as card titles that end in "by video".
 */
export const defaultContent = inBothLanguages((t) => ({
  screenTitles: {
    [Screen.FIND_CARE_WEBVIEW]: t('Find Care', 'Buscar atención'),
    [Screen.LANDING]: t('Care Center', 'Centro de atención'),
    [Screen.SYMPTOM_CHECKER_WEBVIEW]: t('Symptom Checker', 'Verificador de síntomas'),
    [Screen.VIRTUAL_CARE_HUB]: t('Virtual Care', 'Atención virtual'),
    [Screen.VIRTUAL_VISIT]: 'Pellora Online',
  },
  landing: {
    careCards: {
      providerFinder: {
        title: t('Find care', 'Buscar atención'),
        body: t('Doctors, hospitals and other care near you', 'Médicos, hospitales y otra atención cerca de usted'),
      },
      virtualCare: {
        title: t('Virtual care', 'Atención virtual'),
        body: t('See a doctor or therapist from home', 'Vea a un médico o terapeuta desde su casa'),
      },
      urgentCare: {
        title: t('Urgent care centers', 'Centros de atención de urgencia'),
        body: t('Care today, when it isn’t an emergency', 'Atención hoy mismo, si no es una emergencia'),
      },
      careTeam: {
        title: t('Your care team', 'Su equipo de atención'),
        body: t('Your primary doctor and others who care for you', 'Su médico primario y las personas que le atienden'),
      },
    },
  },
  careLanding: {
    emptyTitle: t('Nothing here yet', 'Aún no hay nada aquí'),
    emptyBody: t(
      "Your plan's care services will appear here.",
      'Los servicios de atención de su plan aparecerán aquí.',
    ),
  },
  virtualCareHub: {
    sectionHeader: t(
      `# Care from wherever you are

Not sure what you need? [Check your symptoms](/${Screen.SYMPTOM_CHECKER_WEBVIEW}) first, or [find care near you](/${Screen.FIND_CARE_WEBVIEW}). In an emergency, call 911.`,
      `# Atención desde cualquier lugar

¿No sabe qué necesita? Primero [revise sus síntomas](/${Screen.SYMPTOM_CHECKER_WEBVIEW}) o [busque atención cerca de usted](/${Screen.FIND_CARE_WEBVIEW}). En una emergencia, llame al 911.`,
    ),
    connectNow: t('Connect now', 'Conectarse ahora'),
    cards: {
      HEADWAY: {
        title: t('Therapy and mental health', 'Terapia y salud mental'),
        body: t(
          'Meet by video with a therapist or psychiatrist who fits you, often within two days.',
          'Reúnase por video con un terapeuta o psiquiatra adecuado para usted, a menudo en dos días.',
        ),
      },
      PVO_WITH_URGENT_CARE: {
        title: t('Urgent care by video', 'Atención de urgencia por video'),
        body: t(
          'A Pellora Online doctor sees you day or night, for a cold, a rash or a fever.',
          'Un médico de Pellora Online le atiende de día o de noche por un resfriado, un sarpullido o fiebre.',
        ),
      },
      PVO_WITH_URGENT_CARE_PRIMARY_CARE: {
        title: t('Urgent and primary care by video', 'Atención primaria y de urgencia por video'),
        body: t(
          'See a Pellora Online doctor day or night, or have one as your regular doctor for checkups and prescriptions.',
          'Vea a un médico de Pellora Online de día o de noche, o tenga uno como médico habitual para chequeos y recetas.',
        ),
      },
    },
  },
  disclaimerPopUp: disclaimerTexts(t),
  pvoWebview: { close: t('Close virtual visit', 'Cerrar la visita virtual') },
}));

/**
 * Taken from the English tree, so a text added above becomes part of the type that the context
 * uses, with no second declaration to keep in step.
 */
export type CareContent = typeof defaultContent.EN;
