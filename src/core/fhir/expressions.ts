import { lazyModule } from '../sdk/lazyModule';
import { asArray } from '../utils/records';
import type { QuestionnaireItem } from './types';

/** An answer as an item of a FHIR questionnaire response. */
export interface AnswerModel {
  answer?: Record<string, unknown>[];
  linkId: string;
}

/** Evaluates conditions. It is large, so a screen loads it together with its questionnaire. */
export const fhirPath = lazyModule(async () => {
  const [engine, model] = await Promise.all([import('fhirpath'), import('fhirpath/fhir-context/r4')]);
  const compiled = new Map<string, ReturnType<typeof compile>>();
  const compile = (expression: string) => engine.compile(expression, model, { async: false });
  return (expression: string, resource: object): unknown[] => {
    const evaluate = compiled.get(expression) ?? compile(expression);
    compiled.set(expression, evaluate);
    return evaluate(resource, { resource });
  };
});

/** The condition under which an item is shown. */
export const getFhirPathExpression = ({ extension = [] }: Pick<QuestionnaireItem, 'extension'>): string | undefined =>
  extension.find(({ valueExpression }) => valueExpression?.language === 'text/fhirpath')?.valueExpression?.expression ||
  undefined;

/** The items whose answers a condition reads. */
export function getLinkIdsFromFhirPathExpression(expression: string): string[] {
  return [...new Set([...expression.matchAll(/linkId\s*=\s*'([^']*)'/g)].map(([, linkId = '']) => linkId))];
}

const isoDate = (value: unknown) => String(value).replace(/^(\d\d)\/(\d\d)\/(\d{4})$/, '$3-$1-$2');

/** `value` is the answer as the form holds it. */
export function getFhirAnswerModelForQuestion({ linkId, type }: QuestionnaireItem, value: unknown): AnswerModel {
  const values = asArray(value).filter((each) => each !== '' && each != null);
  if (values.length === 0) return { linkId };
  const answer = values.map((each) => {
    switch (type) {
      case 'choice':
        return { valueCoding: { code: String(each) } };
      case 'decimal':
        return { valueDecimal: Number(each) };
      case 'integer':
        return { valueInteger: Number(each) };
      case 'date':
        return { valueDate: isoDate(each) };
      default:
        return { valueString: String(each) };
    }
  });
  return { answer, linkId };
}

/** Whether a condition holds for these answers; an item that the questionnaire lacks is `null`. */
export function evaluateFhirPathExpression(expression: string, answers: (AnswerModel | null)[]): boolean {
  if (!fhirPath.current) throw new Error('FHIRPath has not been loaded');
  const item = answers.filter((answer) => answer !== null);
  const result = fhirPath.current(expression, { item, resourceType: 'QuestionnaireResponse' });
  return result.length > 0 && result.every((value) => value !== false);
}
