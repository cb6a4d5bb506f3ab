/*
 * Starts the sandbox and checks over real HTTP whom it answers and whom it refuses. A signed-in
 * client makes one call first, and the header recorded from it serves the table of cases, which
 * use plain `fetch` to vary path, token and body. The last test launches a second server on
 * another folder and stops it itself.
 */
import { get } from 'node:http';
import path from 'node:path';

import { GET_LAZY_FEATURES } from '@app/business/endpoints';
import { Business } from '@core/models';

import { connect } from './backend';
import { launchSandbox, sandboxForTests } from './sandbox';

const sandbox = sandboxForTests();
/**
 * Set in `beforeAll`, after the table's rows have been built, so a row can't contain it. A row
 * without a `token` gets it by default when its test runs.
 */
let authorization: string;

beforeAll(async () => {
  const { provider, signIn } = connect(sandbox.url, Business.COMMERCIAL);
  await signIn('maria.alvarez');
  await provider.callService(GET_LAZY_FEATURES.setParams({ featureSet: 'CLINICAL', mbrUid: 'c1001' }));
  authorization = (await sandbox.requests('GET_LAZY_FEATURES'))[0]?.headers.authorization ?? '';
});

const featuresOf = (mbrUid: string, line = 'commercial') => `/api/${line}/members/${mbrUid}/feature-sets/CLINICAL`;

// An empty `token` is still a given one, since the default replaces only `undefined`. A row with a
// `body` is sent as a POST, the others as a GET.
test.each<[string, number, string, { token?: string; body?: string }]>([
  ['a dependant’s data', 200, featuresOf('c1002'), {}],
  ['a missing token', 401, featuresOf('c1001'), { token: '' }],
  ['a wrong token', 401, featuresOf('c1001'), { token: 'Bearer made-up' }],
  ['the token of the other line', 401, featuresOf('c1001', 'tolva'), {}],
  ['another plan’s data', 403, featuresOf('c2001'), {}],
  ['a card number in place of a contract', 403, `${featuresOf('c1001')}?contractUid=QVA482910357`, {}],
  ['a malformed body', 400, '/api/commercial/members/c1001/push/installations', { body: '{"cut' }],
  ['an unknown route', 404, '/api/commercial/nowhere', {}],
])('the sandbox answers %s with %d', async (_name, status, path, { body, token = authorization }) => {
  const headers = { authorization: token, 'content-type': 'application/json' };
  const response = await fetch(sandbox.url + path, { body, headers, method: body ? 'POST' : 'GET' });
  expect(response.status).toBe(status);
});

test('the sandbox refuses somebody else’s id on the Tolva line, too, wherever it stands', async () => {
  const { provider, signIn } = connect(sandbox.url, Business.TOLVA);
  await signIn('tanya.brooks');
  // Only `selMbrUid` differs between the two calls, so it alone decides between answer and
  // refusal.
  const ask = (selMbrUid: string) =>
    provider.callService(GET_LAZY_FEATURES.setParams({ featureSet: 'CLINICAL', mbrUid: 't1001', selMbrUid }));
  await expect(ask('t1002')).resolves.toBeDefined();
  await expect(ask('t2001')).rejects.toThrow('not on your plan');
});

test('the sandbox serves no file outside its folder', async () => {
  const { stop, url } = await launchSandbox(path.join(__dirname, 'setup'));
  const { hostname, port } = new URL(url);
  // Node's `get` sends the target as it is written, whereas `fetch` would resolve the `..` parts
  // before sending.
  const ask = (target: string) =>
    new Promise((resolve) => get({ hostname, path: target, port }, ({ statusCode }) => resolve(statusCode)));
  // The first target lies in the served folder and shows that the server does answer. The others
  // try to climb out, by an encoded slash and by a full URL as the target.
  const answers = await Promise.all(['/node.ts', '/..%2Fsandbox.ts', 'http://any/../../../sandbox.ts'].map(ask));
  // Stops before the assertion, so a failed one doesn't leave the server running.
  stop();
  expect(answers).toEqual([200, 404, 404]);
});
