/*
 * Merges the style groups into one flat object for a theme. On equal keys the later spread would
 * win silently.
 */
import type { Theme } from '@core/host';

import { claimsStyles } from './claims';
import { eobStyles } from './eob';
import { reimbursementStyles } from './reimbursement';
import { submissionStyles } from './submission';
import { supplementalStyles } from './supplemental';

export const defaultStyles = (theme: Theme) => ({
  ...claimsStyles(theme),
  ...eobStyles(theme),
  ...submissionStyles(theme),
  ...supplementalStyles(theme),
  ...reimbursementStyles(theme),
});

/**
 * Inferred, so a new key in a group shows up here by itself.
 */
export type ClaimsStyles = ReturnType<typeof defaultStyles>;
