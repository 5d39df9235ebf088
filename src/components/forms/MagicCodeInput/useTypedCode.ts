import {useRef} from 'react';
import {decomposeString} from './boxes';

/** A code as it was last typed. Several digits may come before the parent has given the first one back. */
export function useTypedCode(value: string, length: number, onChangeText: (code: string) => void) {
    const latest = useRef({given: value, code: value});
    return {
        getBoxes: () => {
            if (latest.current.given !== value) {
                latest.current = {given: value, code: value};
            }
            return decomposeString(latest.current.code, length);
        },
        change: (code: string) => {
            latest.current = {given: value, code};
            onChangeText(code);
        },
    };
}
