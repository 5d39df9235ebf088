import {useEffect, useRef} from 'react';

/** The value of the drawing before; at first the value itself. */
export function usePrevious<Value>(value: Value): Value {
    const previous = useRef(value);
    useEffect(() => {
        previous.current = value;
    });
    // oxlint-disable-next-line react/refs -- the value of the drawing before is just what is asked for
    return previous.current;
}
