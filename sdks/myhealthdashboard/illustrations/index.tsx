/*
 * Joins the drawings of all parts into one table and offers lookups by name, as a component or as
 * a finished element. A name that isn't in the table gives undefined or null.
 */
import type { ComponentType, ReactElement } from 'react';

import { mapValues } from '@core/utils';

import { badgeIllustrations } from './badges';
import { formsIllustrations } from './forms';
import { newsIllustrations } from './news';
import type { IllustrationProps } from './types';

/**
 * On equal names the later spread wins.
 */
const drawings = {
  // One line for each part.
  ...newsIllustrations,
  ...formsIllustrations,
  ...badgeIllustrations,
};

export type DashboardIllustration = keyof typeof drawings;

/**
 * Maps each name to itself, so callers can refer to a drawing without typing a string.
 */
export const myHealthDashboardIllustration = mapValues(drawings, (_drawing, name) => name);

/**
 * Only own keys count, so 'toString' is no illustration.
 */
export const isIllustration = (name: string): name is DashboardIllustration => Object.hasOwn(drawings, name);

/** The names come from content and badge ids too, so one may be unknown. */
export const getMyHealthDashboardIllustrationSource = (name: string): ComponentType<IllustrationProps> | undefined =>
  isIllustration(name) ? drawings[name] : undefined;

export type GetDashboardIllustration = (name: string, props?: IllustrationProps) => ReactElement | null;

export const getIllustration: GetDashboardIllustration = (name, props) => {
  // The capital letter makes JSX treat the variable as a component.
  const Drawing = getMyHealthDashboardIllustrationSource(name);
  return Drawing ? <Drawing {...props} /> : null;
};
