/*
 * Defines four colours for a donut graph and maps them to two data colours.
 */
import { z } from 'zod';

import { field } from './fields';

export const donutGraph = z.object({
  activeIndicatorColor: field.color,
  labelIndicatorColor: field.color,
  labelIndicatorColorSecondary: field.color,
  trackColor: field.color,
});

/**
 * The active indicator shares its colour with the first label indicator, and the track with the
 * secondary one.
 */
export const donutGraphEntries = {
  activeIndicatorColor: 'Extended Colors/DataViz/Color 1',
  labelIndicatorColor: 'Extended Colors/DataViz/Color 1',
  labelIndicatorColorSecondary: 'Extended Colors/DataViz/Color 2',
  trackColor: 'Extended Colors/DataViz/Color 2',
};
