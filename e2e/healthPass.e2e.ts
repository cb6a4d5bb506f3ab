/*
 * Tests the health pass: agreeing to the photo terms, adding pictures of the vaccination card and
 * hiding its details. The welcome drawer and the agreement come before the first photo, after
 * which each picture is reviewed before it is uploaded. Camera access is granted to the browser
 * beforehand, so only the app's own question remains to be answered.
 */
import { takePhoto } from './support/idCard';
import { expect, test } from './support/test';

for (const member of ['maria.alvarez', 'tanya.brooks']) {
  test(`${member} agrees once, and her photos and hidden details outlast a restart`, async ({ app, context }) => {
    await context.grantPermissions(['camera']);
    await app.signIn(member, '/healthpass');
    await app.pressId('healthPass.welcomeDrawer.next');
    await app.pressId('healthPass.welcomeDrawer.addPhoto');
    await app.pressId('healthPass.permissionModal.agree');
    await takePhoto(app);
    await app.pressId('healthPass.review.add');
    await expect(app.byId('healthPass.front.photo')).toBeVisible();
    await app.sees('Dose 2 · 05/07/2021');
    // The expression is passed as text because it reads a global of the page that the test's types
    // don't know. The words printed on the card must not turn up in the recorded calls.
    expect(await app.page.evaluate('JSON.stringify(__vendorCalls)')).not.toContain('Vaccination Record');

    await app.pressId('healthPass.covidPass.editButton');
    await app.press('Hide vaccine details');
    await expect(app.control('Hide vaccine details')).toBeChecked();

    // Signing in again stands for the restart. No drawer is pressed this time, since the agreement
    // was given before.
    await app.signIn(member, '/healthpass');
    await expect(app.byId('healthPass.front.photo')).toBeVisible();
    await app.sees('You have hidden the vaccine details');
    await app.doesNotSee('Dose 2');

    // The other side needs no new agreement, and adding it must not replace the front.
    await app.pressId('healthPass.back');
    await takePhoto(app);
    await app.pressId('healthPass.review.add');
    await expect(app.byId('healthPass.back.photo')).toBeVisible();
    await expect(app.byId('healthPass.front.photo')).toBeVisible();
  });
}

test('a photo that shows no card is sent only if the member insists, and stays when the upload fails', async ({
  app,
  context,
  sandbox,
}) => {
  await context.grantPermissions(['camera']);
  // The recognised text has nothing to do with a vaccination card, which makes the app ask before
  // sending.
  await app.simulate({ recognizedText: ['Weekly groceries'] });
  await app.signIn('maria.alvarez', '/healthpass');
  await app.pressId('healthPass.welcomeDrawer.next');
  await app.pressId('healthPass.welcomeDrawer.addPhoto');
  await app.pressId('healthPass.permissionModal.agree');
  await takePhoto(app);
  await app.pressId('healthPass.review.add');
  await app.sees('Is this the front of your card?');
  // Nothing may be uploaded while the question is open.
  expect(await sandbox.requests('UPLOAD_HEALTH_PASS_IMAGE')).toEqual([]);

  await sandbox.fail({ kind: 'status', operation: 'UPLOAD_HEALTH_PASS_IMAGE', status: 500, times: 1 });
  await app.press('Use it anyway');
  await app.sees('We couldn’t add your photo');
  // The photo is still under review after the failure, so it is added without taking it again. The
  // question comes up once more.
  await app.pressId('healthPass.review.add');
  await app.press('Use it anyway');
  await expect(app.byId('healthPass.front.photo')).toBeVisible();
});

test('on Tolva, whose photos are filed under the account, none can be added to a child’s pass', async ({ app }) => {
  await app.sandbox.setFlags('tanya.brooks', { HEALTHPASS_DEPENDENTS: true });
  await app.signIn('tanya.brooks', '/healthpass');
  await app.pressId('healthPass.welcomeDrawer.next');
  await app.pressId('healthPass.welcomeDrawer.notNow');
  // The member's own pass does offer a photo, so its absence further down is due to the child's
  // pass.
  await expect(app.byId('healthPass.covidPass.addPhoto')).toBeVisible();

  await app.press('Jaden Brooks');
  // Waiting for the child's message makes sure that the pass has changed before the button is
  // counted.
  await app.sees('We have no claims for a COVID-19 vaccine yet.');
  await expect(app.byId('healthPass.covidPass.addPhoto')).toHaveCount(0);
});
