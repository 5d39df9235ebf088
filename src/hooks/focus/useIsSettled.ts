import {use, useEffect, useState} from 'react';
import {useIsInTopLayer} from '@src/hooks/layout/topLayer';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {PlaceContext} from './PlaceContext';

const SETTLING_TIME = 500;

/**
 * Whether a button has stood within reach with its caption, and its row in its place among others, for long enough to be meant by a press.
 * One that comes sooner was meant for what stood there before, such as the second click of a double click.
 */
export function useIsSettled(caption: string): boolean {
    const isFocused = useIsScreenFocused();
    const isInTopLayer = useIsInTopLayer();
    const standing = [caption, isFocused, isInTopLayer, use(PlaceContext)].join();
    const [settled, setSettled] = useState<string>();
    useEffect(() => {
        const timer = window.setTimeout(() => setSettled(standing), SETTLING_TIME);
        return () => {
            window.clearTimeout(timer);
            setSettled(undefined);
        };
    }, [standing]);
    return settled === standing;
}
