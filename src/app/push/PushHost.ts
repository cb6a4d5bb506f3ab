import type { MemberContext } from '@core/models';

/** What the push services need of the business context. */
export interface PushHost {
  readonly state: { readonly current: { appLocale: string; memberContext: MemberContext } };
}

export function mcidOf(host: PushHost): string | undefined {
  return host.state.current.memberContext.profile?.primaryId;
}
