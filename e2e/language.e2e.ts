import { AppUrl } from '@core/models';

import type { App } from './support/App';
import { speak } from './support/language';
import { leaveWhileWaitingFor } from './support/lateAnswer';
import { MEMBER_SCREENS, openMemberScreen } from './support/memberScreens';
import { expect, test } from './support/test';

test.use({ reducedMotion: 'reduce' });

/** What can be read on every screen, each once it has come to rest. */
async function readEveryScreen(app: App): Promise<string[]> {
  const texts: string[] = [];
  for (const path of MEMBER_SCREENS) {
    await test.step(path, async () => {
      await openMemberScreen(app, path);
      const seen = await app.page.evaluate(() =>
        [...document.querySelectorAll('[dir], [role], [aria-label]')]
          .filter((element) => element.checkVisibility({ visibilityProperty: true }))
          .flatMap((element) => [
            element.ariaLabel ?? '',
            ...[...element.childNodes].map((node) => node.nodeValue ?? ''),
          ]),
      );
      texts.push(...seen.filter((text) => /\p{L}/u.test(text)).map((text) => `${path}: ${text}`));
    });
  }
  return texts;
}

for (const member of ['maria.alvarez', 'ruth.okafor', 'carla.reyes']) {
  test(`no text of the last language is left on a screen of ${member}`, async ({ app }) => {
    test.slow();
    await app.signIn(member);
    const before = await readEveryScreen(app);
    await speak(app, 'Español');
    await expect(app.page.locator('html')).toHaveAttribute('lang', 'es-US');
    const after = await readEveryScreen(app);

    // Names and the like are the same in both.
    await app.open();
    await app.sandbox.reset();
    await app.logInAs(member);
    await app.isSignedIn();
    const alone = await readEveryScreen(app);
    expect(after.length).toBeGreaterThan(500);
    expect(after.filter((text) => before.includes(text) && !alone.includes(text))).toEqual([]);
  });
}

test('an answer in the last language does not take the place of a newer one', async ({ app }) => {
  await app.signIn('ruth.okafor');
  await leaveWhileWaitingFor(
    app,
    'healthnews/categories*',
    () => app.link('/healthdashboard/newsfeed'),
    async () => {
      await speak(app, 'Español');
      await app.link('/healthdashboard/newsfeed');
      await app.sees('Más Comer sano');
    },
  );
  await app.sees('Más Comer sano');
  await app.doesNotSee('More Healthy Eating');
});

test('an open questionnaire asks on in the new language, with its answers', async ({ app, sandbox }) => {
  await app.signIn('ruth.okafor', '/questionnaire/welcome?questionnaireId=Questionnaire_8');
  await app.sees('How are you since you came home?');
  await speak(app, 'Español');
  await app.systemBack();
  await app.sees('¿Cómo está desde que volvió a casa?');
  await app.doesNotSee('How are you since you came home?');

  await app.press(/^(Comenzar|Continuar)/);
  const fever = app.page.getByRole('checkbox', { name: /^(Fiebre|Fever)$/ }).filter({ visible: true });
  await fever.click();
  await expect(fever).toBeChecked();
  await app.sees('Su recuperación');
  const loads = (await sandbox.requests('GET_QUESTIONNAIRE')).length;
  await speak(app, 'English');
  await app.systemBack();
  await app.sees('Your recovery');
  await app.sees(/^In an emergency, call 911 first/);
  await app.doesNotSee(/¿|recuperación/);
  await expect(fever).toBeChecked();
  expect(await sandbox.requests('GET_QUESTIONNAIRE')).toHaveLength(loads + 1);
});

test('the results of a search keep their name, in the new language', async ({ app, sandbox }) => {
  const title = app.byId('app.screen.title');
  await app.signIn('walter.brandt', `${AppUrl.FIND_CARE_SEARCH}?specialtyCode=25`);
  await expect(app.byId('searchResultsContent.count')).toBeVisible();
  const english = await title.textContent();
  await speak(app, 'Español');
  await app.systemBack();
  await expect(app.byId('searchResultsContent.count')).toHaveText(/^Se muestran/);
  await expect(title).not.toHaveText(english ?? '');
  const searches = (await sandbox.requests('SEARCH_CARE_SPECIALTY_V2')).length;
  await speak(app, 'English');
  await app.systemBack();
  await expect(title).toHaveText(english ?? '');
  expect((await sandbox.requests('SEARCH_CARE_SPECIALTY_V2')).length - searches).toBeLessThanOrEqual(1);
});
