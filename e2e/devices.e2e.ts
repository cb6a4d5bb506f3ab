/*
 * Tests how activity data gets into the app: from a vendor's device, from the phone's own health
 * service, or typed in by hand, and how the charts then show it. Vendor pages appear in a frame or
 * a popup, so those tests work on two pages at once and wait for the app to react. Failures are
 * set up in the sandbox or on the browser's route before the press that meets them, and what was
 * entered is expected to survive. Recorded request bodies prove what was really sent. Steps within
 * a test share one session and build on the state that the earlier ones left.
 */
import type { App } from './support/App';
import { loseAnswer } from './support/lateAnswer';
import { expect, test } from './support/test';

const device = (app: App, type: string) => app.byId(`engagement.devices.${type}`);

/**
 * Gives an id and not a locator, so that it fits both `byId` and `pressId`.
 */
const report = (part: string) => `engagement.activityTracking.${part}`;

/**
 * Takes the first day that the dialog offers, whichever it is, so no test depends on today's date.
 * The form must be open, and the day counts once it is confirmed.
 */
async function chooseDay(app: App) {
  await app.press('Choose a date');
  await app.page.getByRole('dialog').getByRole('radio').first().click();
  await app.press('Select Date');
}

/**
 * Goes in by way of the dashboard, and returns when a device is visible, so callers can press one
 * at once. It can be called again within a test to start over.
 */
async function openDevices(app: App, member = 'walter.brandt') {
  await app.signIn(member, '/healthdashboard');
  await app.pressId('engagement.activityTracking.manageDevices');
  await expect(device(app, 'garmin')).toBeVisible();
}

test('a member connects a device, settles what it tracks, and removes it', async ({ app, sandbox }) => {
  await openDevices(app);
  // No frame exists yet. The locator is resolved at each use and so serves every opening of the
  // vendor's page below.
  const vendor = app.page.frameLocator('iframe');

  await test.step('cancelled at the vendor, or closed: nothing is added', async () => {
    await app.pressId('engagement.devices.garmin');
    await vendor.getByRole('link', { name: 'Cancel' }).click();
    await app.sees('Garmin was not connected.');
    await app.pressId('engagement.devices.garmin');
    // The vendor's page must be there before it is closed; otherwise the step would try a page
    // that had not yet loaded.
    await expect(vendor.getByRole('link', { name: 'Allow' })).toBeVisible();
    await app.press('Close');
    await expect(device(app, 'garmin')).not.toBeChecked();
  });

  await test.step('allowed: it takes over sleep', async () => {
    await app.pressId('engagement.devices.garmin');
    await vendor.getByRole('link', { name: 'Allow' }).click();
    await app.sees('Choose what Garmin keeps track of.');
    await app.press('Save');
    await app.sees('Garmin is now connected.');
    await expect(device(app, 'garmin')).toBeChecked();
    // Without a request `update` is undefined, and the comparison fails with a readable message
    // instead of a thrown error. Saving the choice hands over sleep and no other metric.
    const [update] = await sandbox.requests('UPDATE_METRIC_INTEGRATIONS');
    expect(update?.body).toEqual({ metrics: [{ name: 'sleep', selectedDeviceType: 'garmin' }] });
  });

  await test.step('of two devices for sleep, the other can be chosen', async () => {
    await app.link('/engagement/activityTracking');
    await app.pressId('engagement.activityTracking.tab.sleep');
    await app.press('Withings');
    await app.press('Update');
    await app.sees('The device for your sleep has been changed.');
    await expect(app.page.getByRole('radio', { name: 'Withings' })).toBeChecked();
    await expect(app.page.getByRole('img', { name: /^Sleep/ })).toBeVisible();
    // The next step presses a device again, so this one has to return to the list.
    await app.link('/engagement/devices/add');
  });

  await test.step('a refused removal is told', async () => {
    // `times: 1` limits the refusal to the first press; the second passes this route and really
    // removes the device. The closing `*` lets a query follow the path.
    await app.page.route('**/disconnect/garmin*', (route) => route.fulfill({ status: 500 }), { times: 1 });
    await app.pressId('engagement.devices.garmin');
    await app.sees('We couldn’t remove Garmin.');
    // Nothing was removed, so the box must stay checked and must not run ahead of the answer.
    await expect(device(app, 'garmin')).toBeChecked();
    await app.pressId('engagement.devices.garmin');
    await app.sees('Garmin has been removed.');
    await expect(device(app, 'garmin')).not.toBeChecked();
  });
});

test('a page that refuses to be embedded opens in the browser, and the app goes on when it is done', async ({
  app,
}) => {
  await openDevices(app);
  // The wait for the popup starts together with the press, because a popup that opens before
  // anyone listens would be missed.
  const [page] = await Promise.all([app.page.waitForEvent('popup'), app.pressId('engagement.devices.fitbit')]);
  await app.sees(/Your browser shows the page of Fitbit/);
  await page.getByRole('link', { name: 'Allow' }).click();
  await app.sees('Choose what Fitbit keeps track of.');
  // The app has already gone on while the browser page was still open, so closing it here is
  // tidying up and not what triggers the next screen.
  await page.close();
});

test('Health Connect connects with what is allowed', async ({ app, sandbox }) => {
  await app.simulate({ os: 'android' });
  await openDevices(app, 'walter.brandt');
  await app.pressId('engagement.devices.android_health_connect');
  await app.press('Connect Health Connect');
  // Refusing everything must not end in a connection: the app says that it can read nothing and
  // lets the member ask again.
  await app.page.getByRole('button', { name: "Don't allow" }).click();
  await app.sees(/does not let us read anything yet/);

  await app.press('Try Again');
  for (const name of ['weight', 'sleep']) await app.page.getByRole('checkbox', { name }).uncheck();
  // Names match by part and regardless of case, so without `exact` this would also find "Don't
  // allow".
  await app.page.getByRole('button', { name: 'Allow', exact: true }).click();
  // The two that were unchecked are named as missing, and the member may still continue with the
  // rest.
  await app.sees(/We can’t read your sleep, weight/);
  await app.press('Continue');
  await app.sees('Health Connect is now connected.');
  await expect(device(app, 'android_health_connect')).toBeChecked();
  // Once connected, this entry is checked but cannot be pressed off, unlike a vendor's device.
  await expect(device(app, 'android_health_connect')).toBeDisabled();
  const [update] = await sandbox.requests('UPDATE_METRIC_INTEGRATIONS');
  // With weight and sleep unchecked, calories and steps are left, and the refused ones must not be
  // claimed for this device.
  expect(update?.body).toEqual({
    metrics: ['calories', 'steps'].map((name) => ({ name, selectedDeviceType: 'android_health_connect' })),
  });

  // A phone that is started anew has never asked.
  await openDevices(app, 'walter.brandt');
  // The member's connection is still listed, but this phone has to ask for permission again, so
  // both a checked box and the setup are expected.
  await expect(device(app, 'android_health_connect')).toBeChecked();
  await app.sees('How to set up Health Connect');
  await app.press('Connect this phone');
  await app.press('Connect Health Connect');
  await app.page.getByRole('button', { name: 'Allow', exact: true }).click();
  await app.press('Save');
  await app.sees('Health Connect is now connected.');
  await app.doesNotSee('Connect this phone');
});

test('Apple Health connects with all that it has, and sends what it recorded earlier', async ({ app }) => {
  await app.simulate({ os: 'ios' });
  await app.signIn('ruth.okafor', '/engagement/devices/add');
  await app.pressId('engagement.devices.apple_health');
  await app.press('Connect Apple Health');
  await app.page.getByRole('button', { name: 'Allow', exact: true }).click();
  await app.sees('Apple Health is now connected.');
  await expect(device(app, 'apple_health')).toBeChecked();
  await app.link('/engagement/activityTracking');
  await app.press('Is something missing?');
  await app.press('Send My Past Data');
  await app.doesNotSee('Your device history');
});

test('a chart goes back in time, and a failed one can be tried again', async ({ app, sandbox }) => {
  // Fails each request until `heal()`, so the error cannot vanish through a silent retry.
  await sandbox.fail({ operation: 'GET_ACTIVITY_TRACKING_METRICS', kind: 'status', status: 500 });
  await app.signIn('walter.brandt', '/healthdashboard');
  await app.pressId('engagement.activityTracking.sleep');
  await app.sees('There was a problem loading your device data');
  await sandbox.heal();
  await app.press('Try Again');

  const chart = app.page.getByRole('img', { name: /^Sleep/ });
  await expect(chart).toBeVisible();
  // Goes nine weeks back from the current one. The chart is an image, so its accessible name is
  // where the data can be read.
  for (let week = 0; week < 9; week++) await app.press('Previous Date');
  await expect(chart).toHaveAccessibleName(/asleep/);
  await app.pressId('engagement.activityTracking.year');
  await expect(chart).toHaveAccessibleName(/January: .*asleep/);

  // Two kinds of empty chart are told apart: steps invites the member to sync, nutrition merely
  // says that there is no data.
  await app.pressId('engagement.activityTracking.tab.steps');
  await app.sees('Sync Your Stats');
  await app.pressId('engagement.activityTracking.tab.nutrition');
  await app.sees('No data for this time');
});

test('a report by hand counts in the chart, keeps to the day’s limit, and survives a failure', async ({
  app,
  sandbox,
}) => {
  await app.signIn('ruth.okafor', '/engagement/activityTracking');
  await app.pressId('engagement.activityTracking.report');
  await app.page.getByRole('radio', { name: 'Steps' }).click();
  // Sent without a day, the form must say what is missing and move the focus to the control that
  // mends it.
  await app.pressId('engagement.activityTracking.submit');
  await app.sees('Choose a date');
  await expect(app.byId(report('calendarIcon'))).toBeFocused();

  await chooseDay(app);
  const steps = app.byId('engagement.activityTracking.steps');
  await steps.fill('40000');
  await app.sees('A day counts up to 30,000 steps');
  await app.pressId('engagement.activityTracking.submit');
  // 40000 is above the limit of 30,000, so the press must not have sent a request.
  expect(await sandbox.requests('selfReportedActivityRequest')).toEqual([]);

  await steps.fill('4000');
  await sandbox.fail({ operation: 'selfReportedActivityRequest', kind: 'status', status: 500 });
  await app.pressId('engagement.activityTracking.submit');
  await app.sees('We couldn’t send your report.');
  // The amount must outlast the failure, since the next submit sends it without typing it again.
  await expect(steps).toHaveValue('4000');
  await sandbox.heal();
  // The report counts once, though its answer gets lost.
  await loseAnswer(app.page, '**/selfreportedactivities');
  await app.pressId('engagement.activityTracking.submit');
  await app.pressId('engagement.activityTracking.month');
  // Two submits failed to bring back an answer, but the total stays 4,000; a report counted twice
  // would read 8,000.
  await expect(app.page.getByRole('img', { name: /^Steps.*4,000 steps/ })).toBeVisible();
  await app.sees('Includes what you reported: 4,000 steps');
});

test('sleep, meals and minutes are reported by hand too', async ({ app, sandbox }) => {
  await app.signIn('ruth.okafor', '/engagement/selfReported?activityId=SLEEP');
  // Needs the matching form open. Waiting for the thanks makes sure that the report is through
  // before the next link leaves the form.
  const send = async (amount: string, value: string) => {
    await chooseDay(app);
    await app.byId(report(amount)).fill(value);
    await app.pressId(report('submit'));
    await app.sees('Thank you. Your report has been sent.');
  };
  // A day over 24 hours is refused while typing; `send` then replaces the 25 with 7.
  await app.byId(report('hours')).fill('25');
  await app.sees('A day has 24 hours');
  await send('hours', '7');
  await app.link('/engagement/selfReported?activityId=NUTRITION');
  await send('calories', '1800');
  await app.link('/engagement/selfReported?activityId=MNTLY_ACT');
  // The second press would choose what it happens to hit.
  await app.byId(report('activityDropdown')).getByRole('spinbutton').dblclick();
  await app.press('Yoga');
  await send('minutes', '30');
  const bodies = (await sandbox.requests('selfReportedActivityRequest')).map(({ body }) => JSON.stringify(body));
  // The bodies are compared as text, so the order of entries matters, and typed text must arrive
  // as a number: "7" becomes 7. An activity and its minutes are two entries of the same list.
  expect(bodies).toEqual([
    expect.stringContaining('"activityInfo":[{"hours":7}]'),
    expect.stringContaining('"activityInfo":[{"calories":1800}]'),
    expect.stringContaining('"activityInfo":[{"reportedActivityCode":"YOGA"},{"minutes":30}]'),
  ]);
});

test('brushing is saved for the day that is chosen and seen, and outlasts a failure', async ({ app, sandbox }) => {
  await app.signIn('ruth.okafor', '/engagement/activityTracking');
  await app.pressId('engagement.activityTracking.tab.dental');
  const brush = app.byId('engagement.dental.brush');
  const save = app.byId('engagement.dental.save');
  // Day 3 is the Wednesday of the week on show, as its accessible name confirms further down.
  const wednesday = app.byId('engagement.dental.day.3');
  await brush.fill('2');
  await expect(save).toBeEnabled();
  // The amount belongs to a chosen day. In another week that day is out of sight, so saving must
  // stay off until a day is picked there. The earlier week also makes Wednesday a past day
  // whatever today is.
  await app.press('Previous Date');
  await expect(save).toBeDisabled();

  await wednesday.click();
  await sandbox.fail({ operation: 'selfReportedActivityRequest', kind: 'status', status: 500 });
  await save.click();
  await app.sees('We couldn’t save your day.');
  await expect(brush).toHaveValue('2');
  await sandbox.heal();
  await save.click();
  await app.sees('Your day has been saved.');
  await expect(wednesday).toHaveAccessibleName(/^Wednesday.*2 times brushed/);
  await wednesday.click();
  await brush.fill('3');
  // The answer is lost once, yet the member is told that the day is saved and need not press
  // again.
  await sandbox.fail({ operation: 'selfReportedActivityRequest', kind: 'lost', times: 1 });
  await save.click();
  await app.sees('Your day has been saved.');
  await expect(wednesday).toHaveAccessibleName(/^Wednesday.*3 times brushed/);
  // Zero is a value to be saved, not an empty field. The space before it keeps "10 times brushed"
  // from matching.
  await brush.fill('0');
  await save.click();
  await expect(wednesday).toHaveAccessibleName(/^Wednesday.* 0 times brushed/);
});

test('a representative sees the devices and changes none', async ({ app, sandbox }) => {
  await app.signIn('grace.whitlock', '/engagement/devices/add');
  await expect(device(app, 'garmin')).toBeDisabled();
  await app.link('/engagement/selfReported?activityId=SLEEP');
  await expect(app.byId('engagement.activityTracking.submit')).toBeDisabled();
  // Reads are allowed, so what counts is any other method on the device and report paths.
  const writes = (await sandbox.requests()).filter(({ path }) => /deviceintegration|selfreported/.test(path));
  expect(writes.filter(({ method }) => method !== 'GET')).toEqual([]);
});
