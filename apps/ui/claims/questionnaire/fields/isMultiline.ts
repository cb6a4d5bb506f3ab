import type { NormalizedField } from '../model/types';

const ONE_LINE = 100;

/** Whether an answer may be longer than a line. */
export const isMultiline = ({ characterLimit = 0, type }: NormalizedField) =>
  type === 'text' && characterLimit > ONE_LINE;
