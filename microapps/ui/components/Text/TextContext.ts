import type { TypographyKey } from '@models/lib/common/theme';
import { createContext, use, useCallback, useMemo, useState } from 'react';

export interface RegisteredLink {
  id: string;
  label: string;
  onPress: () => void;
}

interface TextContextValue {
  parentVariant: TypographyKey;
  registerTextLink: (link: RegisteredLink) => void;
  unregisterTextLink: (id: string) => void;
}

/** Held by the outermost text for the texts and links inside it. */
export const TextContext = createContext<TextContextValue | undefined>(undefined);

export const useTextContext = () => use(TextContext);

/** The links within an element, by id, and what they register with. */
export function useRegisteredLinks() {
  const [links, setLinks] = useState<ReadonlyMap<string, RegisteredLink>>(new Map());
  const register = useCallback(
    (link: RegisteredLink) => setLinks((current) => new Map(current).set(link.id, link)),
    [],
  );
  const unregister = useCallback(
    (id: string) => setLinks((current) => new Map([...current].filter(([key]) => key !== id))),
    [],
  );
  return { links, register, unregister };
}

/** The links of a sentence, and the context through which they register. */
export function useLinkHost(parentVariant: TypographyKey) {
  const { links, register: registerTextLink, unregister: unregisterTextLink } = useRegisteredLinks();
  const context = useMemo(
    () => ({ parentVariant, registerTextLink, unregisterTextLink }),
    [parentVariant, registerTextLink, unregisterTextLink],
  );
  return { context, links };
}
