export { InAppBrowserWrapper } from './InAppBrowserWrapper';
export { PharmacySSOWrapper } from './PharmacySSOWrapper';
