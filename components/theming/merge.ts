import { overlay } from '@core/utils';
import type { Overrides } from '@ui';

/** Lays `overrides` over `base` at every depth, and changes neither. A list is replaced whole. */
export const merge = <Base extends object>(base: Base, overrides: NoInfer<Overrides<Base>> | undefined): Base =>
  overlay(base, overrides ?? {});
