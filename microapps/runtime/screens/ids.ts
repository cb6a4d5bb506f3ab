import { useMemo } from 'react';

/** Used as a tag: `` testId`card-${id}` ``. */
export type IdTag = (strings: TemplateStringsArray, ...values: (number | string)[]) => string;

const createTag =
  (prefix: string): IdTag =>
  (strings, ...values) =>
    prefix + String.raw({ raw: strings }, ...values);

/** Names the parts of a component for tests. */
export function useTestId(microapp: string, componentKey: string): IdTag {
  return useMemo(() => createTag(`${microapp}-${componentKey}-`), [componentKey, microapp]);
}

/** Names a component's analytics events. The tenant's mapping turns them into the host's. */
export function useAnalyticsId(microapp: string, componentKey: string): IdTag {
  return useMemo(() => createTag(`${microapp}.${componentKey}.`), [componentKey, microapp]);
}
