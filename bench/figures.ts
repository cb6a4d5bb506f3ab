export interface Figure {
  what: string;
  value: number;
  unit?: string;
  /** The most that it may be. A figure without one is only reported. */
  limit?: number;
  /** What to look at when the figure is missed. */
  details?: string[];
}

export const isMissed = ({ limit, value }: Figure) => limit !== undefined && !(value <= limit);

export function percentile(values: number[], share: number): number {
  return [...values].sort((a, b) => a - b)[Math.ceil(values.length * share) - 1] ?? NaN;
}

export const median = (values: number[]) => percentile(values, 0.5);

function format(value: number, unit = ''): string {
  return `${value.toLocaleString('en-US', { maximumFractionDigits: Math.abs(value) < 100 ? 2 : 0 })} ${unit}`.trim();
}

function verdict(figure: Figure): string {
  if (figure.limit === undefined) return '';
  return isMissed(figure) ? 'MISSED' : 'met';
}

/** In Markdown, so that it can be pasted into the README. */
export function toTable(figures: Figure[]): string {
  const head = ['What', 'Measured', 'At most', 'Result'];
  const body = figures.map((figure) => [
    figure.what,
    format(figure.value, figure.unit),
    figure.limit === undefined ? '' : format(figure.limit, figure.unit),
    verdict(figure),
  ]);
  const widths = head.map((title, column) => Math.max(title.length, ...body.map((row) => row[column]?.length ?? 0)));
  return [head, widths.map((width) => '-'.repeat(width)), ...body]
    .map((row) => `| ${row.map((cell, column) => cell.padEnd(widths[column] ?? 0)).join(' | ')} |`)
    .join('\n');
}
