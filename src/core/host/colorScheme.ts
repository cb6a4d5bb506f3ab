import type { DeepPartial } from '../utils/deepmerge';

type Colors<TName extends string> = Record<TName, string>;
type Shade = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;

export type Gradient = readonly [string, string, ...string[]];

export type ColorName =
  | 'black'
  | 'white'
  | 'primary'
  | 'secondary'
  | 'error'
  | 'info'
  | 'pending'
  | 'success'
  | `${'darkest' | 'darker' | 'dark' | 'midDark' | 'midLight' | 'light' | 'lighter' | 'lightest'}Gray`
  | 'gray'
  | 'darkBrown'
  | 'lightBrown'
  | `utility${Shade}`
  | `dataVis${Shade}`;

export interface ColorScheme extends Colors<ColorName> {
  gradients: { default: Gradient };
  chatbot: {
    chat: Colors<
      | 'buttonFill'
      | 'buttonOutline'
      | 'bottomFadeTo'
      | 'formatAgent'
      | 'formatBot'
      | 'selectListSeperator'
      | 'selectorBackground'
    > & { backgroundGradient?: Gradient; chatFades?: { fadeGradient: Gradient } };
    generalComponents: { scrollToTop: Colors<'iconBackground' | 'iconFill'> };
  };
  coldState: { menu: Colors<'background'> };
  dashboard: {
    genAi: Colors<
      | 'primary'
      | 'secondary'
      | 'secondaryLight'
      | 'secondaryLighter'
      | 'white'
      | 'yellowLight'
      | 'gray'
      | 'blueLight'
      | 'blueDark'
      | 'blueDarker'
      | 'betaPurple'
      | 'notificationBadge'
    > & { gradients: Record<'main' | 'icon' | 'form', Gradient> };
    homeScreenBackground: string;
  };
}

export type ColorSchemeOverrides = DeepPartial<ColorScheme>;
