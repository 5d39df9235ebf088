import {useEffect, useRef, useState} from 'react';
import CONST from '@src/constants/CONST';

/** A value with a copy that follows once the value has rested for a while: [value, debounced value, setter]. */
export function useDebouncedState<Value>(initialValue: Value, delay: number = CONST.TIMING.USE_DEBOUNCED_STATE_DELAY) {
    const [value, setValue] = useState(initialValue);
    const [debouncedValue, setDebouncedValue] = useState(initialValue);
    const timer = useRef<number>(undefined);
    useEffect(() => () => window.clearTimeout(timer.current), []);

    const handleSetValue = (newValue: Value) => {
        setValue(newValue);
        window.clearTimeout(timer.current);
        timer.current = window.setTimeout(() => setDebouncedValue(newValue), delay);
    };
    return [value, debouncedValue, handleSetValue] as const;
}
