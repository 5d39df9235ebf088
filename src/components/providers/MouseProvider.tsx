import {useState} from 'react';
import type {ReactNode} from 'react';
import {MouseContext} from '@src/hooks/focus/MouseContext';

/** Lets the parts of a row know that the mouse went down in one of its text fields. */
export function MouseProvider({children}: {children: ReactNode}) {
    const [isMouseDownOnInput, setIsMouseDownOnInput] = useState(false);
    const value = {
        isMouseDownOnInput,
        setMouseDown: () => setIsMouseDownOnInput(true),
        setMouseUp: () => setIsMouseDownOnInput(false),
    };
    return <MouseContext value={value}>{children}</MouseContext>;
}
