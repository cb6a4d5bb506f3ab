/*
 * Gives components their texts, section by section: the English ones, with the overrides from the
 * nearest provider laid over them. An inner provider replaces an outer one's overrides rather than
 * adding to them.
 */
import { createContext, type ReactNode, use, useMemo } from 'react';

import { deepmergeReplaceArray, type DeepPartial } from '@core/utils';

import { type KitContent, kitContent } from './kitContent';

type ContentOverrides = DeepPartial<KitContent>;

/**
 * The empty default means that a component outside a provider gets plain English.
 */
const ComponentsContentContext = createContext<ContentOverrides>({});

/** What a micro app lays over the kit's English texts: `kitContent.ES` for a member who reads Spanish. */
export function ComponentsContentProvider({ children, content }: { children?: ReactNode; content: ContentOverrides }) {
  return <ComponentsContentContext value={content}>{children}</ComponentsContentContext>;
}

export function useComponentsContent<N extends keyof KitContent>(section: N): KitContent[N] {
  const overrides = use(ComponentsContentContext);
  // The merged section keeps its identity while the overrides object is the same, so a provider's
  // content should be a stable object rather than one made on each render.
  return useMemo(() => {
    const texts = overrides[section];
    return texts ? deepmergeReplaceArray<KitContent[N], object>(kitContent.EN[section], texts) : kitContent.EN[section];
  }, [overrides, section]);
}
