/*
 * Takes members through one continuous journey: agree, photograph the front, hide the vaccine
 * details, restart, photograph the back. The second sign-in acts as the restart, so whatever shows
 * after it must have been stored. Each step relies on the state left by the one before, and the
 * order can't change.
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
    // Serialising the recorded calls lets one substring check reach text nested at any depth in
    // their arguments.
    expect(await app.page.evaluate('JSON.stringify(__vendorCalls)')).not.toContain('Vaccination Record');

    await app.pressId('healthPass.covidPass.editButton');
    await app.press('Hide vaccine details');
    await expect(app.control('Hide vaccine details')).toBeChecked();

    await app.signIn(member, '/healthpass');
    await expect(app.byId('healthPass.front.photo')).toBeVisible();
    await app.sees('You have hidden the vaccine details');
    await app.doesNotSee('Dose 2');

    await app.pressId('healthPass.back');
    // No agreement is pressed before this photo, so a second request for it would stop the test
    // here.
    await takePhoto(app);
    await app.pressId('healthPass.review.add');
    await expect(app.byId('healthPass.back.photo')).toBeVisible();
    await expect(app.byId('healthPass.front.photo')).toBeVisible();
  });
}
