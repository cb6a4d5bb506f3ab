/*
 * Derives the components context for what lies inside a container: the surrounding styles, then
 * the container's overrides, then the light-on-dark colors if it is inverted.
 */
import { use, useMemo } from 'react';

import { ComponentsContext, type ComponentsContextValue } from '../../theming/ComponentsContext';
import { type ComponentsStyles, restyle } from '../../theming/makeStyles';
import type { Overrides } from '../../theming/types';
import { mapPresets } from '../Text/textPresets';

interface Options {
  childComponentsStyles?: Overrides<ComponentsStyles>;
  inverted?: boolean;
}

/**
 * Gives each preset the color of its `Inverted` counterpart and leaves its other text styles as
 * they are.
 */
const lightOnDark = (styles: ComponentsStyles): Overrides<ComponentsStyles> => ({
  ...mapPresets('', (preset) => ({ color: styles[`${preset}Inverted`].color })),
  circle: { container: styles.circle.dark.container },
});

/** The components context for a container's children. On a dark container, texts and circles need no props of their own. */
export function useChildComponentContext({ childComponentsStyles, inverted }: Options): ComponentsContextValue {
  const context = use(ComponentsContext);

  // Pass `childComponentsStyles` as a stable object; a new one on each render defeats the memo and
  // rerenders the context's consumers. Inversion comes last and reads the restyled sheet, so
  // overridden `Inverted` colors are picked up.
  return useMemo(() => {
    const styles = restyle(context.styles, childComponentsStyles);
    return { ...context, styles: inverted ? restyle(styles, lightOnDark(styles)) : styles };
  }, [childComponentsStyles, context, inverted]);
}
