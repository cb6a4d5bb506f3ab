import { useMemo } from 'react';

import { BehaviorSubject } from '@core/events';
import { useBehaviorSubject } from '@core/hooks';
import type { Overrides } from '@ui';

import { type ColorScheme, defaultComponentsColors } from './colors';
import { createStyles, type StyleTree } from './createStyles';
import { merge } from './merge';

type AccessibilitySettings = Record<string, unknown>;

interface ComponentsConfig {
  accessibility?: AccessibilitySettings;
  colorOverrides?: Overrides<ColorScheme>;
  styleOverrides?: Overrides<StyleTree>;
}

/** The theme of every component of this kit. */
export class TavrinComponents {
  static instance?: TavrinComponents;

  readonly accessibility = new BehaviorSubject<AccessibilitySettings>({});
  readonly colorScheme = new BehaviorSubject(defaultComponentsColors);
  readonly styles = new BehaviorSubject(createStyles(defaultComponentsColors));
  readonly dynamicConfig: BehaviorSubject<ComponentsConfig>;

  constructor(config: ComponentsConfig) {
    this.dynamicConfig = new BehaviorSubject(config);
    this.dynamicConfig.subscribe((next) => this.configDidChange(next));
  }

  /** Only the first call counts. Later changes go through `updateConfig`. */
  static initialize(config: ComponentsConfig): void {
    TavrinComponents.instance ??= new TavrinComponents(config);
  }

  /** Overrides add up: one that was given stays until a later call gives another value for the same key. */
  updateConfig(partial: ComponentsConfig): void {
    this.dynamicConfig.next(merge(this.dynamicConfig.getValue(), partial));
  }

  configDidChange(config: ComponentsConfig): void {
    this.updateAccessibility(config);
    this.updateStyles(config);
  }

  updateAccessibility({ accessibility }: ComponentsConfig): void {
    this.accessibility.next({ ...this.accessibility.getValue(), ...accessibility });
  }

  updateStyles({ colorOverrides, styleOverrides }: ComponentsConfig): void {
    const colors = merge(defaultComponentsColors, colorOverrides);
    this.colorScheme.next(colors);
    this.styles.next(createStyles(colors, styleOverrides));
  }
}

let uninitialized: TavrinComponents | undefined;

/** What is drawn before the kit is initialized has its default look. */
const getKit = () => TavrinComponents.instance ?? (uninitialized ??= new TavrinComponents({}));

/** One sheet with `overrides` laid over it. Keep `selector` and `overrides` between renders, or it merges anew. */
export function useStyles<Sheet extends object>(
  selector: (tree: StyleTree) => Sheet,
  overrides?: NoInfer<Overrides<Sheet>>,
): Sheet {
  const [tree] = useBehaviorSubject(getKit().styles);
  return useMemo(() => merge(selector(tree), overrides), [overrides, selector, tree]);
}

export const useColorScheme = (): ColorScheme => useBehaviorSubject(getKit().colorScheme)[0];

export const useAccessibility = (): AccessibilitySettings => useBehaviorSubject(getKit().accessibility)[0];
