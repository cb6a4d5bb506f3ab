export { createTheme } from './createTheme';
export { useStatusBarStyle } from './headers/hooks';
export { mapBrandingToStyles, mapBrandingToTextColors } from './mapBrandingToStyles';
