import {useIsFocused, useRoute} from '@react-navigation/core';
import {createFocusTrap} from 'focus-trap';
import type {FocusTrap, Options} from 'focus-trap';
import {use, useEffect, useEffectEvent, useInsertionEffect, useRef} from 'react';
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {LastFocusContext} from '@src/hooks/focus/LastFocusContext';
import {ScreenTitleContext} from '@src/hooks/navigation/ScreenTitleContext';
import {isSplitNavigatorName} from '@src/libs/Navigation/helpers/routeNames';
import {blurActiveElement, isField} from '@src/libs/focus/focusedElement';
import type {FocusPlace} from '@src/libs/focus/FocusPlace';
import {enterScreen} from './enterScreen';
import {isTrappedScreen} from './trappedScreens';
import {trapStack} from './trapStack';
import {useLastFocus} from './useLastFocus';
import {usePageArrival} from './usePageArrival';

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
        onPostActivate: () => enterScreen(elements[0], lastFocus, titleID),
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
    const trapsBelow = useRef<FocusTrap[]>([]);
    const lastFocus = useLastFocus(content, isFocused);
    const titleID = use(ScreenTitleContext);

    const isActive = isFocused && (active ?? isTrappedScreen(name, shouldUseNarrowLayout));
    const getElements = useEffectEvent(() => (containerElements?.length ? containerElements : content.current ? [content.current] : []));
    const createTrap = useEffectEvent(() => createScreenTrap(getElements(), lastFocus.current, titleID, focusTrapOptions));

    // A field may take the focus as soon as the screen is drawn. The trap of the screen before it would keep that from the field.
    useInsertionEffect(() => {
        trapsBelow.current = isActive ? trapStack.map((below) => below.pause()) : [];
    }, [isActive]);

    useEffect(() => {
        if (!isActive) {
            return undefined;
        }
        const ownTrap = createTrap();
        trap.current = ownTrap;
        ownTrap.activate();
        trapsBelow.current.forEach((below) => below.unpause());
        return () => {
            trap.current = null;
            ownTrap.deactivate();
        };
    }, [isActive]);

    usePageArrival(content, lastFocus, isFocused && !isActive && !isSplitNavigatorName(name));

    useEffect(() => {
        trap.current?.updateContainerElements(getElements());
    }, [containerElements]);

    return (
        <div ref={content} style={{display: 'contents'}}>
            <LastFocusContext value={lastFocus}>{children}</LastFocusContext>
        </div>
    );
}
