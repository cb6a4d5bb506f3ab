/** Prepares the platform before anything renders. A phone needs nothing; the browser twin fills its gaps. */
export function preparePlatform(): void {}
