/** A message at the top of a device screen. */
export interface Notice {
  body: string;
  headline: string;
  /** Names this raising of it. */
  id: number;
  type: 'error' | 'success';
}

let lastId = 0;

export const makeNotice = (headline: string, body: string, type: Notice['type'] = 'success'): Notice => ({
  body,
  headline,
  id: ++lastId,
  type,
});
