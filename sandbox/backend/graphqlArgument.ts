import { z } from 'zod';

import type { Call } from './Call';

/** An argument of the call's GraphQL document, as text; empty when the document has none of that name. */
export function graphqlArgument(call: Call, name: string): string {
  const { query } = call.parse(z.object({ query: z.string() }));
  const [, text, bare = ''] = new RegExp(`\\b${name}:\\s*(?:("(?:[^"\\\\]|\\\\.)*")|([\\w-]*))`).exec(query) ?? [];
  return text === undefined ? bare : z.string().parse(JSON.parse(text));
}
