import {createContext, use, useState} from 'react';
import type {ReactNode} from 'react';

interface InputBlurContextValue {
    isBlurred: boolean;
    setIsBlurred: (isBlurred: boolean) => void;
}

const InputBlurContext = createContext<InputBlurContextValue>({isBlurred: true, setIsBlurred: () => {}});

/** Lets forms and the screens around them agree whether a field was just left. @public */
export function InputBlurContextProvider({children}: {children: ReactNode}) {
    const [isBlurred, setIsBlurred] = useState(false);
    return <InputBlurContext value={{isBlurred, setIsBlurred}}>{children}</InputBlurContext>;
}

/** @public */
export function useInputBlurContext() {
    return use(InputBlurContext);
}
