import { httpFetch } from './http';
import { outsideUrl, settings } from './settings';

const TIME_LIMIT = 20_000;

interface VideoAccount {
  accountId: string;
  policyKey: string;
}

/** The address of a video that the video host knows by its id. The call carries nothing of the session. */
export async function getHostedVideoUrl({ accountId, policyKey }: VideoAccount, videoId: string): Promise<string> {
  const path = `/accounts/${encodeURIComponent(accountId)}/videos/${encodeURIComponent(videoId)}`;
  const response = await httpFetch(outsideUrl(`${settings.videoOrigin}${path}`), {
    headers: { authorization: `Policy ${policyKey}` },
    timeoutMs: TIME_LIMIT,
  });
  if (!response.ok) throw new Error(`The video host answered with status ${response.status}`);

  const body: unknown = await response.json();
  const source = Reflect.get(Object(body), 'source');
  if (typeof source !== 'string' || !/^https?:/.test(source)) throw new Error('The video host named no video');
  return outsideUrl(source);
}
