/*
 * Gives a short list of advice cards in the language of the given t, each with a title and a
 * description and, where it applies, a subtitle or a link into the app.
 */
import type { Translate } from '@core/content';
import { AppUrl, Engagement } from '@core/models';

interface Information {
  description: string;
  /**
   * Optional as a whole: a card has either all three parts of a link or none. The first card leads
   * to the care search through an AppLink, the second has no link.
   */
  link?: { lnkText: string; ssoType: Engagement.SsoType; url: string };
  subTitle?: string;
  title: string;
}

/** What helps with every kind of cancer. */
export const cancerInformation = (t: Translate): Information[] => [
  {
    description: t(
      'A diagnosis brings many questions. Write them down before each visit, and take somebody along who listens too.',
      'Un diagnóstico trae muchas preguntas. Anótelas antes de cada visita, y lleve a alguien que escuche con usted.',
    ),
    link: {
      lnkText: t('Find a specialist', 'Buscar un especialista'),
      ssoType: Engagement.SsoType.AppLink,
      url: AppUrl.FIND_CARE_SEARCH,
    },
    title: t('Just diagnosed', 'Tras el diagnóstico'),
  },
  {
    description: t(
      'Nausea, tiredness and worry can all be treated. Tell your care team about them early.',
      'Las náuseas, el cansancio y la preocupación se pueden tratar. Cuénteselo pronto a su equipo médico.',
    ),
    subTitle: t('Side effects', 'Efectos secundarios'),
    title: t('During treatment', 'Durante el tratamiento'),
  },
];
