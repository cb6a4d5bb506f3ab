import type { Locator } from '@playwright/test';

import type { App } from '../support/App';
import { MAILBOX_REFUSED } from './exceptions';
import type { Exception, TourWalk } from './types';

export const menu = (app: App) => app.menu(app.say('Benefits', 'Beneficios'));
const landing = (app: App) => app.link('/benefits/landing');

/** Opens a coverage by its code, from any benefits screen. */
export const coverage = (code: string) => async (app: App) => {
  await landing(app);
  await app.pressId(`benefits.landing.${code}`);
};

/** The chat offers its help to members who keep coming back to a plan, as these walks do. */
export const UNHELPED = { CHATBOT: false };

/** Leaves no control half hidden under the member switcher, where it would count as too small. */
export const scrollTo = (target: Locator) =>
  target.first().evaluate((node) => {
    node.scrollIntoView({ block: 'center' });
    const page = node.closest('[data-testid="benefits.summary"]');
    const edge = page?.querySelector('[data-testid="userToggle"]')?.getBoundingClientRect().bottom ?? 0;
    const boxes = [...(page?.querySelectorAll('button, [role="link"]') ?? [])].map((control) =>
      control.getBoundingClientRect(),
    );
    const covered = boxes.find(({ bottom, top }) => top < edge && bottom > edge);
    if (covered) page?.scrollBy(0, covered.top - edge);
  });

const unfold = (english: string, spanish: string, then?: [string, string]) => async (app: App) => {
  await app.press(app.say(english, spanish));
  await app.page.waitForTimeout(400);
  await scrollTo(then ? app.text(app.say(...then)) : app.control(app.say(english, spanish)));
};

export const closeDrawer = async (app: App) => {
  await app.page.keyboard.press('Escape');
  await app.page.locator('[aria-modal="true"]').waitFor({ state: 'detached' });
};

const FORMULARY_FALLS_BACK: Exception = {
  finding: /GET_BENEFITS_FORMULARY failed: offers no retry/,
  reason: 'The link then leads to the general drug list, so the member meets no failure.',
};

export const benefits: TourWalk[] = [
  {
    name: 'benefits, family plan',
    member: 'maria.alvarez',
    flags: UNHELPED,
    exceptions: [FORMULARY_FALLS_BACK],
    stops: [
      { screen: 'Benefits', go: menu },
      { screen: 'Medical summary', go: (app) => app.pressId('benefits.landing.MED') },
      { screen: 'More amounts', go: unfold('More amounts', 'Más montos') },
      { screen: 'Plan at a glance', go: unfold('Learn how your plan works', 'Conozca cómo funciona su plan') },
      { screen: 'Cost shares of a visit', go: (app) => app.press(app.say('Emergency Room', 'Sala de emergencias')) },
      {
        screen: 'Cost shares and exclusions',
        async go(app) {
          await closeDrawer(app);
          await app.press(app.say('Family Coinsurance', 'Familia Coseguro'));
          await unfold('Services Not Included', 'Servicios no incluidos')(app);
        },
      },
      {
        screen: 'Pharmacy tier',
        async go(app) {
          await coverage('PHAR')(app);
          await unfold('Tier 1', 'Nivel 1', ['Generic drugs', 'Medicamentos genéricos'])(app);
        },
      },
      {
        screen: 'Dental carryover',
        async go(app) {
          await coverage('DEN')(app);
          await unfold('Family Carryover Maximum', 'Familia Máximo transferible')(app);
        },
      },
      { screen: 'Accident coverage', go: coverage('SHA') },
      { screen: 'Life', go: coverage('LIF') },
      { screen: 'Prior authorization', go: (app) => app.link('/benefits/priorauthorization') },
    ],
  },
  {
    name: 'benefits, plan levels',
    member: 'devon.pike',
    stops: [
      { screen: 'Benefits', go: menu },
      { screen: 'Medical summary', go: coverage('MED') },
      { screen: 'Plan levels', go: (app) => scrollTo(app.byId('benefits.progressIndicator.current')) },
      {
        screen: 'Value based provider',
        go: (app) => scrollTo(app.byId('benefits.valueBasedProvider.viewPlanDocument')),
      },
      { screen: 'Plan details', go: (app) => scrollTo(app.byId('benefits.quorvaneBanner.contactUs')) },
      { screen: 'Cost shares of a visit', go: (app) => app.press(app.say('Urgent Care', 'Atención de urgencia')) },
    ],
  },
  {
    name: 'benefits, Medicare plan',
    member: 'walter.brandt',
    flags: { ONBOARDING_COMMERCIAL: true },
    stops: [
      { screen: 'Benefits, new plan', go: menu },
      {
        screen: 'Programs',
        go: (app) => app.byId('benefits.landing').getByText(app.say('Learn More', 'Más información')).click(),
      },
      { screen: 'Medical summary', go: coverage('MED') },
      { screen: 'Supplemental benefits', go: coverage('SUPPLEMENTAL') },
      { screen: 'Benefits and programs', go: (app) => scrollTo(app.byId('benefits.benefitsAndProgramsCard')) },
      {
        screen: 'Members',
        async go(app) {
          await coverage('MED')(app);
          await app.pressId('userToggle.more');
        },
      },
      {
        screen: 'Dismissing the new plan card',
        async go(app) {
          await closeDrawer(app);
          await landing(app);
          await app.press(app.say('Alert Dismiss button', 'Botón de descartar alerta'));
        },
      },
    ],
  },
  { name: 'benefits, no active plan', member: 'ian.mercer', stops: [{ screen: 'Benefits', go: menu }] },
  {
    name: 'benefits, Tolva static',
    member: 'felix.duarte',
    exceptions: [MAILBOX_REFUSED],
    stops: [
      { screen: 'Benefits', go: menu },
      { screen: 'Dental benefits', go: (app) => app.press(app.say('Dental Benefits', 'Beneficios dentales')) },
    ],
  },
  { name: 'benefits, Tolva portal', member: 'tanya.brooks', stops: [{ screen: 'Benefits', go: menu }] },
];
