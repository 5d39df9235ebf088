const TRAP_ATTRIBUTE = 'data-focus-trap';

type Target = HTMLElement | SVGElement;

/** What had the focus before the trap around an element took it. */
const openers = new WeakMap<Element, Target>();

/** Remembers from where the focus came into a trap. */
export function rememberOpener(trap: Element, opener: Element | null) {
    if (opener instanceof HTMLElement || opener instanceof SVGElement) {
        openers.set(trap, opener);
    }
}

/**
 * Where the focus goes when a trap ends. A menu that opened a dialog is gone by then: the focus goes back to what had
 * opened the menu.
 */
export function findReturnTarget(trap: Element): Target | undefined {
    const opener = openers.get(trap);
    if (!opener || opener.isConnected) {
        return opener;
    }
    const outerTrap = opener.closest(`[${TRAP_ATTRIBUTE}]`);
    return outerTrap ? findReturnTarget(outerTrap) : undefined;
}
