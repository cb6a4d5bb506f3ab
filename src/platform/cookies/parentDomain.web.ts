/** A page keeps cookies for its own host only, so it needs no list of public suffixes. */
export const parentDomainOf = (_hostname: string): string | null => null;
