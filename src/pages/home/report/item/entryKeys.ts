import type {KeyboardEvent} from 'react';
import {isField} from '@src/libs/focus/focusedElement';

const CONTROL = '[tabindex="0"], a[href], button';

const getTop = (element: Element) => element.getBoundingClientRect().top;

/** The entries of a list from top to bottom, wherever it keeps them on the page. */
export const getEntries = (list: Element) =>
    [...list.querySelectorAll<HTMLElement>('[data-report-action-id]')].toSorted((a, b) => getTop(a) - getTop(b));

function focusNeighbour(entry: HTMLElement, step: -1 | 1) {
    const entries = getEntries(entry.closest('[data-testid="report-actions-list"]') ?? document.body);
    const neighbour = entries[entries.indexOf(entry) + step];
    neighbour?.focus();
    neighbour?.scrollIntoView({block: 'nearest'});
}

function focusControl(entry: HTMLElement, from: HTMLElement, step: -1 | 1) {
    const stops = [entry, ...entry.querySelectorAll<HTMLElement>(CONTROL)];
    stops[stops.indexOf(from) + step]?.focus();
}

/** Up and down lead from entry to entry, right and left through the links and buttons of one. */
export function moveByArrowKey(event: KeyboardEvent<HTMLElement>) {
    const {key, target, currentTarget: entry} = event;
    const isInside = target instanceof HTMLElement && entry.contains(target) && !isField(target);
    if (!isInside || !key.startsWith('Arrow') || event.defaultPrevented || event.shiftKey || event.altKey || event.metaKey) {
        return;
    }
    event.preventDefault();
    if (key === 'ArrowUp' || key === 'ArrowDown') {
        focusNeighbour(entry, key === 'ArrowUp' ? -1 : 1);
    } else {
        focusControl(entry, target, key === 'ArrowLeft' ? -1 : 1);
    }
}
