/*
 * Tests the health dashboard and its news in a browser, from opening them to reading, saving,
 * searching and choosing interests. Each test signs a member in and acts through app, which finds
 * things by visible text or by test id, while sandbox sets the flags, answers and failures that
 * the app meets. Those have to be set before the step whose request they are meant for. Locators
 * are looked up anew at each use, so one constant serves before and after a change of page.
 */
import { expect, test } from './support/test';

test('the dashboard opens from the home screen and the menu', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await app.pressId('myHealthDashboardWidget.goToMyHealthDashboardButton');
  await app.sees('Ten quick breakfasts for busy mornings');

  await app.tab('Home');
  await app.menu('My Health Dashboard');
  await app.sees('More health news');
});

test('a member with nothing left to do is led to the dashboard', async ({ app, sandbox }) => {
  await sandbox.setFlags('maria.alvarez', { WELCOME_DASHBOARD: false });
  // An empty list of action items is what brings up the caught-up message pressed below.
  await sandbox.answer('GET_RECOMMENDED_ACTION_ITEMS', { actionList: [] });
  await app.signIn('maria.alvarez');
  await app.pressId('dashboard.actionItems.caughtUpMessageContainer');
  await expect(app.byId('healthDashboard.landing')).toBeVisible();
});

test('a module that fails leaves the others standing, and loads again', async ({ app, sandbox }) => {
  // Only one request fails, so the press of "Try again" further down gets a normal answer.
  await sandbox.fail({ kind: 'status', operation: 'GET_HEALTH_NEWS_TOPICS', status: 503, times: 1 });
  await app.signIn('maria.alvarez', '/healthdashboard');
  await app.sees('Health check-ins');
  await app.sees('Your next step');
  // The two neighbouring modules have been seen by now, so the missing heading is the failed
  // module and not a page that is still loading.
  await app.doesNotSee('Health news');
  await app.press('Try again');
  await app.sees('Health news');
});

test('the preventive care guide and a link lead to the news', async ({ app }) => {
  await app.signIn('maria.alvarez', '/preventivecare');
  await app.pressId('preventiveCareGuide.whatsnew.button');
  await app.sees('Recommended for you');
  await app.back();
  await expect(app.byId('preventiveCareGuide.whatsnew.button')).toBeVisible();
});

test('a category grows by whole pages, and what is saved in it shows as saved everywhere', async ({ app }) => {
  await app.signIn('maria.alvarez', '/healthdashboard/newsfeed');
  const headings = app.byId('healthNews.item');
  await expect(headings.first()).toContainText('Living with high blood pressure');
  await app.pressId('healthNews.category.HEALTHY_EATING');

  // Three of the 24 are not for her plan.
  const items = app.byId('healthNews.item');
  // The list grows from 8 to 17 to 21, that is by 9 and then by 4, and ends at 24 − 3 = 21. The
  // uneven steps are expected, because entries outside her plan are left out.
  await expect(items).toHaveCount(8);
  await app.press('Load more');
  await expect(items).toHaveCount(17);
  await app.press('Load more');
  await expect(items).toHaveCount(21);
  // With all 21 shown there is nothing more to fetch, so the button has to go.
  await expect(app.control('Load more')).toHaveCount(0);

  // In the list the switch carries the title in its name, which tells it from the switches of the
  // other articles.
  const save = app.page.getByRole('switch', { name: 'Save: Protein from plants' });
  await save.click();
  await expect(save).toBeChecked();
  await app.press('Protein from plants');
  // On the article itself the switch is called just "Save". Without exact, Playwright matches part
  // of a name, and "Save: …" switches would fit as well.
  await expect(app.page.getByRole('switch', { exact: true, name: 'Save' })).toBeChecked();

  await app.link('/healthdashboard/newsfeed');
  await app.press('Saved');
  await app.sees('Protein from plants');
  // Switching off in the saved list asks for confirmation, so each removal takes two presses.
  await app.press('Save: Protein from plants');
  await app.press('Remove');
  await app.doesNotSee('Protein from plants');
  // One more article was saved without this test having done it. The pattern takes it whatever its
  // title, and the list is empty afterwards.
  await app.press(/^Save: /);
  await app.press('Remove');
  // The pressed control disappears with the last entry, so the focus has to move to the message
  // for keyboard and screen reader users to keep their place.
  await expect(app.text(/^You have not saved anything/)).toBeFocused();
});

test('the news have the sections that a member’s plan comes with', async ({ app }) => {
  const dental = app.page.getByRole('heading', { name: 'Dental health' });
  const manager = app.page.getByRole('heading', { name: 'From your care manager' });
  await app.signIn('maria.alvarez', '/healthdashboard/newsfeed');
  await expect(manager).toBeVisible();
  await expect(dental).toBeVisible();
  // The second member logs in within the same session, so sections kept from the first one would
  // show up here.
  await app.signOut();
  await app.logInAs('felix.duarte');
  await app.isSignedIn();
  await app.link('/healthdashboard/newsfeed');
  // This section is expected for both members. Waiting for it first makes the count of zero below
  // mean that the feed has loaded without the dental section.
  await expect(manager).toBeVisible();
  await expect(dental).toHaveCount(0);
});

test('a search finds both catalogues, dental results first, and starts afresh for another word', async ({ app }) => {
  await app.signIn('maria.alvarez', '/healthdashboard/newsfeed');
  await app.pressId('healthNews.headerSearch');
  // Filling replaces the earlier query, and the search starts only with Enter.
  const search = async (query: string) => {
    const field = app.byId('healthNewsSearchInput.searchInput');
    await field.fill(query);
    await field.press('Enter');
  };
  const results = app.byId('healthNews.listItem');

  await search('your');
  await app.sees('4 results');
  // The dental article has to lead the 4 results, which come from both catalogues.
  await expect(results.first()).toContainText('Diabetes and your gums');
  await search('');
  await app.sees('We found nothing for your search');
  // The earlier 4 results must be cleared, not left standing under the message.
  await expect(results).toHaveCount(0);
});

test('an open topic and an open search follow the language, however far they have been read', async ({ app }) => {
  await app.signIn('maria.alvarez', '/healthdashboard/newsfeed');
  // The language page opens on top of the current one, so a single step back returns to the topic
  // or search that was left open.
  const speak = async (language: string) => {
    await app.link('/applanguage');
    await app.press(language);
  };
  const items = app.byId('healthNews.item');
  await app.pressId('healthNews.category.HEALTHY_EATING');
  await app.press('Load more');
  // Waiting for the second page makes sure that the topic has been read beyond its first page when
  // the language changes.
  await expect(items).toHaveCount(17);
  await app.sees('Snacks that keep you full');
  await speak('Español');
  await app.back();
  await app.sees('Bocadillos que le quitan el hambre');
  await app.doesNotSee('Snacks that keep you full');
  // The topic starts again at its first page: 17 items before the change, 8 after it. Keeping the
  // old ones would mix two languages in one list.
  await expect(items).toHaveCount(8);

  // The search goes the other way, from Spanish to English, and must ask again for the query that
  // is still open.
  await app.pressId('healthNews.headerSearch');
  const field = app.byId('healthNewsSearchInput.searchInput');
  await field.fill('Diabetes');
  await field.press('Enter');
  await app.sees('La diabetes y sus encías');
  await speak('English');
  await app.back();
  await app.sees('Diabetes and your gums');
  await app.doesNotSee('La diabetes y sus encías');
});

test('a failed save of the interests keeps the choices', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', '/healthdashboard/newsfeed');
  await app.press('Update your interests');
  const choice = app.page.getByRole('checkbox', { name: 'Healthy teeth' });
  await choice.click();

  // The failure is set after the choice is made and just before saving, and it is used up by the
  // first attempt.
  await sandbox.fail({ kind: 'status', operation: 'UPDATE_HEALTH_INTERESTS', status: 503, times: 1 });
  // The anchors keep the pattern from matching longer names that begin with "Save".
  await app.press(/^Save$/);
  await app.press('Okay');
  // The tick must survive the failed attempt, because the next save is pressed without choosing
  // again.
  await expect(choice).toBeChecked();
  await app.press(/^Save$/);
  // The form closes only after a successful save. Waiting for that means the next press opens it
  // afresh, and the tick seen then is not left over from the old form.
  await app.doesNotSee('Your health interests');
  await app.press('Update your interests');
  await expect(choice).toBeChecked();
});

test('a video that the host knows by its id plays, and a care manager’s article opens', async ({ app }) => {
  await app.signIn('maria.alvarez', '/healthdashboard/newsfeed');
  await app.press('After your hospital stay');
  // The player sits in an iframe, whose content page locators don't reach, hence the frame
  // locator.
  await expect(
    app.page.frameLocator('iframe').getByRole('heading', { name: 'After your hospital stay' }),
  ).toBeVisible();

  await app.link('/healthdashboard/newsfeed');
  await app.pressId('healthNews.headerSearch');
  await app.press('Exercise');
  await app.press('Stretch at your desk');
  await app.pressId('healthNews.video.preview');
  // Whether a video runs is a property of the element and not an attribute. The check is repeated
  // until playback has begun.
  await expect(app.page.locator('video')).toHaveJSProperty('paused', false);
  await app.press('Close the video');
  // Closing must remove the element altogether, so that no sound goes on behind the article.
  await expect(app.page.locator('video')).toHaveCount(0);
});
