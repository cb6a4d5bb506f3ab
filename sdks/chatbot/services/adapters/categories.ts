/*
 * Sorts finished records into directives, modals and nodes by looking up their `type` among the
 * values of the matching enum. The guards narrow the type for the compiler, so a new record type
 * must be added to the right enum and union together.
 */
import { Chat } from '@core/models';
import { hasProp } from '@core/utils';

import type { BlockKitItem, BlockKitModal, BlockKitRecord, ChatDirective } from '../types';

const { BlockKitDirective, BlockKitItemType, BlockKitModalType } = Chat;

const determineIfCategory = (record: unknown, category: Readonly<Record<string, string>>): boolean =>
  hasProp(record, 'type') && Object.values(category).some((type) => type === record.type);

export const isDirective = (record?: BlockKitRecord): record is ChatDirective =>
  determineIfCategory(record, BlockKitDirective);
export const isModal = (record?: BlockKitRecord): record is BlockKitModal =>
  determineIfCategory(record, BlockKitModalType);
export const isNode = (record?: BlockKitRecord): record is BlockKitItem =>
  determineIfCategory(record, BlockKitItemType);
