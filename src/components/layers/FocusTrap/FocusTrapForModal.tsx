import {createFocusTrap} from 'focus-trap';
import type {FocusTrap, Options} from 'focus-trap';
import {useEffect, useEffectEvent, useInsertionEffect, useRef} from 'react';
import type {ReactNode} from 'react';
import {blurActiveElement, isField} from '@src/libs/focus/focusedElement';
import {FocusPlace} from '@src/libs/focus/FocusPlace';
import {isSecondClick} from '@src/libs/focus/keepDoubleClicks';
import {findReturnTarget, rememberOpener} from './returnTarget';
import {trapStack} from './trapStack';

export interface FocusTrapForModalProps {
    children?: ReactNode;
    /** Whether the trap holds the focus. */
    active: boolean;
    /** What takes the focus first; false focuses nothing until a key asks for it. */
    initialFocus?: Options['initialFocus'];
    /** Whether the page stays where it is when something in the trap takes the focus. */
    shouldPreventScroll?: boolean;
    /** Whether the focus goes back to where it was. */
    shouldReturnFocus?: boolean;
}

/** Keeps the keyboard focus inside its children. */
export function FocusTrapForModal({
    children,
    active,
    initialFocus = false,
    shouldPreventScroll = false,
    shouldReturnFocus = true,
}: FocusTrapForModalProps) {
    const container = useRef<HTMLDivElement>(null);
    const opener = useRef<FocusPlace>(null);
    const trapsBelow = useRef<FocusTrap[]>([]);

    // The earliest moment: a field among the children may take the focus as soon as it is drawn, and the traps below must let it. The
    // newest of them may end in the same moment, and hand over to the next.
    useInsertionEffect(() => {
        opener.current = active ? FocusPlace.read() : null;
        trapsBelow.current = active ? trapStack.map((trap) => trap.pause()) : [];
    }, [active]);

    // The composer, or another field outside, that has taken the focus by now keeps it
    const getReturnTarget = useEffectEvent((element: HTMLElement) => {
        const focused = document.activeElement;
        const hasMovedOn = isField(focused) && !element.contains(focused);
        return (shouldReturnFocus && !hasMovedOn && findReturnTarget(element)) || false;
    });
    const createTrap = useEffectEvent((element: HTMLElement) =>
        createFocusTrap(element, {
            trapStack,
            initialFocus,
            preventScroll: shouldPreventScroll,
            fallbackFocus: document.body,
            clickOutsideDeactivates: (event) => !isSecondClick(event),
            escapeDeactivates: false,
            onActivate: () => {
                if (!element.contains(document.activeElement)) {
                    blurActiveElement();
                }
            },
            setReturnFocus: () => getReturnTarget(element),
        }),
    );

    useEffect(() => {
        const element = container.current;
        if (!active || !element) {
            return undefined;
        }
        rememberOpener(element, opener.current);
        const trap = createTrap(element);
        trap.activate();
        // From here on they wait for this one to end
        trapsBelow.current.forEach((below) => below.unpause());
        return () => {
            trap.deactivate();
        };
    }, [active]);

    return (
        <div ref={container} data-focus-trap style={{display: 'contents'}}>
            {children}
        </div>
    );
}
