import {useRef} from 'react';
import {useDebounce} from '@src/hooks/timing/useDebounce';

const REST = 500;

/** Remembers for a moment that a change of layout may move a list, so that its scrolling is not taken for the user's. */
export function useIsScrollLikelyLayoutTriggered() {
    const isScrollLayoutTriggered = useRef(false);
    const forget = useDebounce(() => {
        isScrollLayoutTriggered.current = false;
    }, REST);
    const raiseIsScrollLayoutTriggered = () => {
        isScrollLayoutTriggered.current = true;
        forget();
    };
    return {isScrollLayoutTriggered, raiseIsScrollLayoutTriggered};
}
