/*
 * Appends the suffix only where the result is a known key; otherwise the variant stays as it is.
 */
import { typographyKeys, type TypographyKey } from '@models/lib/common/theme';

const EMPHASIS = 'Emphasis';

/** The variant itself, or its emphasised form. */
export function getTypographyKey(variant: TypographyKey, emphasis: boolean): TypographyKey {
  if (!emphasis || variant.endsWith(EMPHASIS)) return variant;
  return typographyKeys.find((key) => key === `${variant}${EMPHASIS}`) ?? variant;
}
