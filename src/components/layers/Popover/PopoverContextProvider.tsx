/*
 * Keeps the record of the one open popover and closes it on clicks, right clicks, wheel turns,
 * Escape or loss of the window's focus. A popover hands its record to `onOpen` and calls the
 * returned function when it goes. Closing clears the record first and then asks the owner to hide,
 * so the owner's state decides what is drawn. Listeners on the document read the record from a
 * ref, and the same record is kept in state for those who use the context.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {isSecondClick} from '@src/libs/focus/keepDoubleClicks';
import {PopoverContext} from './PopoverContext';
import type {ElementRef, PopoverContextValue, PopoverRecord} from './PopoverContext';

function contains(ref: ElementRef | undefined, {target}: Event) {
    return target instanceof Node && !!ref?.current?.contains(target);
}

const LAYER = '[data-layer]';

/** Whether an event belongs to a dialog over the popover, such as one that its content has opened. */
function isInLayerAbove(ref: ElementRef | undefined, {target}: Event) {
    const own = ref?.current?.closest(LAYER);
    const other = target instanceof Element && target.closest(LAYER);
    // The same layer compares as 0 and an earlier one as 2, so neither counts; a later one gives
    // 4, and one nested inside gives 20, which also holds the bit 4.
    return !!own && !!other && (own.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING) !== 0;
}

/** Sees to it that one popover is open at a time, and closes it as soon as the user turns to something else. */
export function PopoverContextProvider({children}: {children: ReactNode}) {
    // Listeners and callers need the popover that is open now, before the next drawing
    const current = useRef<PopoverRecord>(null);
    const extraAnchors = useRef<ElementRef[]>([]);
    /** The Escape that ends the composing of an input method is released after it. */
    const wasComposing = useRef(false);
    const [popover, setPopover] = useState<PopoverRecord | null>(null);
    const [popoverAnchor, setPopoverAnchor] = useState<HTMLElement | null>(null);

    // The anchor's element is read once, at this call; it is null for a popover without an anchor.
    const change = (record: PopoverRecord | null) => {
        current.current = record;
        setPopover(record);
        setPopoverAnchor(record?.anchorRef?.current ?? null);
    };
    const close: PopoverContextValue['close'] = (anchorRef) => {
        const record = current.current;
        // Anchors are compared as ref objects, not by the elements they hold.
        if (!record || (anchorRef && anchorRef !== record.anchorRef)) {
            return false;
        }
        // Cleared before the owner is asked, so that a further call in the meantime finds nothing
        // and the owner is not asked twice.
        change(null);
        record.close();
        return true;
    };
    const onOpen: PopoverContextValue['onOpen'] = (record) => {
        // A popover that reports itself again with the same content ref only replaces its record.
        if (current.current && current.current.ref !== record.ref) {
            close();
        }
        change(record);
        return () => {
            // When b has already taken the place of a, the late farewell of a must not clear the
            // record of b.
            if (current.current === record) {
                change(null);
            }
        };
    };

    // Anchors are not spared here: a wheel turn or right click on the anchor closes the popover.
    const closeUnlessInside = useEffectEvent((event: Event) => {
        const content = current.current?.ref;
        if (!contains(content, event) && !isInLayerAbove(content, event)) {
            close();
        }
    });
    const closeByClick = useEffectEvent((event: MouseEvent) => {
        const content = current.current?.ref;
        // The popover's own anchor is left to its own click handler; closing here first could make
        // that handler open it again.
        const kept = [content, current.current?.anchorRef, ...extraAnchors.current];
        if (!isSecondClick(event) && !kept.some((ref) => contains(ref, event)) && !isInLayerAbove(content, event)) {
            close();
        }
    });
    const closeByKey = useEffectEvent((event: KeyboardEvent) => {
        // `close` comes last, so it runs only for a plain Escape; with nothing open it gives false
        // and the key goes on to others.
        if (event.key === CONST.KEYBOARD_SHORTCUTS.ESCAPE.shortcutKey && !wasComposing.current && close()) {
            event.stopImmediatePropagation();
        }
    });
    const closeWithoutFocus = useEffectEvent(() => {
        if (!document.hasFocus()) {
            close();
        }
    });

    useEffect(() => {
        // One signal removes all listeners at once. They are added a single time, and the effect
        // events let them run the latest code.
        const listening = new AbortController();
        const {signal} = listening;
        document.addEventListener('click', (event) => closeByClick(event), {capture: true, signal});
        // Before the menu that the same press opens
        document.addEventListener('contextmenu', (event) => closeUnlessInside(event), {capture: true, signal});
        document.addEventListener(
            'keydown',
            ({isComposing}) => {
                wasComposing.current = isComposing;
            },
            {capture: true, signal},
        );
        document.addEventListener('keyup', (event) => closeByKey(event), {capture: true, signal});
        document.addEventListener('visibilitychange', () => closeWithoutFocus(), {signal});
        document.addEventListener('wheel', (event) => closeUnlessInside(event), {capture: true, passive: true, signal});
        return () => listening.abort();
    }, []);

    const value: PopoverContextValue = {
        onOpen,
        close,
        popover,
        popoverAnchor,
        isOpen: !!popover,
        setActivePopoverExtraAnchorRef: (anchorRef) => {
            // A ref passed repeatedly is kept once.
            if (!extraAnchors.current.includes(anchorRef)) {
                extraAnchors.current.push(anchorRef);
            }
        },
    };
    return <PopoverContext value={value}>{children}</PopoverContext>;
}
