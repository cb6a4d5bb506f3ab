/*
 * Two walks through spending accounts: one opens accounts of several kinds with their terms and a
 * transaction, the other shows a member without any. The layout depends on the size of the window,
 * so some steps are taken only on a small one. Drawers are closed by the stop that follows them.
 */
import type { App } from '../support/App';
import { isDesktop, isWide } from '../support/phone';
import type { TourWalk } from './types';

/**
 * Puts the shared prefix before a name: `accountDetails-termsButton` becomes
 * `spending-accounts-accountDetails-termsButton`.
 */
const id = (name: string) => `spending-accounts-${name}`;
/**
 * Gives a step and presses nothing yet. `open('fsa')` will press
 * `spending-accounts-accountSelection-account-fsa`, which needs the list of accounts on the
 * screen.
 */
const open = (account: string) => (app: App) => app.pressId(id(`accountSelection-account-${account}`));
const backTo = (account: string) => async (app: App) => {
  // A large window has the list beside the account.
  if (!isDesktop(app)) await app.back();
  await open(account)(app);
};

export const spendingAccounts: TourWalk[] = [
  {
    name: 'spending accounts',
    member: 'maria.alvarez',
    exceptions: [
      {
        finding: /label-content-name-mismatch.*spending-accounts-ac/,
        reason: 'An account is spoken as one sentence, which holds each of the texts that its row shows.',
      },
    ],
    stops: [
      { screen: 'Accounts', go: (app) => app.menu(app.say('Spending Accounts', 'Cuentas de gastos')) },
      { screen: 'Account', go: open('fsa') },
      {
        screen: 'Account figures',
        async go(app) {
          // A large window shows them from the start.
          if (!isWide(app)) await app.pressId(id('integratedOverview-accountDetails-header'));
        },
      },
      { screen: 'Account terms', go: (app) => app.pressId(id('accountDetails-termsButton')) },
      {
        screen: 'Transaction',
        async go(app) {
          // Closes the terms, which would otherwise lie over the transactions. The key works in
          // both languages and at each window size.
          await app.page.keyboard.press('Escape');
          await app.press(app.say('Show details', 'Mostrar detalles'));
        },
      },
      { screen: 'Billing terms', go: (app) => app.pressId(id('transactionDetails-viewTermsButton')) },
      {
        screen: 'Account with one figure',
        async go(app) {
          await app.page.keyboard.press('Escape');
          await backTo('hra')(app);
        },
      },
      { screen: 'Partner account', go: backTo('dcfsa') },
      { screen: 'Vendor account', go: backTo('commuter') },
      { screen: 'Future account', go: backTo('fsa-next') },
      {
        screen: 'Past accounts',
        async go(app) {
          // The tabs belong to the list, which a smaller window hides behind the open account.
          if (!isDesktop(app)) await app.back();
          await app.tab(app.say('Past', 'Anteriores'));
        },
      },
      { screen: 'Past account', go: open('fsa-last') },
    ],
  },
  {
    name: 'spending accounts, none',
    member: 'owen.castell',
    stops: [{ screen: 'No accounts', go: (app) => app.link('/spendingaccounts') }],
  },
];
