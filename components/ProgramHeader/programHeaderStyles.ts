import type { Views } from '../theming/types';

export const defaultStyles = (): Views<'buttonContainer' | 'container'> => ({
  // A percentage of the button's own height, since the box around it is just as high.
  buttonContainer: { alignSelf: 'flex-start', left: 20, marginRight: 40, position: 'relative', top: '-50%' },
  container: {},
});
