import {createContext} from 'react';
import type {ReactNode} from 'react';

/** What every form of a flow has above its button, such as a line or `DiscardTypedConfirmation`. */
export const FormNoteContext = createContext<ReactNode>(null);
