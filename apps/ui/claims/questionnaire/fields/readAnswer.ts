/*
 * Narrows an answer of unknown type to what an input can show. Entries without a string uri are
 * dropped, and an answer that is no array gives an empty list.
 */
import type { PickedDocument } from '@microapps/runtime';
import type { UploadedFile } from '@microapps/ui';

import { hasProp } from '@core/utils';

type AttachedFile = PickedDocument & UploadedFile;

const isFile = (value: unknown): value is AttachedFile => hasProp(value, 'uri') && typeof value.uri === 'string';

/** What is attached to a question. */
export const readFiles = (answer: unknown): AttachedFile[] => (Array.isArray(answer) ? answer.filter(isFile) : []);

/**
 * The number 5 gives undefined, not '5'.
 */
export const toText = (answer: unknown) => (typeof answer === 'string' ? answer : undefined);
