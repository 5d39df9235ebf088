import {endEarlyTyping} from '@src/libs/focus/earlyTyping';
import type {FocusPlace} from '@src/libs/focus/FocusPlace';
import {isFocusReturning} from './returnTarget';

/** The row that a page has in the menu beside it. */
export function findMenuRow(screen: HTMLElement) {
    const row = screen.closest('[role="main"]')?.querySelector<HTMLElement>('[aria-current="page"]');
    return screen.contains(row ?? null) ? undefined : row;
}

/** A press on plain content leads the keys there, to scroll it. */
function letGo({currentTarget}: Event) {
    if (currentTarget instanceof HTMLElement) {
        currentTarget.removeAttribute('tabindex');
    }
}

/**
 * Until the focus moves on, the screen itself has it. Tab leads to what had it when the screen was left, and Shift+Tab to the screen's row in the
 * menu beside it.
 */
function holdFocus(screen: HTMLElement, lastFocus: FocusPlace | null, titleID: string) {
    const leadOn = (event: KeyboardEvent) => {
        if (event.key !== 'Tab') {
            return;
        }
        (event.shiftKey ? findMenuRow(screen) : lastFocus?.find())?.focus();
        if (document.activeElement !== screen) {
            event.preventDefault();
        }
    };
    const leave = () => {
        screen.removeEventListener('keydown', leadOn);
        // The pane has the same name, which would be heard twice with each of its controls
        ['role', 'aria-labelledby', 'aria-description'].forEach((name) => screen.removeAttribute(name));
    };
    screen.tabIndex = -1;
    screen.dataset.focusStart = 'true';
    screen.role = 'group';
    screen.setAttribute('aria-labelledby', titleID);
    // A row may have got the value for which it was left
    const left = lastFocus?.find();
    screen.setAttribute('aria-description', left instanceof HTMLElement ? (left.ariaLabel ?? left.innerText.replaceAll('\n', ' ')) : '');
    screen.focus({preventScroll: true});
    screen.addEventListener('keydown', leadOn);
    screen.addEventListener('blur', leave, {once: true});
    screen.addEventListener('pointerdown', letGo, {once: true});
}

/** A screen takes the focus itself when none of its fields has, and says its title then. */
export function enterScreen(
    content: HTMLElement | null | undefined,
    lastFocus: FocusPlace | null,
    titleID: string | undefined,
    chosenRow?: Element | null,
) {
    const screen = content?.firstElementChild;
    const focused = document.activeElement;
    // A busy browser takes the focus from what has gone out of reach only when it draws
    const isLeft = focused === document.body || focused === chosenRow || !!focused?.closest('[inert]');
    if (!isLeft && screen?.contains(focused)) {
        // Somebody was quicker, and has gone on to one of its controls
        endEarlyTyping();
    }
    if (!titleID || !(screen instanceof HTMLElement) || !isLeft) {
        return;
    }
    // A window that has only just opened is read from its beginning
    if (!screen.closest('[role="dialog"]') && (!navigator.userActivation.hasBeenActive || isFocusReturning())) {
        return;
    }
    holdFocus(screen, lastFocus, titleID);
    endEarlyTyping();
}
