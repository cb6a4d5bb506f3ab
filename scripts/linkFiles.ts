/*
 * Builds the association files of iOS and Android from the settings in the environment and the
 * app's table of claimed paths, and writes them as JSON below `dist`.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { claimedPaths } from '@app/navigation/links/linkTables';

import { main } from './run';

const FOLDER = 'dist/.well-known';

/**
 * An empty setting counts as missing too.
 */
function required(name: string): string {
  const value = process.env[name];
  if (!value) throw new Error(`${name} is missing.`);
  return value;
}

/** Writes the two files by which a web site lets the app open its links. */
main(async () => {
  const applicationId = required('APPLICATION_ID');
  const fingerprint = required('ANDROID_FINGERPRINT').toUpperCase();
  // One pair and 31 more with colons make the 32 bytes of a SHA-256 digest. Lower case has already
  // been raised above.
  if (!/^[\dA-F]{2}(:[\dA-F]{2}){31}$/.test(fingerprint))
    throw new Error('ANDROID_FINGERPRINT has to be 32 pairs of digits and letters such as "3A:F0:…".');
  const appIDs = [`${required('APPLE_TEAM_ID')}.${applicationId}`];
  const files = {
    'apple-app-site-association': {
      applinks: { details: [{ appIDs, components: claimedPaths.map((claimed) => ({ '/': claimed })) }] },
    },
    'assetlinks.json': [
      {
        relation: ['delegate_permission/common.handle_all_urls'],
        target: {
          namespace: 'android_app',
          package_name: applicationId,
          sha256_cert_fingerprints: [fingerprint],
        },
      },
    ],
  };
  // Comes after all settings have been read, so a missing or malformed one leaves the folder
  // untouched.
  mkdirSync(FOLDER, { recursive: true });
  for (const [name, content] of Object.entries(files)) {
    writeFileSync(path.join(FOLDER, name), JSON.stringify(content, null, 2));
  }
  console.log(`${FOLDER} holds ${Object.keys(files).join(' and ')}.`);
});
