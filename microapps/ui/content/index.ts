export { ComponentsContentProvider, useComponentsContent } from './ComponentsContent';
export { formatLabelJsx } from './formatLabelJsx';
export { kitContent } from './kitContent';
