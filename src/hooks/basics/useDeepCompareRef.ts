import {isEqual} from 'es-toolkit';
import {useState} from 'react';

/** The same object for as long as the contents are the same. */
export function useDeepCompareRef<Value>(value: Value): Value {
    const [kept, setKept] = useState({value});
    if (isEqual(kept.value, value)) {
        return kept.value;
    }
    setKept({value});
    return value;
}
