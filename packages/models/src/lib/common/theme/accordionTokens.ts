/*
 * Defines the shape of the accordion's theme tokens and the design names that fill them. The base
 * fields go through the state helper first and the variant helper second, so a variant holds its
 * own states. The entries follow that nesting with dotted keys, such as
 * "multilevel.expanded.iconColor".
 */
import { z } from 'zod';

import { field } from './fields';
import { type TokenEntries, withPrefix, withStates, withVariants } from './variants';

export const accordionVariants = ['compact', 'multilevel'] as const;
export const accordionStates = ['expanded'] as const;

const base = z.object({
  backgroundColor: field.color,
  borderBottomWidth: field.number.optional(),
  borderColor: field.color,
  borderRadius: field.number,
  borderWidth: field.number,
  containerMarginBottom: field.number.optional(),
  contentBackgroundColor: field.color,
  contentTextColor: field.color,
  dividerColor: field.color,
  headerBackgroundColor: field.color.optional(),
  headerPaddingVertical: field.number.optional(),
  headerSpacing: field.number.optional(),
  headerTextColor: field.color,
  iconColor: field.color,
  subtitleTextColor: field.color,
});

export const accordion = withVariants(withStates(base, accordionStates), accordionVariants);

/**
 * Shared by the default look and both variants, so a change here reaches all three except where a
 * later key overrides it.
 */
const colors = {
  backgroundColor: 'Schemes/Surface Container Lowest',
  borderColor: 'Schemes/Outline Variant',
  contentBackgroundColor: 'Schemes/Surface',
  contentTextColor: 'Schemes/On Surface',
  dividerColor: 'Schemes/Outline Variant',
  headerTextColor: 'Schemes/On Surface',
  iconColor: 'Schemes/On Surface Variant',
  subtitleTextColor: 'Schemes/On Surface Variant',
};

/**
 * Order matters, because the later of two equal keys wins. Compact spreads the shared colours
 * first and then replaces two of them; placed after the overrides, the spread would undo them.
 * Multilevel takes the colours unchanged and differs only when expanded.
 */
export const accordionEntries: TokenEntries = {
  ...colors,
  borderRadius: 'Corner/Medium',
  ...withPrefix('compact', {
    ...colors,
    backgroundColor: 'Schemes/Surface Container',
    borderRadius: 'Corner/Small',
    contentBackgroundColor: 'Schemes/Surface Container',
  }),
  ...withPrefix('multilevel', colors),
  'multilevel.expanded.headerBackgroundColor': 'Schemes/Secondary Container',
  'multilevel.expanded.headerTextColor': 'Schemes/Inverse On Surface',
  'multilevel.expanded.iconColor': 'Schemes/On Primary',
};
