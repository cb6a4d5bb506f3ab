/*
 * Registers devices for push messages and keeps each person's push preferences. Registering hands
 * out an id, which the later update and lookup must bring along. Installations sit in one set for
 * everyone, while preferences belong to the person who calls.
 */
import { randomUUID } from 'node:crypto';

import { z } from 'zod';

import type { Installation, PushPreferences } from '@app/push/endpoints';

import type { Call } from '../backend/Call';
import type { SandboxFeature } from '../backend/feature';
import { HttpError } from '../backend/HttpError';
import { timeFromNow } from '../clock';
import { remember, rememberFor } from '../state';

const registration = z.object({ platform: z.enum(['android', 'ios']), timeZoneOffset: z.number(), token: z.string() });

const installations = remember(() => new Set<string>());
const preferencesOf = rememberFor((): PushPreferences => ({ globalEnable: false }));

/**
 * A missing id becomes an empty string, which is never in the set of random ids, so it ends in the
 * same 404 as an unknown one.
 */
function knownInstallation({ params: { installationId: id = '' } }: Call): Installation {
  if (!installations().has(id)) throw new HttpError(404, { code: 'engage.installation.404' });
  return { id };
}

export const push: SandboxFeature = {
  operations: {
    PUSH_REGISTER_DEVICE: (call): Installation => {
      call.parse(registration);
      const id = randomUUID();
      installations().add(id);
      return { id };
    },
    UPDATE_PUSH_REGISTERED_DEVICE: (call) => {
      // The body is checked before the id, and nothing from it is stored.
      call.parse(registration);
      return knownInstallation(call);
    },
    GET_PUSH_DEVICE_REGISTRATION: knownInstallation,
    GET_PUSH_NOTIFICATIONS_PREFERENCES: (call) => preferencesOf(call.person),
    UPDATE_PUSH_NOTIFICATIONS_PREFERENCES: (call) => {
      preferencesOf(call.person).globalEnable = call.parse(z.object({ globalEnable: z.boolean() })).globalEnable;
    },
    UPDATE_PUSH_PRE_ASK: (call) => {
      preferencesOf(call.person).preAskDate = timeFromNow(0);
    },
  },
};
