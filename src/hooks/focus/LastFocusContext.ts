import {createContext} from 'react';
import type {RefObject} from 'react';
import type {FocusPlace} from '@src/libs/focus/FocusPlace';

/** Where the screen around had the focus last. */
export const LastFocusContext = createContext<RefObject<FocusPlace | null>>({current: null});
