import {useEffect, useEffectEvent, useId, useLayoutEffect, useRef, useState} from 'react';
import type {ReactNode, SyntheticEvent} from 'react';
import {createPortal} from 'react-dom';
import CONST from '@src/constants/CONST';
import {PlaceContext} from '@src/hooks/focus/PlaceContext';
import {LeavingContext} from '@src/hooks/layout/LeavingContext';
import {LayerContext, useModalLayer} from '@src/hooks/layout/topLayer';
import {ScreenTitleContext} from '@src/hooks/navigation/ScreenTitleContext';
import {useTheme} from '@src/hooks/theme/useTheme';
import type {RestoreFocusType} from '@src/libs/focus/ModalFocusManager';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {getThemeVariables} from '@src/styles/themes';
import {FocusTrapForModal} from '../FocusTrap';
import type {FocusTrapForModalProps} from '../FocusTrap';
import {View} from '@src/components/controls/View';
import type {ModalAnimationIn, ModalAnimationOut} from './animations';
import {Backdrop} from './Backdrop';
import {ModalContainer} from './ModalContainer';
import {FocusKeeper} from './FocusKeeper';
import type {ModalType} from './types';

export interface AnimatedModalProps {
    isVisible: boolean;
    type: ModalType;
    animationIn: ModalAnimationIn;
    animationOut: ModalAnimationOut;
    animationInTiming: number;
    animationOutTiming: number;
    hasBackdrop?: boolean;
    backdropOpacity?: number;
    customBackdrop?: ReactNode;
    onBackdropPress?: () => void;
    /** Before the modal is drawn. */
    onModalWillShow?: () => void;
    /** Once it has come in. */
    onModalShow?: () => void;
    /** Before it starts to leave. */
    onModalWillHide?: () => void;
    /** Once it is gone from the page. */
    onModalHide?: () => void;
    initialFocus?: FocusTrapForModalProps['initialFocus'];
    shouldPreventScrollOnFocus?: boolean;
    /** Where the focus goes after closing: back to where it was, or nowhere. */
    restoreFocusType?: RestoreFocusType;
    /** Style of the layer over the window. */
    style?: StyleProp;
    /** Style of the box that moves. */
    containerStyle?: StyleProp;
    accessibilityLabel?: string;
    'aria-describedby'?: string;
    testID?: string;
    children?: ReactNode;
}

const keepInside = (event: SyntheticEvent) => event.stopPropagation();

function swallow(event: SyntheticEvent) {
    event.preventDefault();
    event.stopPropagation();
}

/** Events follow the tree of components, not that of the page: a row that draws a dialog must not be pressed through it. */
const CONTAINED = {
    onClick: keepInside,
    onDoubleClick: keepInside,
    onContextMenu: keepInside,
    onPointerDown: keepInside,
    onMouseDown: keepInside,
};

/** What was chosen in a leaving modal must not be chosen again. */
const DEAF = {onClickCapture: swallow, onPointerDownCapture: swallow, onKeyDownCapture: swallow};

/** Takes the keys from what lies below it. */
function KeyLayer({isVisible, children}: {isVisible: boolean; children: ReactNode}) {
    const layer = useModalLayer(isVisible);
    return <LayerContext value={isVisible ? layer : undefined}>{children}</LayerContext>;
}

/**
 * A layer over the whole window, with its backdrop and its box. Layers lie at the end of the page in the order in which
 * they were opened, so the newest is always on top.
 */
export function AnimatedModal({
    isVisible,
    type,
    animationIn,
    animationOut,
    animationInTiming,
    animationOutTiming,
    hasBackdrop = true,
    backdropOpacity,
    customBackdrop,
    onBackdropPress,
    onModalWillShow,
    onModalShow,
    onModalWillHide,
    onModalHide,
    initialFocus,
    shouldPreventScrollOnFocus,
    restoreFocusType = CONST.MODAL.RESTORE_FOCUS_TYPE.DEFAULT,
    style,
    containerStyle,
    accessibilityLabel,
    'aria-describedby': describedBy,
    testID,
    children,
}: AnimatedModalProps) {
    const theme = useTheme();
    const boxID = useId();
    const [isDrawn, setIsDrawn] = useState(isVisible);
    if (isVisible && !isDrawn) {
        setIsDrawn(true);
    }

    const wasVisible = useRef(false);
    const wasDrawn = useRef(false);
    const changeVisibility = useEffectEvent(() => (isVisible ? onModalWillShow?.() : onModalWillHide?.()));
    const hide = useEffectEvent(() => onModalHide?.());

    useLayoutEffect(() => {
        if (isVisible !== wasVisible.current) {
            wasVisible.current = isVisible;
            changeVisibility();
        }
    }, [isVisible]);

    useEffect(() => {
        if (wasDrawn.current && !isDrawn) {
            hide();
        }
        wasDrawn.current = isDrawn;
    }, [isDrawn]);

    if (!isDrawn) {
        return null;
    }
    // A field of the content that has taken the focus keeps it
    const findFocus = () => {
        const box = document.getElementById(boxID) ?? document.body;
        return document.activeElement instanceof HTMLElement && box.contains(document.activeElement) ? document.activeElement : box;
    };
    return createPortal(
        <div
            data-layer
            data-theme={theme.colorScheme}
            style={{display: 'contents', colorScheme: theme.colorScheme, ...getThemeVariables(theme)}}
        >
            <View
                {...CONTAINED}
                {...(!isVisible && DEAF)}
                testID={testID}
                pointerEvents={hasBackdrop ? undefined : 'box-none'}
                style={[{position: 'fixed', inset: 0, zIndex: variables.zIndexModal}, style]}
            >
                {hasBackdrop && (
                    <Backdrop
                        isBackdropVisible={isVisible}
                        backdropOpacity={backdropOpacity}
                        customBackdrop={customBackdrop}
                        onBackdropPress={onBackdropPress}
                        animationInTiming={animationInTiming}
                        animationOutTiming={animationOutTiming}
                    />
                )}
                <FocusKeeper restoreFocusType={restoreFocusType} />
                <FocusTrapForModal
                    active={isVisible}
                    initialFocus={initialFocus ?? findFocus}
                    shouldPreventScroll={shouldPreventScrollOnFocus}
                    shouldReturnFocus={restoreFocusType === CONST.MODAL.RESTORE_FOCUS_TYPE.DEFAULT}
                >
                    <ModalContainer
                        isShown={isVisible}
                        type={type}
                        animationIn={animationIn}
                        animationOut={animationOut}
                        animationInTiming={animationInTiming}
                        animationOutTiming={animationOutTiming}
                        onOpenCallBack={onModalShow}
                        onCloseCallBack={() => setIsDrawn(false)}
                        // The box of a centred sheet spans the window: presses beside the sheet are meant for the backdrop
                        pointerEvents="box-none"
                        style={containerStyle}
                        nativeID={boxID}
                        role="dialog"
                        aria-modal={hasBackdrop}
                        accessibilityLabel={accessibilityLabel}
                        aria-describedby={describedBy}
                        tabIndex={-1}
                        dataSet={{focusStart: true}}
                    >
                        <LeavingContext value={!isVisible}>
                            <ScreenTitleContext value={undefined}>
                                {/* It doesn't move along with a row that has opened it */}
                                <PlaceContext value="">
                                    <KeyLayer isVisible={isVisible}>{children}</KeyLayer>
                                </PlaceContext>
                            </ScreenTitleContext>
                        </LeavingContext>
                    </ModalContainer>
                </FocusTrapForModal>
            </View>
        </div>,
        document.body,
    );
}
