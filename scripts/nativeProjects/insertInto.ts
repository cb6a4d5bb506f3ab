interface Insertion {
  /** Of the file, for the error. */
  name: string;
  /** Before which the text belongs. */
  before: string;
  text: string;
}

/** Fails where a new version of a template or a library has changed what the insertion goes by. */
export function insertInto(source: string, { before, name, text }: Insertion): string {
  // The native project may have been generated before.
  if (source.includes(text)) return source;
  const [start, end, ...others] = source.split(before);
  if (start === undefined || end === undefined || others.length > 0)
    throw new Error(`${name} has to hold "${before.trim()}" once`);
  return start + text + before + end;
}
