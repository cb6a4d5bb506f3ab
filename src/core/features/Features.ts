/** A read-only view of the enabled flags of one feature enum. */
export class Features<TFeature extends string = string> {
  /** May hold keys beyond the enum's: access rules of content and menus name any feature. */
  readonly enabledFeatures: ReadonlySet<string>;

  constructor(
    readonly featureNames: Readonly<Record<string, TFeature>>,
    enabledFeatures: Iterable<string>,
  ) {
    this.enabledFeatures = new Set(enabledFeatures);
  }

  isEnabled(flag: TFeature): boolean {
    return this.enabledFeatures.has(flag);
  }

  anyEnabled(flags: readonly TFeature[]): boolean {
    return flags.some((flag) => this.isEnabled(flag));
  }
}
