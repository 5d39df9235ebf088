import {useEffect, useState} from 'react';
import {PubSub} from '@commonkit/PubSub';
import CONST from '@src/constants/CONST';

const {SCROLLING} = CONST.EVENTS;
const REST_AFTER = 250;

function createSignal() {
    let timer: ReturnType<typeof setTimeout> | undefined;
    return {
        signal: () => {
            if (timer === undefined) {
                PubSub.publish(SCROLLING, true);
            }
            clearTimeout(timer);
            timer = setTimeout(() => {
                timer = undefined;
                PubSub.publish(SCROLLING, false);
            }, REST_AFTER);
        },
        stop: () => clearTimeout(timer),
    };
}

/** A scroll handler that tells what lies in the list when it begins to scroll and when it rests. */
export function useScrollingSignal(): () => void {
    const [{signal, stop}] = useState(createSignal);
    useEffect(() => stop, [stop]);
    return signal;
}
