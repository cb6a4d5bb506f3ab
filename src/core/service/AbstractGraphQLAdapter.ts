import { type GraphQLValue, toGraphQLEnum, toGraphQLLiteral } from '../safety/graphql';
import { AbstractAdapter } from './AbstractAdapter';

/** The values for a document's placeholders, by name. `isEnum` writes one bare. */
export type GraphQLDTO = Record<string, { value: GraphQLValue; isEnum?: boolean }>;

export interface GraphQLRequest {
  query: string;
}

export interface GraphQLResponse<TData> {
  data?: TData | null;
  errors?: { message: string }[];
}

export abstract class AbstractGraphQLAdapter<TContext = void> extends AbstractAdapter<TContext> {
  /** The document, with placeholders such as `$mcid`. Write them without quotes. */
  protected abstract readonly gqlTemplate: string;

  buildDTO<T extends { [K in keyof T]: GraphQLValue }>(params: T): GraphQLDTO {
    return Object.fromEntries(Object.entries<GraphQLValue>(params).map(([name, value]) => [name, { value }]));
  }

  transformToGraphQL(dto: GraphQLDTO): GraphQLRequest {
    const entries = new Map(Object.entries(dto));
    // One pass, so that a value which looks like a placeholder is not filled in turn.
    const query = this.gqlTemplate.replace(/\$(\w+)/g, (placeholder, name: string) => {
      const entry = entries.get(name);
      if (!entry) return placeholder;
      return entry.isEnum ? toGraphQLEnum(entry.value) : toGraphQLLiteral(entry.value);
    });
    return { query };
  }
}
