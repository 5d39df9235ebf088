import {useIsFocused, useRoute} from '@react-navigation/core';
import {createFocusTrap} from 'focus-trap';
import type {FocusTrap, Options} from 'focus-trap';
import {use, useEffect, useEffectEvent, useRef} from 'react';
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {LastFocusContext} from '@src/hooks/focus/LastFocusContext';
import {PaneTitleContext} from '@src/hooks/navigation/PaneTitleContext';
import {endEarlyTyping} from '@src/libs/focus/earlyTyping';
import {blurActiveElement, isField} from '@src/libs/focus/focusedElement';
import type {FocusPlace} from '@src/libs/focus/FocusPlace';
import {isTrappedScreen} from './trappedScreens';
import {trapStack} from './trapStack';
import {useLastFocus} from './useLastFocus';

export interface FocusTrapForScreenProps {
    children?: ReactNode;
    focusTrapSettings?: {
        /** Overrules whether the screen is trapped. */
        active?: boolean;
        /** Areas that hold the focus together, in place of the screen's own content. */
        containerElements?: HTMLElement[];
        focusTrapOptions?: Options;
    };
}

/** Until the focus moves on, Tab leads to what had it when the screen was left, in place of the screen's first control. */
function resumeWithTab(screen: HTMLElement, lastFocus: FocusPlace) {
    const resume = (event: KeyboardEvent) => {
        if (event.key !== 'Tab' || event.shiftKey) {
            return;
        }
        lastFocus.find()?.focus();
        if (document.activeElement !== screen) {
            event.preventDefault();
        }
    };
    screen.addEventListener('keydown', resume);
    screen.addEventListener('blur', () => screen.removeEventListener('keydown', resume), {once: true});
}

/** A screen of a pane takes the focus itself when none of its fields has, and says its title then. */
function enterPane(content: HTMLElement | undefined, lastFocus: FocusPlace | null, titleID = '') {
    const screen = content?.closest('[role="dialog"]') && content.firstElementChild;
    if (screen instanceof HTMLElement && document.activeElement === document.body) {
        screen.tabIndex = -1;
        screen.dataset.focusStart = 'true';
        screen.role = 'group';
        screen.setAttribute('aria-labelledby', titleID);
        screen.focus({preventScroll: true});
        // The pane has the same name, which would be heard twice with each of its controls
        screen.addEventListener('blur', () => ['role', 'aria-labelledby'].forEach((name) => screen.removeAttribute(name)), {once: true});
        endEarlyTyping();
        if (lastFocus) {
            resumeWithTab(screen, lastFocus);
        }
    }
}

function createScreenTrap(
    elements: HTMLElement[],
    lastFocus: FocusPlace | null,
    titleID: string | undefined,
    options: Options | undefined,
) {
    return createFocusTrap(elements, {
        onActivate: () => {
            const focused = document.activeElement;
            if (!isField(focused) && !elements.some((element) => element.contains(focused))) {
                blurActiveElement();
            }
        },
        onPostActivate: () => enterPane(elements[0], lastFocus, titleID),
        trapStack,
        allowOutsideClick: true,
        escapeDeactivates: false,
        fallbackFocus: document.body,
        // An element that takes the focus while the screen still comes in would scroll it
        checkCanFocusTrap: () => new Promise((resolve) => setTimeout(resolve, CONST.ANIMATED_TRANSITION)),
        initialFocus: false,
        setReturnFocus: false,
        ...options,
    });
}

/** Keeps the keyboard focus inside the screen in front, where its kind and the layout ask for that. */
export function FocusTrapForScreen({children, focusTrapSettings = {}}: FocusTrapForScreenProps) {
    const {active, containerElements, focusTrapOptions} = focusTrapSettings;
    const isFocused = useIsFocused();
    const {name} = useRoute();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const content = useRef<HTMLDivElement>(null);
    const trap = useRef<FocusTrap>(null);
    const lastFocus = useLastFocus(content, isFocused);
    const titleID = use(PaneTitleContext);

    const isActive = isFocused && (active ?? isTrappedScreen(name, shouldUseNarrowLayout));
    const getElements = useEffectEvent(() => (containerElements?.length ? containerElements : content.current ? [content.current] : []));
    const createTrap = useEffectEvent(() => createScreenTrap(getElements(), lastFocus.current, titleID, focusTrapOptions));

    useEffect(() => {
        if (!isActive) {
            return undefined;
        }
        const ownTrap = createTrap();
        trap.current = ownTrap;
        ownTrap.activate();
        return () => {
            trap.current = null;
            ownTrap.deactivate();
        };
    }, [isActive]);

    useEffect(() => {
        trap.current?.updateContainerElements(getElements());
    }, [containerElements]);

    return (
        <div ref={content} style={{display: 'contents'}}>
            <LastFocusContext value={lastFocus}>{children}</LastFocusContext>
        </div>
    );
}
