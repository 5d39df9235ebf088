import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {createPortal} from 'react-dom';
import CONST from '@src/constants/CONST';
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
    testID?: string;
    children?: ReactNode;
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
    testID,
    children,
}: AnimatedModalProps) {
    const theme = useTheme();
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
    return createPortal(
        <div data-theme={theme.colorScheme} style={{display: 'contents', colorScheme: theme.colorScheme, ...getThemeVariables(theme)}}>
            <View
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
                    initialFocus={initialFocus}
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
                        {...(accessibilityLabel && {role: 'dialog', 'aria-modal': true, accessibilityLabel})}
                    >
                        {children}
                    </ModalContainer>
                </FocusTrapForModal>
            </View>
        </div>,
        document.body,
    );
}
