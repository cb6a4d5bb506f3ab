/*
 * Defines alert tokens as shared layout fields plus one colour group per severity, which the
 * entries address by dotted keys.
 */
import { z } from 'zod';

import { field } from './fields';

/**
 * One schema serves all four severities, so a field added here is added to each.
 */
const type = z.object({ borderColor: field.color, iconBackgroundColor: field.color, textColor: field.color });

export const alert = z.object({
  borderBottomWidth: field.number,
  borderRadius: field.number,
  containerBackgroundColor: field.color,
  iconSize: field.number,
  paddingHorizontal: field.number,
  paddingVertical: field.number,
  textVariant: field.typographyKey,
  error: type,
  info: type,
  success: type,
  urgent: type,
});

/**
 * The map is partial: info has no entry, and success names only its text colour.
 */
export const alertEntries = {
  'error.borderColor': 'Schemes/Error',
  'error.iconBackgroundColor': 'Schemes/Error',
  'error.textColor': 'Schemes/Error',
  'success.textColor': 'Extended Colors/Alert/On Green Container',
  'urgent.borderColor': 'Orange -100%',
  'urgent.textColor': 'Extended Colors/Alert/On Orange Container',
};
