/** A picture that comes with the app would keep its own size. */
export const filling = { height: '100%', width: '100%' } as const;
