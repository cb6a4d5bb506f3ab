import type { App } from './App';
import { expect } from './test';

export const next = (app: App) => app.press(app.say(/^Next$/, /^Siguiente$/));

export async function openSubmission(app: App): Promise<void> {
  await app.pressId('app.tab.CLAIMS_TAB');
  await app.link('/claims/submit');
}

/** Chooses an answer of the center's questions, and goes on. */
export async function answer(app: App, english: string, spanish: string): Promise<void> {
  await app.press(new RegExp(`^${app.say(english, spanish)}.*\\d`));
  await next(app);
}

/** Picks the latest day that the open calendar offers. */
export const pickLatestDay = (app: App) =>
  app.page.locator('[data-testid^="datePicker.day."]:not([aria-disabled="true"])').last().click();

export async function pickDateOfService(app: App): Promise<void> {
  await app.pressId('claims.dateOfService.button');
  await pickLatestDay(app);
}

/** From the submission center to the attach step of a doctor's visit. */
export async function startClaim(app: App): Promise<void> {
  await app.pressId('claims.submissionCenter.SUBMIT_CLAIM');
  await answer(app, 'Medical care', 'Atención médica');
  await answer(app, 'A doctor’s visit', 'Una consulta o');
  await toAttachStep(app);
}

/** From a fresh start to the same step. */
export async function signInAndStartClaim(app: App): Promise<void> {
  await app.signIn('maria.alvarez');
  await openSubmission(app);
  await startClaim(app);
}

/** From a fresh start to the medical claim form of the one member who has left it half-filled. */
export async function resumeSavedClaim(app: App): Promise<void> {
  await app.signIn('devon.pike');
  await openSubmission(app);
  await app.press('Finish your saved claim');
  await app.press('Continue');
}

/** From the end of the center's questions. */
export async function toAttachStep(app: App): Promise<void> {
  await app.sees(app.say('Have your itemized bill ready', 'Tenga a mano su factura'));
  await next(app);
  await pickDateOfService(app);
  await next(app);
  await app.sees(app.say('Before you start', 'Antes de comenzar'));
  await next(app);
  await app.sees(app.say('Who is the patient?', '¿Quién es el paciente?'));
  await next(app);
}

/** Attaches one of the sandbox's sample bills, by the name of its outcome. */
export async function attachBill(app: App, sample: string): Promise<void> {
  const name = `bill-${sample}.pdf`;
  const bill = await fetch(`${app.sandbox.url}/files/sample-bills/${name}`);
  await app.pressId('claims.attachFile.attachButton');
  await chooseFile(app, name, 'application/pdf', Buffer.from(await bill.arrayBuffer()));
}

/** In the open attach drawer. */
export async function chooseFile(app: App, name: string, mimeType: string, buffer: Buffer): Promise<void> {
  const chooser = app.page.waitForEvent('filechooser');
  await app.press(app.say('Choose a file', 'Elegir un archivo'));
  await (await chooser).setFiles({ buffer, mimeType, name });
  await expect(app.control(new RegExp(`^${name}`))).toBeVisible();
}

/** Goes back to the attach step, and leaves it empty. */
export async function backToAttachStep(app: App, screens: number): Promise<void> {
  for (let left = screens; left > 0; left--) await app.back();
  await app.press(app.say(/^Remove bill-/, /^(Quitar|Eliminar) bill-/));
}

/** From the attach step to wherever the reading of the bill leads. */
export async function readBill(app: App, sample: string): Promise<void> {
  await attachBill(app, sample);
  await next(app);
  await app.sees(app.say('We’ve read your document', 'Ya leímos su documento'));
  await next(app);
}

/** From the medical claim form to the last step. */
export async function finishForm(app: App): Promise<void> {
  await app.sees(app.say('Check what we read', 'Revise lo que leímos'));
  await next(app);
  await app.sees(app.say('Step 3 of 5', 'Paso 3 de 5'));
  for (const no of await app.control(/^No\b/).all()) await no.click();
  await next(app);
  await app.sees(app.say('Contact and reimbursement', 'Contacto y reembolso'));
}

export async function submitClaim(app: App): Promise<void> {
  await app.press(app.say('I confirm that this claim', 'Confirmo que esta reclamación'));
  await app.press(app.say(/^Submit claim$/, /^Presentar reclamación$/));
}
