/*
 * Supplies the dashboard widgets with bilingual wording along with the data each card needs: icon
 * or illustration, destination, feature and test id. Cards of a kind are built by their own
 * function against a shared interface, and widgetTexts gathers them beside the plain labels.
 * Features and rules are only recorded here; deciding which cards to show is up to the code that
 * reads them.
 */
import type { Translate } from '@core/content';
import { anyOf, type AuthorizationRule } from '@core/features';
import { AppUrl, Icon } from '@core/models';
import { claimSubmissionRule } from '@sdks/claims/contract';
import { DocumentsFeatures } from '@sdks/documents/contract';
import { IncentivesScreen } from '@sdks/incentives/contract';

import { DASHBOARD_TAGS, DashboardFeatures } from '../contract';
import type { DashboardIllustration } from '../illustrations';

/**
 * A small card with an icon and a label, no description. It takes a general authorization rule,
 * unlike IncentiveCard, which names one feature.
 */
interface ShortcutCard {
  appUrl?: AppUrl;
  /**
   * Absent on findCare and contactUs, which set no condition. The submitClaim card reuses the rule
   * exported by the claims SDK, so a change there applies to this shortcut too.
   */
  authorizationRule?: AuthorizationRule;
  icon: Icon;
  label: string;
  /**
   * Stays the same in both languages, so tests can find a card without knowing its label.
   */
  testId: string;
}

interface IllustratedCard {
  description: string;
  illustration: DashboardIllustration;
  testId: string;
  title: string;
}

/**
 * Adds to the illustrated card what is needed to open a destination and to report the tap.
 */
interface IncentiveCard extends IllustratedCard {
  adobeTag: string;
  appUrl: AppUrl;
  feature: DashboardFeatures;
  /**
   * Needed where two cards share one appUrl. Rewards and storefront both open INCENTIVES_LANDING
   * and differ only in path, MY_REWARDS against REEDEM_REWARDS; without it nothing would tell
   * their destinations apart.
   */
  params?: object;
}

const dashboardCards = (t: Translate): ShortcutCard[] => [
  {
    testId: 'findCare',
    label: t('Find care', 'Buscar atención'),
    icon: Icon.STETHOSCOPE,
    appUrl: AppUrl.FIND_CARE_SEARCH,
  },
  {
    testId: 'submitClaim',
    label: t('Submit a claim', 'Presentar reclamación'),
    icon: Icon.UPLOAD,
    appUrl: AppUrl.SUBMIT_CLAIMS,
    authorizationRule: claimSubmissionRule,
  },
  {
    testId: 'documents',
    label: t('Documents', 'Documentos'),
    icon: Icon.DOCUMENTS,
    appUrl: AppUrl.DOCUMENTS,
    authorizationRule: anyOf(DocumentsFeatures.DOCUMENTS),
  },
  { testId: 'contactUs', label: t('Get help', 'Pedir ayuda'), icon: Icon.CUSTOMER_SUPPORT, appUrl: AppUrl.CONTACT_US },
];

/**
 * A single card for challenges already under way, with no destination or feature of its own. Its
 * testId, activeChallenges, keeps it distinct from the challenges card below, which invites the
 * member to join one.
 */
const challenges = (t: Translate): IllustratedCard => ({
  title: t('Your active challenges', 'Sus desafíos activos'),
  description: t('Check your progress and keep going', 'Vea su progreso y siga adelante'),
  illustration: 'ACTIVE_CHALLENGE',
  testId: 'activeChallenges',
});

/**
 * The challenges card has its own appUrl and so needs no params.
 */
const incentiveCards = (t: Translate): IncentiveCard[] => [
  {
    feature: DashboardFeatures.SMART_REWARDS,
    title: t('Earn rewards', 'Gane recompensas'),
    description: t('Healthy activities that pay you back', 'Actividades saludables que le premian'),
    illustration: 'REWARDS',
    adobeTag: DASHBOARD_TAGS.ACTIONS.INCENTIVES.REWARDS,
    appUrl: AppUrl.INCENTIVES_LANDING,
    params: { path: IncentivesScreen.MY_REWARDS },
    testId: 'rewards',
  },
  {
    feature: DashboardFeatures.CHALLENGES,
    title: t('Join a challenge', 'Únase a un desafío'),
    description: t('Build a healthy habit with others', 'Cree un hábito saludable en compañía'),
    illustration: 'CHALLENGES',
    adobeTag: DASHBOARD_TAGS.ACTIONS.INCENTIVES.CHALLENGES,
    appUrl: AppUrl.INCENTIVES_CHALLENGES,
    testId: 'challenges',
  },
  {
    feature: DashboardFeatures.STOREFRONT,
    title: t('Spend your rewards', 'Use sus recompensas'),
    description: t('Choose gift cards and more', 'Elija tarjetas de regalo y más'),
    illustration: 'STOREFRONT',
    adobeTag: DASHBOARD_TAGS.ACTIONS.INCENTIVES.STOREFRONT,
    appUrl: AppUrl.INCENTIVES_LANDING,
    params: { path: IncentivesScreen.REEDEM_REWARDS },
    testId: 'storefront',
  },
];

/**
 * The order of widgetDescription carries meaning: for a member with both features, the virtual
 * access entry is met before the ADVANCE_ACCESS one, so its text should describe the same
 * destination the button picks. Reordering the entries changes the choice, not just the layout.
 * Each entry holds its feature in an array, which leaves room for several features sharing one
 * description. Note that challenges at the top level is a card, while incentives.challenges is
 * only a label.
 */
export const widgetTexts = (t: Translate) => ({
  advanceAccessWidget: {
    title: t('Care that costs you less', 'Atención que le cuesta menos'),
    reroraroLowerCost: t('Find lower-cost care', 'Buscar atención más económica'),
    // In the order in which the button looks for its destination.
    widgetDescription: [
      {
        feature: [DashboardFeatures.BREVANT_HEALTH_PROGRAM_VIRTUAL_ACCESS_PLUS],
        description: t(
          'See a doctor by video, often at no cost to you.',
          'Consulte a un médico por video, a menudo sin costo.',
        ),
      },
      {
        feature: [DashboardFeatures.ADVANCE_ACCESS],
        description: t(
          'Some primary care doctors near you have lower copays.',
          'Algunos médicos primarios cercanos tienen copagos más bajos.',
        ),
      },
    ],
  },
  challenges: challenges(t),
  dashboardCards: dashboardCards(t),
  incentives: {
    cards: incentiveCards(t),
    challenges: t('Challenges', 'Desafíos'),
    myRewards: t('Your rewards', 'Sus recompensas'),
    rewardsAndChallenges: t('Rewards and challenges', 'Recompensas y desafíos'),
  },
  myHealthDashboardWidget: {
    title: t('Small steps add up', 'Los pequeños pasos suman'),
    description: t(
      'Track your steps, meals and sleep, and set goals that suit you.',
      'Registre sus pasos, comidas y sueño, y fije metas a su medida.',
    ),
    buttonLabel: t('Go to My Health Dashboard', 'Ir a Mi Panel de salud'),
  },
  programs: {
    title: t('Programs', 'Programas'),
    description: t('Support for your health, included in your plan.', 'Apoyo para su salud, incluido en su plan.'),
    benefitsTitle: t('Programs for you', 'Programas para usted'),
    moreLink: t('View all', 'Ver todos'),
  },
});
