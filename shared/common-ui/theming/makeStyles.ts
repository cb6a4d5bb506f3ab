import { makeButtonStyles } from '../components/Button/buttonStyles';
import { makeCircleStyles } from '../components/Circle/circleStyles';
import { makeLinkStyles } from '../components/Link/linkStyles';
import { makeLoadingIndicatorStyles } from '../components/LoadingIndicator/loadingIndicatorStyles';
import { makeTextStyles } from '../components/Text/textStyles';
import type { ComponentsColors } from './componentsColors';
import type { Overrides } from './types';

/** The style table: one sheet per component, and one entry per text preset. */
export const makeStyles = (colors: ComponentsColors) => ({
  ...makeButtonStyles(colors),
  ...makeCircleStyles(colors),
  ...makeLinkStyles(colors),
  ...makeLoadingIndicatorStyles(colors),
  ...makeTextStyles(colors),
});

export type ComponentsStyles = ReturnType<typeof makeStyles>;

export type StyleKey = keyof ComponentsStyles;

/** The type of a component's `styles` prop. */
export type StyleOverrides<Key extends StyleKey> = Overrides<ComponentsStyles[Key]>;
