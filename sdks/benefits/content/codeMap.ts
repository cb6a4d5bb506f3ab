/** Labels by the back end's code. It may send codes that are not listed, so every look-up needs a fallback. */
export const codeMap = <T>(entries: Record<string, T>): Partial<Record<string, T>> => entries;
