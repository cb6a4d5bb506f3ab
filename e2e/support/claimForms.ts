/*
 * Fills in the supplemental benefit claim and the test-kit receipt through the app's labels and
 * test ids. Small helpers each work one select, radio group or calendar, and the longer ones chain
 * them in the order of the screens. A select or calendar must have closed before the next control
 * is used, so its helper ends by waiting for the confirm button to go. Labels come from `say`, so
 * `app.language` has to match the running app.
 */
import type { App } from './App';
import { answer, next, openSubmission, pickDateOfService, pickLatestDay, readBill } from './claimSubmission';
import { expect } from './test';

const dialogs = (app: App) => app.page.locator('[aria-modal="true"]');

/** Opens the select with this label and takes one of its options. */
export async function select(app: App, label: string, option: string): Promise<void> {
  // The label may be any part of the name. The last match counts, so a select in a drawer wins
  // over one of the same name earlier in the document.
  await app.page.getByRole('combobox', { name: label }).filter({ visible: true }).last().click();
  // The options open in a dialog of their own, which may lie over a drawer such as the provider's.
  await dialogs(app).last().getByRole('radio', { name: option }).first().click();
  await app.pressId('select.done');
  await expect(app.byId('select.done')).toHaveCount(0);
}

export async function chooseRadio(app: App, question: string, option: string): Promise<void> {
  const group = app.page.getByRole('radiogroup', { name: question }).filter({ visible: true });
  // The option has to begin the label, in the same case, and goes into the pattern unescaped. `No`
  // takes "No, thanks" but also "Not sure", and two matches in the group make the click fail.
  await group.getByRole('radio', { name: new RegExp(`^${option}`) }).click();
}

export const openCalendar = (app: App, label: string) =>
  app.press(`${app.say('Open the calendar', 'Abrir el calendario')}: ${label}`);

/** In the open calendar of a supplemental form. */
export async function pickToday(app: App): Promise<void> {
  // Takes the latest day on offer, which is today only where later days are disabled.
  await pickLatestDay(app);
  await app.pressId('active button');
  await expect(app.byId('active button')).toHaveCount(0);
}

export async function pickDates(app: App, ...labels: string[]): Promise<void> {
  for (const label of labels) {
    await openCalendar(app, label);
    await pickToday(app);
  }
}

export const goOn = (app: App) => app.pressId('claims.onlineSupplementalBenefitClaimSubmission.continueButton');

/** From the submission center to the question which benefit is claimed. */
export async function startSupplemental(app: App): Promise<void> {
  await app.pressId('claims.submissionCenter.SUBMIT_CLAIM');
  await answer(app, 'A supplemental benefit', 'Un beneficio suplementario');
  await app.sees(app.say('Which benefit', 'Qué beneficio'));
}

export const choosePatient = (app: App) => select(app, app.say('Patient', 'Paciente'), 'Maria');

export async function describeAccident(app: App): Promise<void> {
  const fill = (suffix: string, text: string) =>
    app.byId(`claims.onlineSupplementalBenefitAccidentalClaimForm.${suffix}`).fill(text);
  await select(app, app.say('first claim', 'primera reclamación'), app.say('Yes', 'Sí'));
  // `fill` keeps the outer blanks, so the field receives them in English only.
  await fill('natureOfInjuryInput', app.say(' Broken wrist ', 'Fractura de muñeca'));
  await openCalendar(app, app.say('Date of the accident', 'Fecha del accidente'));
  await pickToday(app);
  // The time stays as the picker first shows it, for nothing is chosen before the confirmation.
  await app.press(app.say('Choose a time', 'Elegir una hora'));
  await app.press(app.say('Select time', 'Elegir hora'));
  await fill('addressLine1Input', '12 Alder Lane');
  await fill('cityInput', 'Sacramento');
  await select(app, app.say('State', 'Estado'), 'California');
  await fill('zipCodeInput', '95816');
  await chooseRadio(app, app.say('kind of accident', 'tipo de accidente'), app.say('A fall', 'Una caída'));
  await chooseRadio(app, app.say('police', 'policía'), 'No');
  await chooseRadio(app, app.say('at work', 'trabajo'), 'No');
  await fill('descriptionInput', app.say('Slipped on the stairs.', 'Resbaló en la escalera.'));
}

/** Fills in the open drawer, and adds the provider. */
export async function addProvider(app: App): Promise<void> {
  const form = 'claims.onlineSupplementalBenefitClaimsSubmission.addOnlineSupplementalBenefitClaimsProviderForm';
  const fill = (suffix: string, text: string) => app.byId(`${form}.${suffix}`).fill(text);
  await fill('providerNameInput', 'Priya Raman');
  await app.pressId(`${form}.datePickerButton`);
  await pickToday(app);
  await fill('specialtyInput', app.say('Orthopedics', 'Ortopedia'));
  await fill('streetAddress1Input', '220 Marina Way');
  await fill('cityInput', 'Sacramento');
  await select(app, app.say('State', 'Estado'), 'California');
  await fill('zipCodeInput', '95816');
  await fill('phoneNumberInput', '9165550142');
  await app.pressId('claims.addEntry.add');
  // Hidden dialogs count too, so no other may remain beneath the drawer.
  await expect(dialogs(app)).toHaveCount(0);
}

/** From the claims tab to the receipt form of a test kit. */
export async function readReceipt(app: App): Promise<void> {
  await openSubmission(app);
  await app.pressId('claims.submissionCenter.SUBMIT_CLAIM');
  await answer(app, 'An at-home', 'Un kit de prueba');
  // `answer` has already pressed Next once. Without this wait, the press below could land on the
  // same question again instead of the screen after it.
  await expect(app.page.getByRole('radio').filter({ visible: true })).toHaveCount(0);
  await next(app);
  await app.press(/^No\b/);
  await pickDateOfService(app);
  await next(app);
  await app.sees(app.say('Before you start', 'Antes de comenzar'));
  await next(app);
  await readBill(app, 'test-kit');
  await app.sees(app.say('Check your receipt', 'Revise su recibo'));
}

export async function finishReceipt(app: App): Promise<void> {
  await select(app, app.say('Test brand', 'Marca de la prueba'), app.say('Other', 'Otra'));
  // Types key by key, so the field handles ten separate changes where `fill` would make one.
  await app.page
    .getByRole('textbox', { name: app.say('Name of the brand', 'Nombre de la marca') })
    .pressSequentially('Swiftcheck');
  await app.press(app.say('These tests are for', 'Estas pruebas son'));
}

export async function fillBankAccount(app: App, routingNumber: string, accountNumber: string): Promise<void> {
  await app.fill(app.say('Routing number', 'Número de ruta'), routingNumber);
  // A plain string would match anywhere in a label, and `fill` takes the first hit. The anchor
  // keeps out a label that merely contains these words, as a confirmation field's may.
  await app.fill(app.say(/^Account number/, /^Número de cuenta/), accountNumber);
  await app.fill(app.say('Confirm the account', 'Confirme el número'), accountNumber);
}

export async function fillAccountHolder(app: App): Promise<void> {
  await select(app, app.say('Account type', 'Tipo de cuenta'), app.say('Personal checking', 'corriente personal'));
  await app.fill(app.say('first name', 'Nombre del titular'), 'Maria');
  await app.fill(app.say('last name', 'Apellido del titular'), 'Alvarez');
}
