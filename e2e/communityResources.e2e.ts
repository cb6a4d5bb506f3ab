/*
 * Takes a member through the search for local help programs, from a place and a category to the
 * details of one result, and checks that another member gets an embedded outside search instead.
 * The numbers expected on the way depend on the sandbox's programs near one ZIP code.
 */
import { expect, test } from './support/test';

test('from a ZIP code and a category, through pages and filters, to the hours and map of a program', async ({
  app,
  context,
}) => {
  // The permission and the position have to be set before the location is asked for.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 37.8, longitude: -122.28 });
  await app.signIn('maria.alvarez');
  await app.menu('Community Resources');
  await app.press('Use my location');
  await app.sees('Oakland, CA');
  await app.back();

  // The first code is too short, the second has five digits but belongs to no known place.
  for (const [zipCode, message] of [
    ['958', 'Enter a 5-digit ZIP code.'],
    ['00000', "We couldn't find that ZIP code."],
  ] as const) {
    await app.fill('ZIP code', zipCode);
    await app.press('Find programs');
    await app.sees(message);
  }
  await app.fill('ZIP code', '94607');
  await app.press('Find programs');
  await app.sees('Oakland, CA');

  await app.press('Food');
  const results = app.byId('communityResources.result');
  await expect(results).toHaveCount(20);
  await app.press('Show more programs');
  await expect(results).toHaveCount(25);
  await app.doesNotSee('Show more programs');

  await app.press('Filter');
  await app.press('Children');
  await app.press('Adults');
  await app.press('Apply filters');
  await app.sees('8 programs near 94607');
  await app.page.getByRole('group', { name: 'Adults' }).getByRole('button').click();
  // Both choices together leave 8 programs, so removing one widens the result to 17.
  await app.sees('17 programs near 94607');

  await results.first().click();
  await app.sees('Summer youth program');
  await app.press('Hours');
  await app.sees('8:30 AM - 5:00 PM');
  await app.press('Close');
  await app.press(/^Location$/);
  await expect(app.page.getByRole('dialog').getByRole('img', { name: '120 Alder Street' })).toBeVisible();
  await app.sees('Get directions');
});

test('a Tolva member gets the outside search', async ({ app }) => {
  await app.signIn('tanya.brooks', '/communityresources');
  await expect(app.page.locator('iframe').filter({ visible: true })).toHaveAttribute('src', /\/web\//);
  await app.doesNotSee('ZIP code');
});
