/** An operator word followed by feature names and nested operations. Any word but "and" means "or". */
export type AccessOperation = readonly (string | AccessOperation)[];

/** Holds when it is empty or when one of its operations holds. */
export type AuthorizationRule = readonly AccessOperation[];

export function processOp(features: readonly string[]): (operation: AccessOperation) => boolean {
  function holds(operand: string | AccessOperation): boolean {
    if (typeof operand === 'string') return features.includes(operand);
    const [operator, ...operands] = operand;
    return operator === 'and' ? operands.every(holds) : operands.some(holds);
  }
  return holds;
}

export function checkAccess(rule: AuthorizationRule | null | undefined, features: readonly string[]): boolean {
  return !rule?.length || rule.some(processOp(features));
}

export const anyOf = (...features: string[]): AuthorizationRule => [['or', ...features]];
export const allOf = (...features: string[]): AuthorizationRule => [['and', ...features]];
