import type {FocusPlace} from '@src/libs/focus/FocusPlace';

const TRAP_ATTRIBUTE = 'data-focus-trap';

/** What had the focus before the trap around an element took it. */
const openers = new WeakMap<Element, FocusPlace>();

/** Remembers from where the focus came into a trap. */
export function rememberOpener(trap: Element, opener: FocusPlace | null) {
    if (opener) {
        openers.set(trap, opener);
    }
}

/**
 * Where the focus goes when a trap ends. A menu that opened a dialog is gone by then: the focus goes back to what had
 * opened the menu.
 */
export function findReturnTarget(trap: Element): HTMLElement | SVGElement | undefined {
    const opener = openers.get(trap);
    const outerTrap = opener?.isGone() && opener.control.closest(`[${TRAP_ATTRIBUTE}]`);
    return outerTrap ? findReturnTarget(outerTrap) : opener?.find();
}

/** The panes that are on their way out. Each gives the focus back once it has gone. */
const closingPanes = new Set<Element>();

export function announceReturn(pane: Element) {
    closingPanes.add(pane);
}

export function endReturn(pane: Element) {
    closingPanes.delete(pane);
}

/** Whether a closing pane is about to give the focus back. What lies beneath leaves it to that. */
export function isFocusReturning({isByKey = false} = {}) {
    return [...closingPanes].some((pane) => (!isByKey || openers.get(pane)?.isByKey) && !!findReturnTarget(pane));
}
