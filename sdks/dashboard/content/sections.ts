/*
 * Describes the cards in the dashboard's plan, health and pharmacy sections: their bilingual
 * wording, where they lead and who may see them. One builder per section returns its cards in
 * display order, and sectionTexts gathers them under a single section key. The cards are plain
 * data, so nothing is checked here; the feature rules, line of business and routes are left for
 * the reader of the cards to apply. A new card therefore needs its conditions stated on the card
 * itself.
 */
import type { Translate } from '@core/content';
import { anyOf, type AuthorizationRule, CoreFeatures } from '@core/features';
import { AppUrl, Business } from '@core/models';
import * as Dashboard from '@core/models/dashboard';
import { BenefitsFeatures } from '@sdks/benefits/contract';
import { CareFeatures } from '@sdks/care/contract';
import { CareGapFeatures } from '@sdks/caregaps/contract';
import { CareTeamFeatures } from '@sdks/careteam/contract';
import { ChatbotFeatures } from '@sdks/chatbot/contract';
import { IncentivesFeatures } from '@sdks/incentives/contract';
import { MyHealthRecordsFeatures } from '@sdks/myhealthrecords/contract';
import { PreventiveCareGuideFeatures } from '@sdks/preventivecare/contract';
import { RenewalsFeatures } from '@sdks/renewals/contract';

import { BENEFITS_ONBOARDING_ROUTE, DashboardFeatures, DashboardUrlConfig } from '../contract';

/**
 * Shortens the card lists below. Destructuring an enum yields only its runtime value and not a
 * type, which is why SectionCard spells out Dashboard.ActionItem.Subcategory in full.
 */
const { LinkType, Subcategory } = Dashboard.ActionItem;

/**
 * The shape shared by the cards of all three sections. Wording is already in one language by the
 * time a card exists, because the builders call t while making it.
 */
export interface SectionCard {
  /**
   * Names the features that a card depends on. Leave it out for a card that needs no feature of
   * its own, as the pharmacy cards do.
   */
  authorizationRule?: AuthorizationRule;
  /** The one line of business that has the card. */
  business?: Business;
  /**
   * Identifies the card independently of language, so use this and not the title to find or
   * compare cards. Each id appears on a single card across the three lists.
   */
  id: Dashboard.ActionItem.Subcategory;
  /** An app link unless it says otherwise. */
  linkType?: Dashboard.ActionItem.LinkType;
  /** The card leads to the first of these that the app can open, and is left out when there is none. */
  routes: string[];
  subtitle: string;
  title: string;
}

/**
 * Two cards are tied to Business.TOLVA: the rewards hub and the Medicaid renewal. The renewal card
 * is also the only one here that sets linkType, since its route comes from DashboardUrlConfig and
 * is an external address instead of an app screen. Changing that route to an AppUrl would mean
 * removing the linkType too. Its rule lists two features, one from the renewals SDK and one from
 * core, because either can stand for renewals.
 */
const benefitsCards = (t: Translate): SectionCard[] => [
  {
    id: Subcategory.PLANS,
    title: t('Plan details', 'Detalles del plan'),
    subtitle: t("What's covered and what you pay", 'Qué está cubierto y cuánto paga'),
    routes: [AppUrl.BENEFITS_LANDING],
    authorizationRule: anyOf(ChatbotFeatures.BENEFITS, BenefitsFeatures.BENEFITS_STATIC),
  },
  {
    id: Subcategory.CLAIMS,
    title: t('Claims and payments', 'Reclamaciones y pagos'),
    subtitle: t('See what your plan has paid', 'Vea lo que ha pagado su plan'),
    routes: [AppUrl.CLAIMS_LANDING],
    authorizationRule: anyOf(ChatbotFeatures.CLAIMS),
  },
  {
    id: Subcategory.DIGITAL_CARE_GUIDE,
    title: t('Your care guide', 'Su guía de atención'),
    subtitle: t('A short walk through your plan', 'Un breve recorrido por su plan'),
    routes: [],
    authorizationRule: anyOf(DashboardFeatures.ONBOARDING_MEDICARE),
    business: Business.COMMERCIAL,
  },
  {
    id: Subcategory.MEDICARE_ONBOARDING_GUIDE,
    title: t('New to Medicare', 'Primeros pasos en Medicare'),
    subtitle: t('What to do in your first weeks', 'Qué hacer en sus primeras semanas'),
    routes: [BENEFITS_ONBOARDING_ROUTE],
    authorizationRule: anyOf(DashboardFeatures.ONBOARDING_MEDICARE),
  },
  {
    id: Subcategory.BENEFITS_REWARD_HUB,
    title: t('Healthy rewards', 'Recompensas saludables'),
    subtitle: t('Earn rewards for healthy habits', 'Gane premios por cuidar su salud'),
    routes: [AppUrl.INCENTIVES_LANDING],
    authorizationRule: anyOf(IncentivesFeatures.INCENTIVES),
    business: Business.TOLVA,
  },
  {
    id: Subcategory.RENEW_MEDICAID_COVERAGE_LINK,
    title: t('Renew your coverage', 'Renueve su cobertura'),
    subtitle: t('Keep your Medicaid benefits', 'Conserve sus beneficios de Medicaid'),
    linkType: LinkType.EXTERNAL_LINK,
    routes: [DashboardUrlConfig.MEDICAID_RENEWAL],
    authorizationRule: anyOf(RenewalsFeatures.RENEWALS, CoreFeatures.RENEWALS_EXPIRATION_BANNER),
    business: Business.TOLVA,
  },
];

/**
 * The order of routes matters on the care team card. The care team screen comes first and the
 * primary care provider screen second, so a member whose app can't open the first is taken to the
 * second, and the card disappears only if neither opens. Its rule likewise names a feature from
 * each of the two SDKs, care and careteam. None of these cards names a business or a linkType, so
 * they are app links for all lines of business.
 */
const healthCareCards = (t: Translate): SectionCard[] => [
  {
    id: Subcategory.FIND_CARE,
    title: t('Doctors and facilities', 'Médicos y centros'),
    subtitle: t('Search your network and compare costs', 'Busque en su red y compare costos'),
    routes: [AppUrl.CARE_LANDING],
    authorizationRule: anyOf(CareFeatures.PROVIDER_FINDER),
  },
  {
    id: Subcategory.CARE_TEAM,
    title: t('Your care team', 'Su equipo de atención'),
    subtitle: t('See or change your primary doctor', 'Vea o cambie su médico primario'),
    routes: [AppUrl.CARE_TEAM, AppUrl.PRIMARY_CARE_PROVIDER],
    authorizationRule: anyOf(CareFeatures.CARE_TEAM, CareTeamFeatures.CARE_TEAM_SDK),
  },
  {
    id: Subcategory.HEALTH_NEEDS_SCREENING,
    title: t('Screenings and vaccines', 'Exámenes y vacunas'),
    subtitle: t("What's recommended at your age", 'Lo que se recomienda a su edad'),
    routes: [AppUrl.PREVENTIVE_CARE_GUIDE],
    authorizationRule: anyOf(PreventiveCareGuideFeatures.PREVENTIVE_CARE_GUIDE),
  },
  {
    id: Subcategory.HEALTH_ADVOCACY,
    title: t('Tips for your health', 'Consejos para su salud'),
    subtitle: t('Topics to raise with your doctor', 'Temas para hablar con su médico'),
    routes: [AppUrl.CARE_GAP],
    authorizationRule: anyOf(CareGapFeatures.CARE_GAP),
  },
  {
    id: Subcategory.HEALTH_RECORDS,
    title: t('Health records', 'Historia médica'),
    subtitle: t('Results, medicines and visits', 'Resultados, medicamentos y visitas'),
    routes: [AppUrl.MY_HEALTH_RECORDS],
    authorizationRule: anyOf(MyHealthRecordsFeatures.MY_HEALTH_RECORDS),
  },
];

/**
 * These cards carry no authorization rule, so whether the app can open the route is the only
 * condition stated on them. Each has a single route and thus no fallback.
 */
const pharmacyCards = (t: Translate): SectionCard[] => [
  {
    id: Subcategory.PRESCRIPTIONS,
    title: t('Prescriptions', 'Recetas'),
    subtitle: t('All your medicines in one place', 'Todos sus medicamentos en un lugar'),
    routes: [AppUrl.PRESCRIPTIONS],
  },
  {
    id: Subcategory.PRESCRIPTION_REFILLS,
    title: t('Refill and renew', 'Resurtir y renovar'),
    subtitle: t('Order before you run out', 'Pida antes de que se le acabe'),
    routes: [AppUrl.REFILL_RENEW],
  },
  {
    id: Subcategory.PRESCRIPTION_ORDERS,
    title: t('Track an order', 'Rastrear un pedido'),
    subtitle: t('See when your delivery arrives', 'Vea cuándo llega su entrega'),
    routes: [AppUrl.PRESCRIPTION_ORDER_STATUS],
  },
];

/** Without a title of its own, the section is headed by the pharmacy's logotype. */
const pharmacy = (t: Translate): { cards: SectionCard[]; logoLabel: string; subtitle?: string; title?: string } => ({
  cards: pharmacyCards(t),
  logoLabel: t('KestrovaRx Pharmacy', 'Farmacia KestrovaRx'),
});

/**
 * The benefits and healthCare sections bring a title, while pharmacy returns only its cards and a
 * logoLabel. Its declared return type still lists title and subtitle as optional, so code can read
 * section.pharmacy.title and get undefined, where an inferred type would reject the property. Keep
 * that annotation if you inline or reshape the section.
 */
export const sectionTexts = (t: Translate) => ({
  prescriptionsTransferOpportunity: {
    notificationTitle: t('You could save with home delivery', 'Podría ahorrar con la entrega a domicilio'),
  },
  section: {
    benefits: { cards: benefitsCards(t), title: t('Your plan', 'Su plan') },
    healthCare: { cards: healthCareCards(t), title: t('Your health', 'Su salud') },
    pharmacy: pharmacy(t),
  },
});
