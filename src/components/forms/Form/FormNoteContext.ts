import {createContext} from 'react';
import type {ReactNode} from 'react';

/** A line that every form of a flow shows above its button. */
export const FormNoteContext = createContext<ReactNode>(null);
