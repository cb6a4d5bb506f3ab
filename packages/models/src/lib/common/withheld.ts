/** Stands in place of a provider or service that only the patient may see. */
export const PATIENT_VIEW_ONLY = '#%sensitive#%';

/** Shown before every code that is a link. */
export const CODE_PREFIX = '*';
