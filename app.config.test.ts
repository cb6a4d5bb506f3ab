/*
 * Holds the native projects to what the app's code relies on: permissions, usage texts, link
 * filters and a few settings. The projects are read once before the tests into a shared variable,
 * which the tests only read. Lists of needs and of addresses serve as the expectation, and each
 * comparison works on manifest entries, plist keys or the text of the main activity.
 */
import { healthDataTypes } from '@platform/healthStore/types';
import type { Permission } from '@platform/permissions/types';
import { readNativeProjects } from '@testing/nativeProjects';

import { followLinksOnce } from './scripts/nativeProjects/followLinksOnce';

interface Need {
  android?: string[];
  /** The usage text that the system shows with its question. */
  ios?: string;
}

/** The system refuses at once, without asking the member, what the native project does not name. */
const permissionNeeds: Record<Permission, Need> = {
  camera: { android: ['CAMERA'], ios: 'Camera' },
  files: { android: ['READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'], ios: 'PhotoLibrary' },
  location: { android: ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'], ios: 'LocationWhenInUse' },
  notifications: { android: ['POST_NOTIFICATIONS'] },
};

/**
 * Needs that have no entry of their own in `Permission`. Both tables are spread into one object,
 * so a key used in both would drop the need from the first.
 */
const otherNeeds: Record<string, Need> = {
  biometrics: { android: ['USE_BIOMETRIC', 'USE_FINGERPRINT'], ios: 'FaceID' },
  healthStore: { android: healthDataTypes.map((type) => `READ_${type.toUpperCase()}`), ios: 'HealthShare' },
  network: { android: ['INTERNET'] },
  notificationSound: { android: ['VIBRATE'] },
  // What the system offers for a picture, in a document's preview and in a web page.
  savedPictures: { ios: 'PhotoLibraryAdd' },
  videoVisit: { android: ['MODIFY_AUDIO_SETTINGS', 'RECORD_AUDIO'], ios: 'Microphone' },
};

/**
 * Filled by `beforeAll`, so it can be read inside a test body but not while the tests are being
 * declared, as in the rows of `test.each`.
 */
let projects: Awaited<ReturnType<typeof readNativeProjects>>;

beforeAll(async () => {
  projects = await readNativeProjects();
});

test('the native projects name every permission that the code asks for, and no other', () => {
  const needs = Object.values({ ...permissionNeeds, ...otherNeeds });
  // Keeps the last part of the name, so `android.permission.health.READ_STEPS` is compared as
  // `READ_STEPS`.
  const named = projects.permissions.map((name) => name.split('.').at(-1));
  // Sets ignore order and duplicates, but still fail both on a permission that is missing and on
  // one that no need explains.
  expect(new Set(named)).toEqual(new Set(needs.flatMap(({ android = [] }) => android)));
  // `Camera` becomes `NSCameraUsageDescription`. A need without `ios`, such as notifications, adds
  // no key.
  const expected = new Set(needs.flatMap(({ ios }) => (ios ? `NS${ios}UsageDescription` : [])));
  for (const texts of [projects.infoPlist, projects.spanishTexts]) {
    // Other plist keys are left out here. A text that exists in English but not in Spanish fails
    // on the second round.
    expect(new Set(Object.keys(texts).filter((key) => key.includes('UsageDescription')))).toEqual(expected);
  }
});

test('the App Store need not ask about encryption', () =>
  expect(projects.infoPlist.ITSAppUsesNonExemptEncryption).toBe(false));

test('Android keeps the session through a change of its settings, and never mirrors the app', () => {
  expect(projects.borneChanges).toEqual(expect.arrayContaining(['density', 'fontScale', 'layoutDirection', 'locale']));
  expect(projects.application['android:supportsRtl']).toBe('false');
});

test('Android leads to a link once', () => {
  // What comes before the call lands in `start` and what follows in `rest`, so the two checks
  // below also prove the order of the statements.
  const [start = '', rest] = projects.mainActivity.split('super.onCreate(null)');
  expect(start).toContain('if (savedInstanceState != null || isFromHistory)');
  expect(rest).toContain('setIntent(intent)');
  // The edit leaves a source that already has it unchanged, so it can run again on the same
  // project.
  expect(followLinksOnce(projects.mainActivity)).toBe(projects.mainActivity);
  expect(() => followLinksOnce('class MainActivity')).toThrow('MainActivity has to hold "super.onCreate(null)" once');
});

test('Android lets only the sites of video visits use camera, microphone and location', () => {
  const sites = projects.metaData.find(({ $ }) => $['android:name'] === 'com.tavrin.android.VISIT_SITES');
  expect(sites?.$['android:value']).toBe('pellora.example,virtual-therapy.example');
});

test('Health Connect is led to the privacy policy, and not into the app', () => {
  const [application] = projects.manifest.application;
  const policy = 'com.tavrin.android.PrivacyPolicyActivity';
  // Searching the activity as JSON also reaches the names inside its nested intent filters.
  const answering = application?.activity.filter((activity) => JSON.stringify(activity).includes('RATIONALE'));
  expect(answering?.map(({ $ }) => $['android:name'])).toEqual([policy]);
  expect(application?.['activity-alias'].map(({ $ }) => $['android:targetActivity'])).toEqual([policy]);
  const address = projects.metaData.find(({ $ }) => $['android:name'] === 'com.tavrin.android.PRIVACY_POLICY');
  expect(address?.$['android:value']).toBe('https://www.tavrin.example/privacy');
});

test.each([
  ['https://www.tavrin.example/short/cl', true],
  ['https://links.tavrin.example/short/sm', true],
  ['https://links.tavrin.example/short/sm/', true],
  ['https://www.tavrin.example/member/claims/submit', true],
  ['https://www.tavrin.example/accountrecovery', true],
  ['https://www.tavrin.example/', false],
  ['https://www.tavrin.example/global-care/claims', false],
  ['https://www.tavrin.example/member/public/api/tcp/webaccount/tavrinIncomingAppSso', false],
])('Android hands %s to the app: %s', (address, expected) => {
  const filters = projects.manifest.application
    .flatMap(({ activity }) => activity)
    .flatMap((each) => each['intent-filter'] ?? []);
  // Filters for the app's own scheme drop out here, since the rows hold only https addresses.
  const claims = filters.flatMap(({ data = [] }) => data).filter(({ $ }) => $['android:scheme'] === 'https');
  // Without a path a filter takes the whole host.
  const claimed = claims.map(({ $ }) => new RegExp(`^https://${$['android:host']}${$['android:path'] ?? '.*'}$`));
  // One matching filter is enough to claim an address. The patterns are anchored at both ends, so
  // `/short/sm/` needs a path of its own beside `/short/sm`.
  expect(claimed.some((pattern) => pattern.test(address))).toBe(expected);
});
