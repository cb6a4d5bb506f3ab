export { needsRenewal } from './content/states';
export { menuConfig } from './menuConfig';
export { renewalPage } from './sites';
export { createTolvaBranding } from './TolvaBrandingContext';
