import type { App } from './support/App';
import { expect, test } from './support/test';

const PLAN_PROGRESS = 'GET_BENEFIT_PLAN_PROGRESS';

async function selectMember(app: App, name: string) {
  await app.pressId('userToggle.more');
  await app.page.locator('[aria-modal="true"]').getByText(name).click();
  await expect(app.page.locator('[aria-modal="true"]')).toHaveCount(0);
}

test('plan progress follows the chosen member, is read once, and the pharmacy tiers show', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez');
  await app.menu('Benefits');
  await app.pressId('benefits.landing.MED');
  const deductible = app.byId('benefits.planProgress.deductible');
  const maximum = app.byId('benefits.planProgress.outofpocketmaximum');
  await expect(deductible).toContainText('$1,810.00of $3,000.00Family');
  await expect(maximum).toContainText('of $10,000.00Family');

  await selectMember(app, 'Daniel Alvarez');
  await expect(deductible).toContainText('$385.00of $1,500.00Daniel Alvarez');
  await expect(maximum).toContainText('of $5,000.00Daniel Alvarez');

  const reads = (await sandbox.requests(PLAN_PROGRESS)).length;
  await app.back();
  await app.pressId('benefits.landing.MED');
  await expect(deductible).toContainText('$385.00');
  await selectMember(app, 'Family');
  await expect(deductible).toContainText('$1,810.00');
  expect(await sandbox.requests(PLAN_PROGRESS)).toHaveLength(reads);

  await app.byId('benefits.summary').getByRole('tab', { name: 'Pharmacy' }).click();
  await app.press('Family Tier 2');
  await app.sees('Preferred brand drugs');
  await app.sees('$35');
  await app.sees('Drug Formulary');
});

test('failed plan progress fails alone and loads again; missing progress is no failure', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', '/benefits/landing');
  await sandbox.fail({ kind: 'status', operation: PLAN_PROGRESS, status: 500 });
  await app.pressId('benefits.landing.MED');
  const alert = app.byId('benefits.planProgress.errorMessage');
  await expect(alert).toHaveText('We can’t show your plan progress right now.');
  await expect(app.control('Family Coinsurance')).toBeVisible();
  await expect(app.control('Emergency Room')).toBeVisible();

  await sandbox.heal();
  await app.pressId('benefits.planProgress.retry');
  await expect(app.byId('benefits.planProgress.deductible')).toContainText('$1,810.00');

  await sandbox.fail({ kind: 'status', operation: PLAN_PROGRESS, status: 404 });
  await selectMember(app, 'Daniel Alvarez');
  await expect(alert).toBeVisible();
  await expect(app.byId('benefits.planProgress.retry')).toHaveCount(0);
});
