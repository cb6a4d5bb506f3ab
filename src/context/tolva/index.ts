export { menuConfig } from './menuConfig';
export { createTolvaBranding } from './TolvaBrandingContext';
