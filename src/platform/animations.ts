/** Whether the system can play an animation by itself, while the app is busy. */
export const hasNativeDriver = true;

/** A phone applies its own animation setting; the browser twin plays it. */
export function prepareAnimations(): void {}
