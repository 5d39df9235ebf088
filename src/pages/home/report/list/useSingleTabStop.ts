import {useEffect} from 'react';
import type {RefObject} from 'react';
import type {ListHandle} from '@src/components/lists/FlatList';
import {getEntries} from '../item/entryKeys';

/** What the Tab key passes over: all entries but the one in use, and the controls of that one until the user has gone into it. */
function getPassedOver(list: HTMLElement): HTMLElement[] {
    const focused = document.activeElement;
    const entries = getEntries(list).filter((entry) => !entry.querySelector('textarea'));
    const {bottom} = list.getBoundingClientRect();
    const stop =
        entries.find((entry) => entry.contains(focused)) ??
        entries.findLast((entry) => entry.getBoundingClientRect().top < bottom) ??
        entries[0];
    const controls = !stop || (stop !== focused && stop.contains(focused)) ? [] : [...stop.children];
    return [...entries.filter((entry) => entry !== stop), ...controls].filter((element) => element instanceof HTMLElement);
}

/** Makes the entries of a chat one stop for the Tab key, whatever they hold: the rest is inert while the browser looks for the next stop. */
export function useSingleTabStop(listRef: RefObject<ListHandle | null> | null) {
    useEffect(() => {
        let passedOver: HTMLElement[] = [];
        const setInert = (isInert: boolean) => passedOver.forEach((element) => element.toggleAttribute('inert', isInert));
        const restore = () => {
            setInert(false);
            passedOver = [];
        };
        const handleKey = ({key}: KeyboardEvent) => {
            restore();
            const list = listRef?.current?.getElement();
            if (key === 'Tab' && list) {
                passedOver = getPassedOver(list);
                setInert(true);
                window.setTimeout(restore);
            }
        };
        window.addEventListener('keydown', handleKey, {capture: true});
        return () => window.removeEventListener('keydown', handleKey, {capture: true});
    }, [listRef]);
}
