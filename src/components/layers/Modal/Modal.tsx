import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils} from '@src/hooks/theme/useThemeStyles';
import {isHistoryMoving, stepThroughHistory} from '@src/libs/platform/historySteps';
import {StatusBar} from '@src/libs/platform/StatusBar';
import {BaseModal} from './BaseModal';
import type {BaseModalProps, ModalType} from './types';

export interface ModalProps extends BaseModalProps {
    /** Whether the modal dims the frame of the window too. */
    fullscreen?: boolean;
    /** Whether the browser's back action closes the modal in place of leaving the screen. */
    shouldHandleNavigationBack?: boolean;
}

interface ModalHistoryState {
    shouldGoBack: true;
    /** Tells the entries of stacked modals apart. */
    showing: number;
}

const {MODAL_TYPE} = CONST.MODAL;
const PAGE_COLORED = new Set<ModalType | undefined>([
    MODAL_TYPE.CENTERED,
    MODAL_TYPE.CENTERED_UNSWIPEABLE,
    MODAL_TYPE.RIGHT_DOCKED,
    MODAL_TYPE.CENTERED_SWIPEABLE_TO_RIGHT,
]);

let lastShowing = 0;

function isEntryOf(showing: number) {
    const state: unknown = window.history.state;
    return typeof state === 'object' && state !== null && 'shouldGoBack' in state && 'showing' in state && state.showing === showing;
}

/** An entry in the browser's history that stands for a shown modal: going back from it closes the modal. */
function useHistoryEntry(onBack: () => void) {
    const goBack = useRef(onBack);
    useLayoutEffect(() => {
        goBack.current = onBack;
    });
    const entry = useRef<{showing: number; stopListening: () => void}>(undefined);

    return {
        push: () => {
            entry.current?.stopListening();
            lastShowing += 1;
            const showing = lastShowing;
            const state: ModalHistoryState = {shouldGoBack: true, showing};
            window.history.pushState(state, '');
            const onPopState = () => {
                // Another modal over this one has taken its own entry away
                if (!isEntryOf(showing)) {
                    goBack.current();
                }
            };
            window.addEventListener('popstate', onPopState);
            entry.current = {showing, stopListening: () => window.removeEventListener('popstate', onPopState)};
        },
        /** Leaves the history as it was before the modal opened. */
        pop: () => {
            if (!entry.current) {
                return;
            }
            const {showing, stopListening} = entry.current;
            entry.current = undefined;
            // Stepping back must not ask the owner to close what it has just closed
            stopListening();
            if (isEntryOf(showing) && !isHistoryMoving()) {
                void stepThroughHistory(-1);
            }
        },
    };
}

function ShownModal({
    fullscreen = true,
    shouldHandleNavigationBack = false,
    type,
    onModalWillShow,
    onModalShow,
    onModalWillHide,
    ...props
}: ModalProps) {
    const theme = useTheme();
    const StyleUtils = useStyleUtils();
    const colorBefore = useRef<string>(undefined);
    const historyEntry = useHistoryEntry(() => props.onClose());

    const restoreWindow = () => {
        if (fullscreen && colorBefore.current) {
            StatusBar.setBackgroundColor(colorBefore.current);
        }
        colorBefore.current = undefined;
        historyEntry.pop();
    };
    const restoreOnUnmount = useEffectEvent(restoreWindow);
    useEffect(() => () => restoreOnUnmount(), []);

    return (
        <BaseModal
            {...props}
            type={type}
            onModalWillShow={() => {
                colorBefore.current = StatusBar.getBackgroundColor() ?? theme.appBG;
                if (fullscreen) {
                    StatusBar.setBackgroundColor(
                        PAGE_COLORED.has(type) ? theme.appBG : StyleUtils.getThemeBackgroundColor(colorBefore.current),
                    );
                }
                onModalWillShow?.();
            }}
            onModalShow={() => {
                if (shouldHandleNavigationBack) {
                    historyEntry.push();
                }
                onModalShow?.();
            }}
            onModalWillHide={() => {
                onModalWillHide?.();
                restoreWindow();
            }}
        />
    );
}

/** The one way to put something over the screen: dialogs, docked pickers, popovers and whole pages. */
export function Modal({onModalHide, ...props}: ModalProps) {
    // Screens hold many modals that are hidden: those cost nothing
    const [isNeeded, setIsNeeded] = useState(props.isVisible);
    if (props.isVisible && !isNeeded) {
        setIsNeeded(true);
    }
    if (!isNeeded) {
        return null;
    }
    return (
        <ShownModal
            {...props}
            onModalHide={() => {
                setIsNeeded(false);
                onModalHide?.();
            }}
        />
    );
}
