import type { Call } from './FrontDoor';
import type { Operator } from './Operator';

const CREDENTIAL_HEADERS = ['authorization', 'cookie', 'tolva-token', 'x-clientauth', 'x-sandbox-cookie'];
/** Shorter values turn up by chance. */
const MIN_SECRET_LENGTH = 12;

const hostOf = ({ url }: Call) => new URL(url).hostname;

/** The values that prove who the member is. */
function credentialsIn(calls: Call[]): string[] {
  const values = calls.flatMap(({ headers }) => CREDENTIAL_HEADERS.flatMap((name) => headers[name] ?? []));
  const secrets = values.flatMap((value) => value.replace(/^Bearer /, '').split(/; |=/));
  return [...new Set(secrets)].filter((secret) => secret.length >= MIN_SECRET_LENGTH);
}

/** What a call must not do: go where neither the settings nor a back end lead, or take credentials to others. */
export function findingsOf(calls: Call[], operator: Operator): string[] {
  const own = calls.filter((call) => operator.isOwn(hostOf(call)));
  const credentials = credentialsIn(own);
  const findings = calls.flatMap((call) => {
    const host = hostOf(call);
    const text = JSON.stringify(call);
    return [
      operator.names(host) || own.some(({ answer }) => answer.includes(`//${host}`))
        ? []
        : `${call.url}: no setting names ${host}`,
      !operator.isOwn(host) && credentials.some((secret) => text.includes(secret))
        ? `${call.url}: takes the member's credentials to ${host}`
        : [],
    ].flat();
  });
  return [...new Set(findings)];
}
