/** A phone applies its own animation setting; the browser twin plays it. */
export function prepareAnimations(): void {}
