export const isInField = () => document.activeElement?.matches('input, textarea') ?? false;
