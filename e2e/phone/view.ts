import { leaksIn } from '../tour/checks';
import type { NativeNode } from './renderer';

const ERROR_FRAME = /^(app\.)?(screen|widget)Error$/;
const WINDOW = /^(ModalHostView|RNSFullWindowOverlay)$/;

const FIELD = /TextInput/;
const TEXT = /^RCT(Selectable)?Text$/;
const HIDDEN = 0;

const isText = (value: unknown): value is string => typeof value === 'string';

const isShown = ({ name, props }: NativeNode) => name !== 'RNSScreen' || props.activityState !== HIDDEN;

/** Without the screens that others cover. */
const shownIn = ({ children, name }: NativeNode) =>
  (name === 'RNSScreenStack' ? children.slice(-1) : children).filter(isShown);

const listShown = (nodes: NativeNode[]): NativeNode[] =>
  nodes.filter(isShown).flatMap((node) => [node, ...listShown(shownIn(node))]);

const textsIn = (nodes: NativeNode[]) =>
  nodes.flatMap(({ name, props }) => (name === 'RCTRawText' && isText(props.text) ? [props.text] : []));

const isControl = ({ handle }: NativeNode) => typeof Object(handle).memoizedProps?.onClick === 'function';

function matches(text: unknown, name: string | RegExp, isWhole = false): boolean {
  if (!isText(text)) return false;
  if (typeof name !== 'string') return name.test(text);
  return isWhole ? text === name : text.toLowerCase().includes(name.toLowerCase());
}

const isSpoken = ({ props }: NativeNode) =>
  !props.accessibilityElementsHidden && props.importantForAccessibility !== 'no-hide-descendants';

/** What a screen reader says of it. */
export function spokenNameOf({ children, name, props: { accessibilityLabel, text } }: NativeNode): string {
  if (isText(accessibilityLabel)) return accessibilityLabel;
  if (name === 'RCTRawText') return isText(text) ? text : '';
  const parts = children.filter(isSpoken).map(spokenNameOf);
  return parts.filter(Boolean).join(name.endsWith('Text') ? '' : ' ');
}

/** What a swipe reaches, one after another. */
const listStops = (nodes: NativeNode[]): NativeNode[] =>
  nodes
    .filter(isSpoken)
    .flatMap((node) =>
      node.props.accessible === true || TEXT.test(node.name) || FIELD.test(node.name)
        ? [node]
        : listStops(shownIn(node)),
    );

export interface Target {
  isLast?: boolean;
  name: string | RegExp;
  /** Which the control also holds. */
  text?: string;
}

/** What a member sees: the top window, if one is open. */
export class View {
  private readonly nodes: NativeNode[];
  /** The window's tag, or 0. */
  readonly window: number;
  /** Tells one screen from another. */
  readonly screen: string;
  /** What a swipe reaches, in order. */
  readonly stops: NativeNode[];

  constructor(roots: NativeNode[]) {
    const shown = listShown(roots);
    const window = shown.findLast(({ name }) => WINDOW.test(name));
    this.nodes = window ? listShown([window]) : shown;
    this.window = window?.tag ?? 0;
    this.screen = shown.flatMap(({ name, tag }) => (name === 'RNSScreen' ? [tag] : [])).join();
    this.stops = listStops(window ? [window] : roots);
  }

  get texts(): string[] {
    return textsIn(this.nodes);
  }

  get controls(): NativeNode[] {
    return this.nodes.filter(isControl);
  }

  /** The first control with this test id, in it or around it, or with this in its spoken name. */
  find({ isLast = false, name, text = '' }: Target): NativeNode | undefined {
    const isMeant = (node: NativeNode) =>
      (matches(node.props.testID, name, true) || (isControl(node) && matches(spokenNameOf(node), name))) &&
      textsIn(listShown([node]))
        .join(' ')
        .includes(text);
    const node = isLast ? this.nodes.findLast(isMeant) : this.nodes.find(isMeant);
    if (!node) return undefined;
    return (
      listShown([node]).find(isControl) ?? this.controls.findLast((control) => listShown([control]).includes(node))
    );
  }

  /** Where a screen reader stands that presses `control`. */
  stopAt(control: NativeNode): NativeNode | undefined {
    const holds = (node: NativeNode, { tag }: NativeNode) => listShown([node]).some((each) => each.tag === tag);
    return this.stops.find((stop) => holds(stop, control)) ?? this.stops.find((stop) => holds(control, stop));
  }

  /** This view as it is now, if it is still there. */
  latest({ tag }: NativeNode): NativeNode | undefined {
    return this.nodes.find((node) => node.tag === tag);
  }

  /** What Android reads as soon as it changes. */
  get liveRegions(): NativeNode[] {
    return this.nodes.filter(({ props }) => /^(assertive|polite)$/.test(String(props.accessibilityLiveRegion)));
  }

  findField(name: string | RegExp): NativeNode | undefined {
    const node = this.nodes.find(
      ({ props }) => matches(props.testID, name, true) || matches(props.accessibilityLabel, name),
    );
    return node && listShown([node]).find(({ name: kind }) => FIELD.test(kind));
  }

  get faults(): string[] {
    const hasFrame = this.nodes.some(({ props: { testID } }) => isText(testID) && ERROR_FRAME.test(testID));
    return [...(hasFrame ? ['shows an error frame'] : []), ...leaksIn(this.texts.join('\n'))];
  }
}

/** What a control is called, whatever numbers it holds. */
export function nameOf(control: NativeNode): string {
  const { testID } = control.props;
  return (isText(testID) ? testID : spokenNameOf(control)).replace(/\d+/g, '#');
}
