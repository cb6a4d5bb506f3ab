import { createContext } from 'react';

/** For a field's error, below it. */
export const ROOM_BELOW_FIELD = 40;

/** Whether something further out ends above the keyboard already. Only one may make room for it. */
export const HasRoomContext = createContext(false);
