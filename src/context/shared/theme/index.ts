export { createTheme } from './createTheme';
export { mapBrandingToStyles, mapBrandingToTextColors } from './mapBrandingToStyles';
