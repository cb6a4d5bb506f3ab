const MAX_DENOMINATOR = 10;

type Fraction = readonly [numerator: number, denominator: number];

/** The nearest fraction with a small denominator, found by narrowing two bounds down to their mediant. */
function toFraction(value: number): Fraction {
  if (Number.isInteger(value)) return [value, 1];
  let low: Fraction = [Math.floor(value), 1];
  let high: Fraction = [Math.floor(value) + 1, 1];
  while (low[1] <= MAX_DENOMINATOR && high[1] <= MAX_DENOMINATOR) {
    const mediant: Fraction = [low[0] + high[0], low[1] + high[1]];
    const middle = mediant[0] / mediant[1];
    if (value === middle) {
      if (mediant[1] <= MAX_DENOMINATOR) return mediant;
      return low[1] < high[1] ? low : high;
    }
    if (value < middle) high = mediant;
    else low = mediant;
  }
  return low[1] <= MAX_DENOMINATOR ? low : high;
}

/** 1.5 as "1 1/2", and a whole number as it is. */
export function parseQuantity(quantity = 0): number | string {
  const [numerator, denominator] = toFraction(quantity);
  const whole = Math.floor(numerator / denominator);
  const rest = numerator - whole * denominator;
  if (rest === 0) return whole;
  return `${whole === 0 ? '' : `${whole} `}${rest}/${denominator}`;
}
