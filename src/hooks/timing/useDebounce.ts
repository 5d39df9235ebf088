import {debounce} from 'es-toolkit/compat';
import {useEffect, useEffectEvent, useRef, useState} from 'react';

interface DebounceOptions {
    leading?: boolean;
    /** Calls wait no longer than this, however quickly others follow. */
    maxWait?: number;
    trailing?: boolean;
}

/** A function that calls the given one, in its latest form, once calls have stopped coming for a while. It stays the same function. */
export function useDebounce<Args extends unknown[]>(
    callback: (...args: Args) => void,
    wait: number,
    {leading = false, maxWait, trailing = true}: DebounceOptions = {},
) {
    const call = useEffectEvent(callback);
    const debounced = useRef<(...args: Args) => void>(undefined);
    useEffect(() => {
        const options = maxWait === undefined ? {leading, trailing} : {leading, trailing, maxWait};
        const current = debounce((...args: Args) => call(...args), wait, options);
        debounced.current = current;
        return () => current.cancel();
    }, [wait, leading, maxWait, trailing]);
    const [caller] = useState(
        () =>
            (...args: Args) =>
                debounced.current?.(...args),
    );
    return caller;
}
