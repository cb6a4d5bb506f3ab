/*
 * Plays the native side of React Native's Fabric renderer without a screen. `install` puts a
 * `nativeFabricUIManager` on the global object, through which React builds trees of plain nodes,
 * cloning a node where it would change one. A finished tree arrives by `completeRoot` in `commit`,
 * which stores it, indexes its nodes by tag and tells `onCommit` what came and went. Events take
 * the opposite way: `send` passes them to the handler that React has registered. `install` has to
 * run before anything draws through the global.
 */
import type { System } from './system';

/**
 * A clone is another object with the same tag, so compare nodes by tag and not by identity.
 */
export interface NativeNode {
  children: NativeNode[];
  /** What React wants back with an event. */
  handle: unknown;
  name: string;
  props: Record<string, unknown>;
  tag: number;
}

type EventHandler = (handle: unknown, type: string, event: object) => void;
type Box = [x: number, y: number, width: number, height: number];

/**
 * Whichever view is asked, it measures 390 by 100 at the origin, so nothing here can depend on
 * layout.
 */
const BOX: Box = [0, 0, 390, 100];
const DEFAULT_PRIORITY = 16;

/** Without any of these a view only lays out others, and a phone leaves it out. */
const DRAWN =
  /^(access(ible|ibility(ElementsHidden|Order|ViewIsModal))|background(Color|Image)|border\w*Width|boxShadow|elevation|filter|focusable|importantForAccessibility|nativeID|on(?!Layout$)[A-Z]\w*|overflow|shadowColor|testID|transform|zIndex)$/;

/**
 * Props with a falsy value don't count: `borderWidth: 0` leaves a plain view out, while
 * `borderWidth: 1`, `collapsable: false` or an opacity of 0.5 keeps it. `onLayout` alone doesn't
 * keep it either.
 */
const isLeftOut = ({ name, props: { collapsable = true, opacity = 1, ...props } }: NativeNode) =>
  name === 'RCTView' &&
  collapsable &&
  opacity === 1 &&
  !Object.keys(props).some((key) => props[key] && DRAWN.test(key));

/**
 * A parent comes before its children, and siblings keep their order.
 */
const listNodes = (nodes: NativeNode[]): NativeNode[] => nodes.flatMap((node) => [node, ...listNodes(node.children)]);

/** As React Native's own elements tell it. */
const tagNameOf = (name: string) => `RN:${name.replace(/^RCT(Selectable)?Text$/, '$1Paragraph')}`;

const textOf = (node: NativeNode) => listNodes([node]).find(({ props }) => props.text)?.props.text;

/** The screen: a tree of native views, which nobody lays out or draws. */
export class Renderer {
  /**
   * The top nodes of each root, by the root's number. Committing a root again replaces its nodes
   * but keeps its place in the order of `tree`.
   */
  private roots = new Map<number, NativeNode[]>();
  private dispatch: EventHandler = () => undefined;
  /**
   * The nodes of the last commit by tag, over all roots. It turns a node from an earlier commit
   * into its present clone.
   */
  private mounted = new Map<number, NativeNode>();

  constructor(
    private readonly onCommit: (added: NativeNode[], removed: NativeNode[]) => void,
    private readonly report: System['report'],
    /** The app sends a screen reader there, or the cursor, which takes that along. */
    private readonly onFocus: (node: NativeNode) => void,
  ) {}

  get tree(): NativeNode[] {
    return [...this.roots.values()].flat();
  }

  /**
   * The caller may hold an outdated clone, so the handle is taken from the mounted node of that
   * tag, and from the given one only if the tag is gone. A `target` in `event` wins over the
   * node's tag.
   */
  send(node: NativeNode, type: string, event: object = {}): void {
    this.dispatch(this.mounted.get(node.tag)?.handle ?? node.handle, type, { target: node.tag, ...event });
  }

  /** Lets the app look into what it has drawn. */
  readonly elements = {
    getChildNodes: ({ tag }: NativeNode) => this.mounted.get(tag)?.children.map(({ handle }) => handle) ?? [],
    // `RCTText` becomes `RN:Paragraph` and `RCTSelectableText` becomes `RN:SelectableParagraph`.
    // Other names only get the prefix.
    getTagName: ({ name }: NativeNode) => tagNameOf(name),
  };

  /** What React Native draws through. What it asks besides needs no answer. */
  install(): void {
    // Leaves the given node as it is, since it may belong to the tree on screen. New props are
    // laid over the old ones, so a prop that isn't mentioned keeps its value.
    const copy = (node: NativeNode, props: object, children: NativeNode[]): NativeNode => ({
      ...node,
      children,
      props: { ...node.props, ...props },
    });
    const own = {
      appendChild(parent: NativeNode, child: NativeNode) {
        parent.children.push(child);
        return parent;
      },
      appendChildToSet: (set: NativeNode[], child: NativeNode) => void set.push(child),
      // The array is copied too, or a later `appendChild` to the clone would also change the
      // original.
      cloneNode: (node: NativeNode) => copy(node, {}, [...node.children]),
      cloneNodeWithNewChildren: (node: NativeNode, children: NativeNode[] = []) => copy(node, {}, children),
      // Called either with props alone or with children and props, so the number of arguments
      // decides. With props alone the clone has no children.
      cloneNodeWithNewChildrenAndProps: (node: NativeNode, ...rest: [object] | [NativeNode[], object]) =>
        rest.length === 1 ? copy(node, rest[0], []) : copy(node, rest[1], rest[0]),
      cloneNodeWithNewProps: (node: NativeNode, props: object) => copy(node, props, [...node.children]),
      completeRoot: (root: number, set: NativeNode[]) => this.commit(root, set),
      createChildSet: () => [],
      createNode: (tag: number, name: string, _root: number, props: object | null, handle: unknown): NativeNode => ({
        children: [],
        handle,
        name,
        props: { ...props },
        tag,
      }),
      dispatchCommand: (node: NativeNode, command: string) => {
        if (command === 'focus') this.onFocus(node);
      },
      getBoundingClientRect: () => BOX,
      measure: (_node: NativeNode, callback: (...box: [...Box, pageX: number, pageY: number]) => void) =>
        callback(...BOX, 0, 0),
      measureInWindow: (_node: NativeNode, callback: (...box: Box) => void) => callback(...BOX),
      registerEventHandler: (handler: EventHandler) => void (this.dispatch = handler),
      // A tag that is no longer mounted is ignored. The focus moves even if the view is then
      // reported.
      sendAccessibilityEvent: ({ tag }: NativeNode) => {
        const node = this.mounted.get(tag);
        if (!node) return;
        this.onFocus(node);
        if (isLeftOut(node)) this.report('sends a screen reader to a view that is left out', textOf(node));
      },
      unstable_DefaultEventPriority: DEFAULT_PRIORITY,
      unstable_getCurrentEventPriority: () => DEFAULT_PRIORITY,
    };
    Object.assign(globalThis, {
      nativeFabricUIManager: new Proxy<Record<string, unknown>>(own, {
        // An unknown method yields a function that does nothing, so calling it doesn't throw.
        // Symbols yield undefined.
        get: (target, name) => (typeof name === 'string' ? (target[name] ?? (() => undefined)) : undefined),
      }),
    });
  }

  /**
   * Compares by tag: if tags 1, 2, 3 become 1, 3, 4, then 4 is added and 2 removed, while a clone
   * with new props is neither. The index is replaced before `onCommit` runs, so whoever it calls
   * already finds the new tree.
   */
  private commit(root: number, set: NativeNode[]): void {
    this.roots.set(root, set);
    const before = this.mounted;
    this.mounted = new Map(listNodes(this.tree).map((node) => [node.tag, node]));
    this.onCommit(
      [...this.mounted.values()].filter(({ tag }) => !before.has(tag)),
      [...before.values()].filter(({ tag }) => !this.mounted.has(tag)),
    );
  }
}
