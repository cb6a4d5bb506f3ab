/*
 * Provides the comparison of care options, from a nurse call to the emergency room, with cost,
 * typical symptoms, wait and link text for each. The options form a table keyed by
 * GetCareOptionId, and the returned object adds the headings and the emergency advice shown around
 * it. Footnote marks are typed into the strings themselves, so these texts and the footnotes must
 * be changed together.
 */
import type { Translate } from '@core/content';
import { ProviderFinder } from '@core/models';

/**
 * Used as a value for the keys of the table; the type in the Record needs the qualified name.
 */
const { GetCareOptionId } = ProviderFinder;

interface CareOption {
  /**
   * A price level, not an amount: "$", "$$" or "$$$", or the word for free. The symbols bypass t
   * because they read the same in both languages.
   */
  cost: string;
  /** For which symptoms. */
  goodFor: string;
  /** Leads to the providers, or dials. */
  link: string;
  title: string;
  /**
   * A duration in words, or "None"; a raised number at its end belongs to the string.
   */
  wait: string;
}

// The raised numbers are those of the footnotes.
export const getCareNow = (t: Translate) => {
  // Each goodFor ends in ¹ and each dollar sign level in ⁶, while the waits run from ² for virtual
  // care to ⁵ for the emergency room. The nurse line carries no mark on its cost or wait.
  // Inserting a footnote in the middle therefore means renumbering the marks in both languages.
  // The Record makes the compiler reject an option left without texts.
  const options: Record<ProviderFinder.GetCareOptionId, CareOption> = {
    [GetCareOptionId.TALK_TO_NURSE]: {
      cost: t('Free', 'Gratis'),
      goodFor: t(
        'Questions about symptoms, medicines and where to go for care¹',
        'Preguntas sobre síntomas, medicamentos y dónde recibir atención¹',
      ),
      link: t('Call a Nurse', 'Llamar a enfermería'),
      title: t('Talk to a Nurse, 24/7', 'Hable con enfermería, 24/7'),
      wait: t('None', 'Ninguna'),
    },
    [GetCareOptionId.VIRTUAL_CARE]: {
      cost: '$⁶',
      goodFor: t(
        'Colds, allergies, rashes, pink eye and anxiety¹',
        'Resfriados, alergias, sarpullidos, conjuntivitis y ansiedad¹',
      ),
      link: t('Find Virtual Care', 'Buscar atención virtual'),
      title: t('Virtual Care', 'Atención virtual'),
      wait: t('10 minutes²', '10 minutos²'),
    },
    [GetCareOptionId.RETAIL_HEALTH_CLINIC]: {
      cost: '$⁶',
      goodFor: t(
        'Sore throats, earaches, minor burns and vaccinations¹',
        'Dolor de garganta o de oído, quemaduras leves y vacunas¹',
      ),
      link: t('Find a Retail Health Clinic', 'Buscar una clínica en tienda'),
      title: t('Retail Health Clinic', 'Clínica en tienda'),
      wait: t('20 minutes³', '20 minutos³'),
    },
    [GetCareOptionId.URGENT_CARE_CENTER]: {
      cost: '$$⁶',
      goodFor: t(
        'Sprains, cuts that need stitches, vomiting and high fever¹',
        'Esguinces, heridas que necesitan puntos, vómitos y fiebre alta¹',
      ),
      link: t('Find an Urgent Care Center', 'Buscar un centro de atención de urgencia'),
      title: t('Urgent Care Center', 'Centro de atención de urgencia'),
      wait: t('30 minutes⁴', '30 minutos⁴'),
    },
    [GetCareOptionId.EMERGENCY_ROOM]: {
      cost: '$$$⁶',
      goodFor: t(
        'Chest pain, trouble breathing, heavy bleeding and signs of a stroke¹',
        'Dolor en el pecho, dificultad para respirar, sangrado abundante y señales de un derrame cerebral¹',
      ),
      link: t('Find an Emergency Room', 'Buscar una sala de emergencias'),
      title: t('Emergency Room', 'Sala de emergencias'),
      wait: t('2 hours⁵', '2 horas⁵'),
    },
  };
  // The phone number is a plain string, the same for both languages.
  return {
    averageCost: t('Average Cost', 'Costo promedio'),
    averageWait: t('Average Wait', 'Espera promedio'),
    description: t(
      'If your life may be in danger, call 911 or go to the nearest emergency room. For anything else, compare your options.',
      'Si su vida puede estar en peligro, llame al 911 o vaya a la sala de emergencias más cercana. Para todo lo demás, compare sus opciones.',
    ),
    footNotes: t('View Footnotes', 'Ver las notas al pie'),
    goodChoice: t('A good choice for', 'Una buena opción para'),
    nurseLine: '1-800-555-0124',
    options,
    title: t('Get Care Now', 'Reciba atención ahora'),
  };
};
