/*
 * Two sheets of one shape for the two badge types, so that a single component can draw both. They
 * differ in icon width, padding and how title and status are placed.
 */
import type { ColorScheme } from '../theming/colors';
import { centered } from '../theming/shapes';
import type { Images, Texts, Views } from '../theming/types';

export type BadgeSheet = Views<'buttonContainer' | 'headContainer' | 'iconContainer' | 'rootContainer'> &
  Texts<'description' | 'status' | 'title'> &
  Images<'icon'>;

/**
 * Empty entries for the keys that neither sheet styles but the shared type requires.
 */
const base = { buttonContainer: {}, description: {}, icon: {} };

export const badge1Styles = (): BadgeSheet => ({
  ...base,
  headContainer: {},
  iconContainer: { ...centered, width: 50 },
  rootContainer: { alignItems: 'center', flexDirection: 'row', gap: 15, paddingVertical: 12 },
  status: {},
  title: { color: '#2453a6' },
});

/**
 * The title takes the free width of the head row, which pushes the status to the right edge.
 */
export const badge2Styles = ({ typography }: ColorScheme): BadgeSheet => ({
  ...base,
  headContainer: { alignItems: 'center', flexDirection: 'row', gap: 10, width: '100%' },
  iconContainer: { ...centered, width: 75 },
  rootContainer: { alignItems: 'center', flexDirection: 'row', gap: 15, paddingVertical: 8 },
  status: { color: typography.mutedText, textAlign: 'right' },
  title: { flex: 1 },
});
