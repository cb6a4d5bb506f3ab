/** Fills "%s" and "%d" with the values in their order, and "%2$s" with the second. */
export function sprintf(template: string, ...values: (string | number)[]): string {
  let next = 0;
  return template.replace(/%(?:(\d+)\$)?[sd]/g, (_placeholder, position?: string) =>
    String(values[position ? Number(position) - 1 : next++] ?? ''),
  );
}
