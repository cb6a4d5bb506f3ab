/*
 * Keeps the registrations under way in one shared map. startFlow files a member under a new token
 * at the stage where they enter, and flowOf returns the entry for the call's token if the caller
 * accepts its stage.
 */
import type { Call } from '../../../backend/Call';
import { HttpError } from '../../../backend/HttpError';
import type { Newcomer } from '../../../members/newcomers';
import { remember } from '../../../state';
import { newToken } from '../proof';

/** A registration under way. Its steps have to be passed in this order. */
interface Flow {
  member: Newcomer;
  stage: 'identity' | 'code' | 'account';
  token: string;
  wrongIdentities: number;
}

const flows = remember(() => new Map<string, Flow>());

export function startFlow(member: Newcomer, stage: Flow['stage']): Flow {
  const flow = { member, stage, token: newToken(), wrongIdentities: 0 };
  flows().set(flow.token, flow);
  return flow;
}

export function flowOf(call: Call, ...stages: Flow['stage'][]): Flow {
  const credential = call.headers.get('authorization') ?? call.headers.get('tolva-token') ?? '';
  const flow = flows().get(credential.replace(/^Bearer /, ''));
  // An unknown token has no business and so fails here too. Callers get the live flow, and setting
  // its stage moves the registration on.
  if (flow?.member.business !== call.business || !stages.includes(flow.stage))
    throw new HttpError(403, 'No registration is at this step.');
  return flow;
}
