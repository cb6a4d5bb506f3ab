export { ComponentsContentProvider, useComponentsContent } from './ComponentsContent';
export { formatLabelJsx } from './formatLabelJsx';
export { type KitContent, kitContent } from './kitContent';
