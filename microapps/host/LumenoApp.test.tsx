/*
 * Runs LumenoApp with a small test micro app against a sandbox back end, from sign-on to
 * unmounting. One sign-in serves the whole file, while each test opens its own screen and may
 * replace the session, an answer or the health of an operation. Most checks compare what the
 * member sees with the requests that the sandbox has received.
 */
import { MicroAppName } from '@models/lib/common';
import { Feature } from '@models/lib/spending-accounts';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { AppEvent, eventBus } from '@core/events';
import { runCleanUp } from '@core/lifecycle';
import { AppUrl, Business } from '@core/models';
import { httpFetch } from '@platform/http';
import { connect } from '@testing/backend';
import { PublicTestMicroApp, TestMicroApp } from '@testing/microApp';
import { fakeDevice, vendorCalls } from '@testing/platform/device';
import { nodeHttpFetch } from '@testing/platform/httpFetch';
import { restoreRealNetwork } from '@testing/realNetwork';
import { renderScreen } from '@testing/render';
import { sandboxForTests } from '@testing/sandbox';

import { LumenoApp } from './LumenoApp';
import { LUMENO_AUTHENTICATE } from './services/endpoints';
import { useLumenoMicroApp } from './useLumenoMicroApp';

const CONFIGURATION = 'spendingAccounts.v1.microappConfiguration';
const DOCUMENT = 'spendingAccounts.v1.transactionDocument';
const SUMMARY = 'spendingAccounts.v1.accountsSummary';
const LOG = 'utility.v1.log';
const REFRESH = 'authentication.v1.refreshSession';

const sandbox = sandboxForTests();
/**
 * Set once in `beforeAll`. Each call asks the service again, so tests can wrap it in a mock and
 * count the sign-ons.
 */
let signOn: () => Promise<object>;

beforeAll(async () => {
  restoreRealNetwork();
  const { provider, signIn } = connect(sandbox.url, Business.COMMERCIAL);
  await signIn('maria.alvarez');
  signOn = () => provider.callService(LUMENO_AUTHENTICATE);
});

beforeEach(() => {
  // These mocks are set before each test because `afterEach` restores them all.
  for (const method of ['debug', 'error', 'info'] as const) jest.spyOn(console, method).mockImplementation();
  // The micro apps' own host, as the production configuration names it.
  jest
    .mocked(httpFetch)
    .mockImplementation((url, request) =>
      nodeHttpFetch(url.replace('https://microapps.tavrin.example', sandbox.url), request),
    );
});
afterEach(async () => {
  jest.restoreAllMocks();
  // The sandbox is shared by the whole file, so a failure left in place would reach the next test.
  await sandbox.heal();
});

/**
 * Shaped like a JWT, whose `exp` counts seconds from 1970: the value 1 is long past on any clock.
 * Only the middle part holds readable data.
 */
const expiredToken = `a.${Buffer.from(JSON.stringify({ exp: 1 })).toString('base64url')}.b`;

interface OpenOptions {
  language?: 'EN' | 'ES';
  session?: () => Promise<object>;
}

/**
 * The answer calls `session` at each sign-on instead of holding one result, so a retry can get a
 * different outcome from the first attempt.
 */
const open = ({ language = 'EN', session = signOn }: OpenOptions = {}) =>
  renderScreen(<LumenoApp MicroApp={TestMicroApp} microAppType={MicroAppName.SPENDING_ACCOUNTS} />, {
    answers: { LUMENO_AUTHENTICATE: () => session() },
    language,
  });
const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));
const countOf = async (operation: string) => (await sandbox.requests(operation)).length;
/**
 * Wraps the data in the envelope of a tRPC response, so tests state only the payload.
 */
const answer = (operation: string, data: object) => sandbox.answer(operation, { result: { data } });
/**
 * A complete configuration with nothing in it. `change` is spread last and therefore wins.
 */
const configuration = (change: object) => ({ content: {}, features: [], name: 'test', version: '1', ...change });

test('opens with one request for each call, and renews tokens that have expired', async () => {
  // Only the access token is replaced, so the refresh token still works. One refresh has to serve
  // the calls that follow; a second renewal or a repeated call would turn a 1 into a 2.
  await open({ session: async () => ({ ...(await signOn()), accessToken: expiredToken }) });
  await screen.findByText('loaded');
  expect([await countOf(REFRESH), await countOf(CONFIGURATION), await countOf(SUMMARY)]).toEqual([1, 1, 1]);
});

test('opens whatever else the sign-on says, and however little the back end has to configure', async () => {
  await answer(CONFIGURATION, {});
  await open({ session: async () => ({ ...(await signOn()), features: ['of.another.micro.app'] }) });
  expect(await screen.findByText('loaded')).toBeVisible();
});

test('a sign-on that fails can be tried again', async () => {
  // The first call rejects and later ones fall through to the real sign-on, hence two calls after
  // one press.
  const session = jest.fn(signOn).mockRejectedValueOnce(new Error('down'));
  await open({ session });
  await press('Try again');
  await screen.findByText('loaded');
  expect(session).toHaveBeenCalledTimes(2);
});

test('the app signs on anew by itself once the back end refuses the tokens', async () => {
  // With the refresh token spoiled too, renewal can't help. The second sign-on has to come without
  // a press, which is why no button is touched here.
  const refused = { ...(await signOn()), accessToken: 'ended', refreshToken: 'ended' };
  const session = jest.fn(signOn).mockResolvedValueOnce(refused);
  await open({ session });
  await screen.findByText('loaded');
  expect(session).toHaveBeenCalledTimes(2);
});

test.each([
  ['EN', 'We couldn’t load this page', 'Try again', 'Home'],
  ['ES', 'No pudimos cargar esta página', 'Intentar de nuevo', 'Inicio'],
] as const)(
  'in %s a back end that is down shows an error until a retry succeeds',
  async (language, title, retry, home) => {
    await sandbox.fail({ kind: 'status', operation: CONFIGURATION, status: 503 });
    await open({ language });
    expect(await screen.findByText(title)).toBeVisible();
    // The back end must be up again before the press, or the retry would meet the same 503.
    await sandbox.heal();
    await press(retry);
    expect(await screen.findByText(home)).toBeVisible();
  },
);

test('a screen under maintenance says so in its place', async () => {
  await answer(CONFIGURATION, configuration({ features: [Feature.MAINTENANCE] }));
  await open({ language: 'ES' });
  expect(await screen.findByText('En mantenimiento')).toBeVisible();
  expect(screen.queryByText('Inicio')).toBeNull();
});

test('what the member sees goes with them', async () => {
  await open();
  await screen.findByText('loaded');
  // Counted before the clean-up, so an equal count afterwards shows that emptying the screen
  // fetched nothing again.
  const sent = await countOf('/api/');
  await act(() => runCleanUp('familySwitch'));
  await waitFor(() => expect(screen.queryByText('loaded')).toBeNull());
  expect(await countOf('/api/')).toBe(sent);
});

test('a document is saved and opened, after a failure that says so', async () => {
  await open();
  await sandbox.fail({ kind: 'status', operation: DOCUMENT, status: 500 });
  await press('Download');
  expect(await screen.findByText('We couldn’t save your document')).toBeVisible();

  // The name tries to choose its own folder. The leading `../../` is dropped and the inner slash
  // becomes an underscore, so the file lands as `Statement 1_2.pdf` in a numbered downloads
  // folder.
  await answer(DOCUMENT, { file: btoa('%PDF-1.7'), name: '../../Statement 1/2.pdf', type: 'application/pdf' });
  await press('Download');
  await waitFor(() => expect(vendorCalls('files', 'open')).toHaveLength(1));
  expect([...fakeDevice.files.keys()]).toEqual([expect.stringMatching(/^\/downloads\/\d+\/Statement 1_2.pdf$/)]);
});

test('a press leads to the host’s screen and reaches analytics under the host’s name', async () => {
  const { getAppContext, navigationHandler } = await open();
  // Spying after the screen has opened is early enough, since the analytics handler looks up
  // `trackAction` on the metrics object at each event.
  const trackAction = jest.spyOn(getAppContext()!.businessContext.metrics, 'trackAction');
  await press('Contact us');
  expect(navigationHandler.linkTo).toHaveBeenCalledWith({ action: AppUrl.CONTACT_US, params: undefined });
  expect(trackAction).toHaveBeenCalledWith('host.contactUs', { componentName: 'home' });
});

test('what was logged last still reaches the back end when the member closes the micro app', async () => {
  await open();
  await press('Contact us');
  // Read after the press but before unmounting, so the one extra request is the log sent on
  // closing. It must still carry the member's token.
  const sent = await countOf(LOG);
  await screen.unmount();
  await waitFor(async () => expect(await countOf(LOG)).toBe(sent + 1));
  expect((await sandbox.requests(LOG)).at(-1)?.headers.authorization).toMatch(/^Bearer ./);
});

test('after a change of language every text follows, those of the back end included', async () => {
  await answer(CONFIGURATION, configuration({ content: { home: { title: 'Your money' } } }));
  await open();
  await screen.findByText('Your money');
  // The new answer must be in place before the event, because the change of language fetches the
  // configuration again.
  await answer(CONFIGURATION, configuration({ content: { home: { title: 'Su dinero' } } }));
  await act(() => eventBus.emit(AppEvent.CHANGE_LANGUAGE, 'ES'));
  expect(await screen.findByText('Su dinero')).toBeVisible();
  // This text is not in the configuration above, so it shows that the micro app's own texts change
  // as well.
  expect(screen.getByText('Contáctenos')).toBeVisible();

  // A failure now must not take the screen down.
  await sandbox.fail({ kind: 'drop', operation: CONFIGURATION });
  await act(() => eventBus.emit(AppEvent.CHANGE_LANGUAGE, 'EN'));
  expect(await screen.findByText('Contact us')).toBeVisible();
});

test('before login the screen waits for no back end, and carries no token', async () => {
  // The hook has to run inside a component, and without a `session` it builds the context for use
  // before login.
  function SavedCards() {
    return <PublicTestMicroApp context={useLumenoMicroApp({ microAppType: MicroAppName.IDCARD })} />;
  }
  const operation = 'idcard.v1.microappConfiguration';
  // The connection is dropped for this operation, so the text can only appear if the screen
  // doesn't depend on the answer. The request is still attempted, and its path and headers are
  // checked below.
  await sandbox.fail({ kind: 'drop', operation });
  await renderScreen(<SavedCards />, { loggedIn: false });
  expect(await screen.findByText('Details of the account')).toBeVisible();
  await waitFor(async () => expect(await countOf(operation)).toBeGreaterThan(0));
  const [request] = await sandbox.requests(operation);
  expect(request?.path).toBe(`/api/idcard/public/trpc/${operation}`);
  expect(request?.headers.authorization).toBeUndefined();
});
