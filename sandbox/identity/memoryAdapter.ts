import type { Adapter, AdapterPayload } from 'oidc-provider';

import { remember } from '../state';

const records = remember(() => new Map<string, AdapterPayload>());

/** Ends what the account's logins have opened, also those that a phone keeps for its biometrics. */
export function revokeTokensOf(username: string): void {
  for (const [name, payload] of records()) if (payload.accountId === username) records().delete(name);
}

/** The provider's storage. A sandbox reset empties it, which is also how a test expires every token. */
export function memoryAdapter(model: string): Adapter {
  const key = (id: string) => `${model}:${id}`;
  const findBy = async (field: 'uid' | 'userCode', value: string) =>
    [...records().values()].find((payload) => payload.kind === model && payload[field] === value);

  return {
    find: async (id) => records().get(key(id)),
    findByUid: (uid) => findBy('uid', uid),
    findByUserCode: (userCode) => findBy('userCode', userCode),
    async upsert(id, payload) {
      records().set(key(id), payload);
    },
    async consume(id) {
      const payload = records().get(key(id));
      if (payload) payload.consumed = Math.floor(Date.now() / 1000);
    },
    async destroy(id) {
      records().delete(key(id));
    },
    async revokeByGrantId(grantId) {
      for (const [name, payload] of records()) if (payload.grantId === grantId) records().delete(name);
    },
  };
}
