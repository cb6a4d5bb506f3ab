import { settle } from '../support/activity';
import type { App } from '../support/App';
import { closeDrawer, coverage, menu, scrollTo, UNHELPED } from './benefits';
import { back, press, pressIds, steps } from './steps';
import type { Exception, TourWalk } from './types';

const show = (testId: string) => (app: App) => scrollTo(app.byId(testId));
const type = (english: string, spanish: string) => (app: App) =>
  app.byId('benefits.search.input').fill(app.say(english, spanish));
const index = press('Covered Services', 'Servicios cubiertos');
const checkStatus = pressIds('benefits.selfconfirmation.button');

async function acceptTerms(app: App) {
  await app.sandbox.setFlags('theo.nakamura', UNHELPED);
  await app.logInAs('theo.nakamura');
  await app.page.getByRole('switch').click();
  await app.pressId('auth.login.termsOfUse.continue');
  await app.isSignedIn();
}

/** The app tells the date by the back end's answers. */
async function signInDuringEnrollment(app: App) {
  const date = new Date(new Date().getFullYear(), 9, 15, 12).toUTCString();
  await app.page.route('**/api/**', async (route) => {
    const response = await route.fetch().catch(() => undefined);
    await (response ? route.fulfill({ headers: { ...response.headers(), date }, response }) : route.abort());
  });
  await app.logInAs('walter.brandt');
  await app.isSignedIn();
}

/** For a member who has two coverages of one kind. */
const secondCoverage = (code: string) => async (app: App) => {
  await app.link('/benefits/landing');
  await app.byId(`benefits.landing.${code}`).nth(1).click();
};

const BROWSER_BAR: Exception = {
  finding: /^(Assistance|Partner) site: cut off: "(Employer select|Sus beneficios con nuestro socio|127\.0\.0\.1:\d+)"/,
  pass: 'narrow',
  reason: 'Like any browser’s, the bar gives a page’s title and its host one line each.',
};

export const benefitDetails: TourWalk[] = [
  {
    name: 'benefit details, search',
    member: 'maria.alvarez',
    flags: UNHELPED,
    exceptions: [BROWSER_BAR],
    stops: [
      { screen: 'Categories', go: steps(menu, pressIds('benefits.landing.MED'), pressIds('benefits.search.input')) },
      { screen: 'Suggestions', go: steps(type('therapy', 'terapia'), press('Show More', 'Mostrar más')) },
      { screen: 'Results', go: (app) => app.byId('benefits.search.input').press('Enter') },
      { screen: 'Procedures', go: press('View Procedures', 'Ver procedimientos') },
      {
        screen: 'On to the provider search',
        go: (app) => app.page.getByRole('dialog').getByRole('link').first().click(),
      },
      {
        screen: 'Filters',
        go: steps(
          pressIds('benefitSummary.reroRaroConfirmationPopup.returnToBenefitsButton'),
          pressIds('benefitsNlp.results.filter'),
        ),
      },
      { screen: 'Result details', go: steps(closeDrawer, pressIds('benefits.benefitNlpSummary.summaryDetailPress')) },
      { screen: 'No results', go: steps(back, type('zebra', 'cebra'), (app) => app.page.keyboard.press('Enter')) },
      { screen: 'Documents and tools', go: steps(press('Cancel', 'Cancelar'), show('benefits.planDocuments')) },
      {
        screen: 'Definitions',
        go: steps(press('Plan Definitions', 'Definiciones del plan'), show('benefits.tools.MED')),
      },
      { screen: 'Covered services', go: index },
      { screen: 'Cost shares', go: press('Physical Therapy', 'Terapia física') },
      {
        screen: 'Service limit',
        go: steps(press('Shared Service Limit', 'Límite de servicio compartido'), show('benefits.serviceLimit')),
      },
      { screen: 'Costs by visit', go: steps(back, press('Acupuncture', 'Acupuntura')) },
      {
        screen: 'Dental benefit',
        go: steps(coverage('DEN'), index, press('Bitewing X-Rays', 'Radiografías de mordida')),
      },
      { screen: 'Dollar limit', go: steps(back, press('Orthodontics', 'Ortodoncia'), show('benefits.serviceLimit')) },
      { screen: 'Vision', go: steps(coverage('VSN'), press('Eye Exams', 'Exámenes de la vista')) },
      { screen: 'Vision limits', go: show('benefits.visionServiceLimit') },
      { screen: 'Assistance program', go: coverage('EAP') },
      { screen: 'Assistance site', go: press('Go to Website', 'Ir al sitio web') },
    ],
  },
  {
    name: 'benefit details, Medicare',
    member: 'walter.brandt',
    flags: UNHELPED,
    stops: [
      { screen: 'Essential extras', go: steps(menu, coverage('essentialExtras')) },
      { screen: 'Transportation', go: pressIds('benefits.extras.TRANSPORTATION') },
      { screen: 'Confirm the choice', go: press('Choose This Benefit', 'Elegir este beneficio') },
      {
        screen: 'Groceries',
        go: steps(
          press('Cancel', 'Cancelar'),
          (app) => settle(app.page),
          closeDrawer,
          pressIds('benefits.extras.HEALTHY_GROCERIES'),
        ),
      },
      {
        screen: 'Allowance',
        go: steps(closeDrawer, coverage('SUPPLEMENTAL'), press('Over-the-Counter Items', 'Artículos de venta libre')),
      },
      { screen: 'Denied benefit', go: steps(back, press('Pest Control', 'Control de plagas'), checkStatus) },
      {
        screen: 'Self-confirmation',
        go: steps(back, press('Healthy Meals', 'Comidas saludables'), checkStatus, (app) =>
          app.page.locator('[aria-modal="true"]').waitFor(),
        ),
      },
      {
        screen: 'Medicare benefit',
        go: steps(closeDrawer, coverage('MED'), index, press('Speech Therapy', 'Terapia del habla')),
      },
      {
        screen: 'Pharmacy link',
        go: steps(coverage('PHAR'), (app) => scrollTo(app.control(app.say('View pharmacy tools', 'Ver herramientas')))),
      },
      { screen: 'Dental vendor', go: coverage('DEN') },
      { screen: 'Vision vendor', go: coverage('VSN') },
    ],
  },
  {
    name: 'benefit details, retiree',
    member: 'ruth.okafor',
    flags: UNHELPED,
    stops: [
      { screen: 'Covered services', go: steps(menu, coverage('MED'), index) },
      {
        screen: 'Suggestions',
        go: steps(type('speech', 'habla'), (app) => app.sees(app.say('Speech Therapy', 'Terapia del habla'))),
      },
      {
        screen: 'Retiree benefit',
        go: steps(press('Speech Therapy', 'Terapia del habla'), press('View benefit', 'Ver beneficio')),
      },
      { screen: 'Dental vendor', go: coverage('DEN') },
      { screen: 'Vision vendor', go: coverage('VSN') },
    ],
  },
  {
    name: 'benefit details, partners',
    member: 'devon.pike',
    flags: UNHELPED,
    exceptions: [BROWSER_BAR],
    stops: [
      { screen: 'Pharmacy carve-out', go: steps(menu, coverage('PHAR')) },
      {
        screen: 'Partner site',
        go: steps(pressIds('benefits.carveOut.link'), (app) => app.byId('webViewContainer').waitFor()),
      },
      { screen: 'Vision carve-out', go: steps(closeDrawer, coverage('VSN')) },
      { screen: 'Dental courtesy link', go: coverage('DEN') },
      { screen: 'Partner integration', go: secondCoverage('PHAR') },
    ],
  },
  {
    name: 'benefit details, small group',
    expectedError: 'PEDIATRIC_PLAN_ADULT_MEMBER',
    stops: [
      { screen: 'Suppressed dental', go: steps(acceptTerms, menu, coverage('DEN')) },
      { screen: 'Vision for children only', go: coverage('VSN') },
    ],
  },
  {
    name: 'benefit details, annual enrollment',
    stops: [
      { screen: 'Annual notice', go: steps(signInDuringEnrollment, menu, coverage('MED')) },
      { screen: 'Next year’s documents', go: press('View Documents', 'Ver documentos') },
    ],
  },
  {
    name: 'benefit details, new to Medicare',
    member: 'nora.lindqvist',
    exceptions: [
      {
        finding: /^Welcome: GET_RECOMMENDED_ACTION_ITEMS failed: offers no retry/,
        reason: 'Home refreshes its list beneath this screen, and offers the retry itself.',
      },
    ],
    stops: [
      {
        screen: 'Welcome',
        go: steps(press('Get to know your benefits', 'Conozca sus beneficios'), show('onboarding.benefits.video')),
      },
      { screen: 'Costs and programs', go: (app) => scrollTo(app.text(app.say('More for You', 'Más para usted'))) },
    ],
  },
  {
    name: 'benefit details, new to Medicaid',
    member: 'nia.carver',
    flags: { ORGAN_DONOR_REGISTRY: false },
    stops: [
      {
        screen: 'Welcome',
        go: steps(
          press('Get the Most Out of Your Account', 'Aproveche al máximo su cuenta'),
          pressIds('medicaidOnboarding.section.idCard'),
        ),
      },
    ],
  },
];
