import { createEmitter, type Unsubscribe } from '../emitter';
import { system } from '../system';

export interface Layer {
  kind: 'document' | 'systemScreen' | 'window';
  /** On its way out, so that what comes next had better wait for it. */
  isLeaving: boolean;
  label?: string;
}

// For so long iOS still counts them as open, and tells nobody when it is over.
const MS_TO_GO = { document: 0, systemScreen: 600, window: 100 };

let layers: readonly Layer[] = [];
const changed = createEmitter<void>();

function setLayers(next: readonly Layer[]) {
  layers = next;
  changed.emit();
}

/** All that lies above the app, the top one last: our windows and the system's screens. */
export const register = {
  get layers() {
    return layers;
  },
  onChange: changed.subscribe,

  add(layer: Layer) {
    setLayers([...layers, layer]);
  },

  update(layer: Layer, changes: Partial<Layer>) {
    Object.assign(layer, changes);
    changed.emit();
  },

  /** Settles once the phone has taken it away. */
  async remove(layer: Layer): Promise<void> {
    if (!layers.includes(layer)) return;
    if (system.isIOS && MS_TO_GO[layer.kind]) {
      register.update(layer, { isLeaving: true });
      await new Promise((resolve) => setTimeout(resolve, MS_TO_GO[layer.kind]));
    }
    setLayers(layers.filter((other) => other !== layer));
  },

  /** Calls back once, as soon as `isMet` holds. That may be at once. */
  when(isMet: () => boolean, callback: () => void): Unsubscribe {
    let isWaiting = true;
    const check = () => {
      if (!isWaiting || !isMet()) return;
      stop();
      callback();
    };
    const unsubscribe = changed.subscribe(check);
    function stop() {
      isWaiting = false;
      unsubscribe();
    }
    check();
    return stop;
  },
};
