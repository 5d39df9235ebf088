import {useState} from 'react';

/** The first value that was there, whatever follows. */
export function useInitialValue<Value>(value: Value | undefined): Value | undefined {
    const [kept, setKept] = useState({value});
    if (kept.value !== undefined || value === undefined) {
        return kept.value;
    }
    setKept({value});
    return value;
}
