import type { ComponentsColors } from '../../theming/componentsColors';

/** The kit's drawings borrow the brand's colors from the components. */
export const makeIllustrationStyles = ({ button, card, circle, progressBar }: ComponentsColors) => ({
  illustration: {
    dark: circle.dark.background,
    light: button.baseDisabled.background,
    paper: card.base.background,
    primary: button.base.background,
    tint: progressBar.background,
  },
});
