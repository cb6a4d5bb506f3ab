/*
 * Runs one signed-out journey twice, with geolocation granted and refused, and expects the same
 * centers both times. It picks a plan and state, filters the list by borough, then switches to the
 * map, where a pin decides which card is shown.
 */
import { expect, test } from './support/test';

for (const isLocationAllowed of [true, false]) {
  test(`signed out in New York, with location ${isLocationAllowed ? 'allowed' : 'refused'}: borough, list, map and card`, async ({
    app,
    context,
  }) => {
    // An empty list grants nothing, while the position below is set in both runs, so the
    // permission is their only difference.
    await context.grantPermissions(isLocationAllowed ? ['geolocation'] : []);
    await context.setGeolocation({ latitude: 40.68, longitude: -73.98 });
    await app.open();
    await app.pressId('auth.loginSelect.tolva');
    await app.pressId('auth.loginSelect.state');
    await app.press(/^New York/);
    await app.pressId('auth.login.menu');
    await app.press('Community Service Centers');

    await app.press('Brooklyn');
    const cards = app.byId('quillonServiceCenters.center');
    await expect(cards).toHaveText([/Flatbush/, /Sunset Park/, /Bedford-Stuyvesant/]);
    await app.press('Show legend');
    await app.sees('Ferry');

    await app.press(/^Map$/);
    await expect(cards).toHaveCount(0);
    await app.press('Sunset Park');
    await expect(cards).toHaveText([/517 Harrow Street/]);
    await app.press('Flatbush');
    await expect(cards).toHaveText([/930 Corwin Avenue/]);
    // Pressing the selected pin again closes its card.
    await app.press('Flatbush');
    await expect(cards).toHaveCount(0);
  });
}
