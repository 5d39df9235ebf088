import {createContext, use} from 'react';

interface MouseContextValue {
    /** The mouse went down in a text field and has not been released. */
    isMouseDownOnInput: boolean;
    setMouseDown: () => void;
    setMouseUp: () => void;
}

export const MouseContext = createContext<MouseContextValue>({isMouseDownOnInput: false, setMouseDown: () => {}, setMouseUp: () => {}});

/** Rows use it to leave a press alone that only ended on them after text was selected. @public */
export function useMouseContext() {
    return use(MouseContext);
}
