import {useEffect, useRef} from 'react';
import Navigation from '@src/libs/Navigation/Navigation';

/** Goes back, and does something once the page is out of sight: one that lost its record earlier would leave as "not found". */
export function useLeaveAndThen() {
    const afterwards = useRef<() => unknown>(undefined);
    useEffect(() => () => void afterwards.current?.(), []);
    return (work: () => unknown) => {
        const isLeaving = !!afterwards.current;
        afterwards.current = work;
        if (!isLeaving) {
            Navigation.goBack();
        }
    };
}
