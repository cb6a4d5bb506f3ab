/*
 * Builds the typography keys from roles and sizes, and on them the schemas for a single key and
 * for the whole table of text styles.
 */
import { z } from 'zod';

const roles = ['display', 'headline', 'title', 'label', 'body'] as const;
const sizes = ['Large', 'Medium', 'Small'] as const;

type PlainTypographyKey = `${(typeof roles)[number]}${(typeof sizes)[number]}`;
export type TypographyKey = PlainTypographyKey | `${PlainTypographyKey}Emphasis`;

/**
 * Five roles by three sizes give 15 keys, grouped by role: displayLarge, displayMedium,
 * displaySmall, headlineLarge and so on.
 */
const plainKeys = roles.flatMap((role) => sizes.map((size): PlainTypographyKey => `${role}${size}`));

/**
 * The plain keys come first, then the same 15 with Emphasis, 30 in all.
 */
export const typographyKeys: readonly TypographyKey[] = [
  ...plainKeys,
  ...plainKeys.map((key): TypographyKey => `${key}Emphasis`),
];

export const typographyKey = z.enum(typographyKeys);

const textStyle = z.object({
  fontFamily: z.string(),
  fontSize: z.number(),
  fontWeight: z.enum(['100', '200', '300', '400', '500', '600', '700', '800', '900']),
  letterSpacing: z.number().optional(),
  lineHeight: z.number(),
  textTransform: z.enum(['none', 'uppercase', 'lowercase', 'capitalize']).optional(),
});

/**
 * Enum keys make the record exhaustive: a theme that lacks one of the 30 styles fails.
 */
export const typography = z.record(typographyKey, textStyle);
