import {useEffect, useState} from 'react';
import {planRows} from './planRows';
import type {PlannedRows} from './planRows';

/** The items to draw on the way to the given ones. An ordinary list takes every change at once. */
export function usePlannedRows<Item>(
    data: readonly Item[],
    inverted: boolean,
    keyExtractor: (item: Item, index: number) => string,
): PlannedRows<Item> {
    const [plan, setPlan] = useState<PlannedRows<Item>>({target: data, drawn: data, isChangedAtEnd: false});
    if (plan.target !== data) {
        setPlan(inverted ? planRows(plan.target, data, keyExtractor) : {target: data, drawn: data, isChangedAtEnd: false});
    }
    useEffect(() => {
        if (plan.drawn === plan.target) {
            return undefined;
        }
        const frame = requestAnimationFrame(() => setPlan({target: plan.target, drawn: plan.target, isChangedAtEnd: false}));
        return () => cancelAnimationFrame(frame);
    }, [plan]);
    return plan;
}
