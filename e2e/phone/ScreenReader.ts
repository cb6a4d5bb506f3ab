import type { NativeNode } from './renderer';
import type { OperatingSystem } from './system';
import { spokenNameOf, type View } from './view';

/** Where a screen reader stands. */
interface Position {
  screen: string;
  /** None if the control can only be touched. */
  stop?: NativeNode;
}

const WORDS = /\p{L}/u;

/** What is read again of a control that was pressed. */
const readingOf = (node: NativeNode) =>
  JSON.stringify([spokenNameOf(node), node.props.accessibilityState, node.props.accessibilityValue, node.props.text]);

const regionsOf = (view: View) => new Map(view.liveRegions.map((node) => [node.tag, spokenNameOf(node)]));

/** A member who sees nothing: finds what a press leaves to the eye. */
export class ScreenReader {
  /** By window, since one that closes gives the focus back. */
  private readonly positions = new Map<number, Position>();
  private isListening = false;
  private regions = new Map<number, string>();
  private spoken: string[] = [];
  private sentTo: NativeNode[] = [];

  constructor(private readonly os: OperatingSystem) {}

  readonly announce = (message: string): void => void this.spoken.push(message);

  /** The app leads it there. A title that comes later is not heard. */
  readonly send = (node: NativeNode): void => {
    if (spokenNameOf(node)) this.sentTo.push(node);
  };

  /** Another screen has opened, and where it stands there is not known. */
  leave(): void {
    this.positions.clear();
  }

  /** Android reads a live region when it changes, and when it appears. */
  update(getView: () => View): void {
    if (this.os !== 'android' || !this.isListening) return;
    const regions = regionsOf(getView());
    for (const [tag, text] of regions) if (text && text !== this.regions.get(tag)) this.spoken.push(text);
    this.regions = regions;
  }

  /** Before `control` is pressed. Gives what is to be asked once all has come to rest. */
  listen(control: NativeNode, before: View): (after: View) => string[] {
    const stop = before.stopAt(control);
    const reading = stop && readingOf(stop);
    const known = new Set(before.stops.map(spokenNameOf));
    this.positions.set(before.window, { screen: before.screen, stop });
    this.regions = regionsOf(before);
    this.spoken = [];
    this.sentTo = [];
    this.isListening = true;

    return (after) => {
      this.isListening = false;
      const position = this.positions.get(after.window);
      // A window that opens is read by the system.
      if (!position) {
        if (after.screen !== before.screen) this.leave();
        return [];
      }
      const place = this.sentTo
        .flatMap((node) => after.latest(node) ?? [])
        .findLast((node) => this.follows(node, after));
      if (place) {
        this.positions.set(after.window, { screen: after.screen, stop: after.stopAt(place) });
        return [];
      }
      const now = after.stops.find(({ tag }) => tag === position.stop?.tag);
      if (after.screen !== position.screen) {
        const isHeard = this.spoken.length > 0 || (now && readingOf(now) !== reading);
        return isHeard ? [] : ['opens a screen without a word'];
      }
      if (!position.stop) return [];
      if (!now) return ['takes away the place where a screen reader stands'];
      const news = after.stops.map(spokenNameOf).filter((text) => WORDS.test(text) && !known.has(text));
      if (after.window !== before.window || news.length === 0 || this.spoken.length > 0 || readingOf(now) !== reading)
        return [];
      return [`nobody says "${news.slice(0, 3).join(' | ').slice(0, 120)}"`];
    };
  }

  /** Android's goes only to what a swipe reaches, not to a view that holds that, or is a part of it. */
  private follows({ tag }: NativeNode, { stops }: View): boolean {
    return this.os === 'ios' || stops.some((stop) => stop.tag === tag);
  }
}
