export type GraphQLValue =
  | string
  | number
  | boolean
  | null
  | undefined
  | readonly GraphQLValue[]
  | { readonly [field: string]: GraphQLValue };

function toName(name: unknown): string {
  if (typeof name !== 'string' || !/^[_A-Za-z]\w*$/.test(name)) throw new Error('Not a GraphQL name');
  return name;
}

/** A value as it is written in a GraphQL document; an absent one is `null`. */
export function toGraphQLLiteral(value: GraphQLValue): string {
  if (value == null) return 'null';
  if (Array.isArray(value)) return `[${value.map(toGraphQLLiteral).join(', ')}]`;
  // GraphQL's strings, numbers and booleans are JSON's.
  if (typeof value !== 'object') return JSON.stringify(value);
  const fields = Object.entries(value).map(([name, field]) => `${toName(name)}: ${toGraphQLLiteral(field)}`);
  return `{${fields.join(', ')}}`;
}

/** An enum value stands bare and cannot be escaped, so anything but a name is refused. */
export function toGraphQLEnum(value: GraphQLValue): string {
  if (value == null) return 'null';
  return Array.isArray(value) ? `[${value.map(toGraphQLEnum).join(', ')}]` : toName(value);
}
