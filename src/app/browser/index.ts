export { InAppBrowserWrapper } from './InAppBrowserWrapper';
export { PharmacySSOWrapper } from './PharmacySSOWrapper';
export { ssoPdf } from './ssoPdf';
