import { useTavrinContext } from '../state';

/** The context for a `createFeatureStack` of the host's own screens. */
export function useHostStackContext() {
  const { businessContext, content } = useTavrinContext();
  return { businessContext, content, theme: businessContext.theme };
}

export type HostStackContext = ReturnType<typeof useHostStackContext>;
