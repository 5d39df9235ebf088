const ENTRY = '[data-report-action-id]';

const getTop = (element: Element) => element.getBoundingClientRect().top;

/** Moves the focus to the entry above (-1) or below (1), wherever the list keeps it on the page. */
export function focusNeighbour(entry: HTMLElement, step: -1 | 1) {
    const list = entry.closest('[data-testid="report-actions-list"]') ?? document.body;
    const entries = [...list.querySelectorAll<HTMLElement>(ENTRY)].toSorted((a, b) => getTop(a) - getTop(b));
    const neighbour = entries[entries.indexOf(entry) + step];
    neighbour?.focus();
    neighbour?.scrollIntoView({block: 'nearest'});
}
