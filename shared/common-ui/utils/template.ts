/** Fills the `${name}` placeholders of a kit text. */
export function template(text: string, values: Record<string, string | number>): string {
  return text.replace(/\$\{(\w+)\}/g, (placeholder, name: string) => String(values[name] ?? placeholder));
}
