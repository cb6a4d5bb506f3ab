export interface WaysOn {
  leave: () => void;
  /** Where the question has to be followed by a way back. */
  stay?: () => void;
}

type Routes = readonly { key: string }[];

/** How the screens that hold something ask whether it may go, by the key of their route. */
const questions = new Map<string, (waysOn: WaysOn) => void>();

export function holdScreen(key: string, ask: (waysOn: WaysOn) => void): () => void {
  questions.set(key, ask);
  return () => void questions.delete(key);
}

const findQuestion = (routes: Routes) => routes.map(({ key }) => questions.get(key)).findLast(Boolean);

export const isAnyHeld = (routes: Routes): boolean => findQuestion(routes) !== undefined;

/** For a way that closes other screens than Back and the tabs do: what one of them holds is asked about all the same. */
export function closeScreens(routes: Routes, waysOn: WaysOn): void {
  const ask = findQuestion(routes);
  if (ask) ask(waysOn);
  else waysOn.leave();
}
