/*
 * Joins a modal's owner to AnimatedModal: the type gives the layout, the owner's overrides replace
 * parts of it, and the callbacks of the animation are passed on with calls to ModalActions added.
 * A modal runs through will show, show, will hide and hide, and the ref isOpen is true from the
 * first of these to the last. If the component unmounts in between, a cleanup makes the closing
 * calls that hide would have made.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {ModalContext} from '@src/hooks/layout/ModalContext';
import {SafeAreaPaddingContext} from '@src/hooks/layout/SafeAreaPaddingContext';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useSidePanelOffset} from '@src/hooks/layout/SidePanelOffsetContext';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {onModalDidClose, setCloseModal, willAlertModalBecomeVisible} from '@src/libs/actions/interface/ModalActions';
import {View} from '@src/components/controls/View';
import {AnimatedModal} from './AnimatedModal';
import {getModalLayout} from './getModalLayout';
import {reportShownModal} from './shownModals';
import type {BaseModalProps} from './types';
import {useEscapeKey} from './useEscapeKey';

/** Stands inside the modal: the key belongs to the layer in front. */
function EscapeKey({isActive, onPress}: {isActive: boolean; onPress: () => void}) {
    // A hook called in BaseModal itself would read the contexts around the modal; from here it
    // reads those that AnimatedModal sets for its children, such as LayerContext.
    useEscapeKey(isActive, onPress);
    return null;
}

/** Lays out a modal by its type, and tells the rest of the client that it is shown. */
export function BaseModal({
    isVisible,
    onClose,
    onBackdropPress,
    onModalWillShow,
    onModalShow,
    onModalWillHide,
    onModalHide,
    type = CONST.MODAL.MODAL_TYPE.CONFIRM,
    shouldSetModalVisibility = true,
    innerContainerStyle,
    outerStyle,
    popoverAnchorPosition,
    hasBackdrop,
    customBackdrop,
    restoreFocusType,
    initialFocus,
    shouldPreventScrollOnFocus,
    enableEdgeToEdgeBottomSafeAreaPadding = false,
    shouldApplySidePanelOffset = false,
    onLayout,
    accessibilityLabel,
    'aria-describedby': describedBy,
    testID,
    children,
    ...overrides
}: BaseModalProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const sidePanelOffset = useSidePanelOffset();
    // Until a value is stored, Escape closes the modal. The setting covers that key alone: a press
    // on the backdrop still closes.
    const [isEscapeDisabled = false] = useLodex(LODEXKEYS.MODAL, {selector: (modal) => modal?.disableDismissOnEscape});
    const layout = getModalLayout(type, {styles, theme, isSmallScreenWidth, popoverAnchorPosition});

    // Reads the newest onClose at the time of the call, so an owner that passes a new function on
    // each render doesn't cause a new registration.
    const close = useEffectEvent((isNavigating?: boolean) => onClose(isNavigating));
    // What setCloseModal returns serves as the cleanup, which React runs when the modal is hidden
    // or unmounted.
    useEffect(() => (isVisible ? setCloseModal((isNavigating) => close(isNavigating)) : undefined), [isVisible]);
    useEffect(
        () => (isVisible && shouldSetModalVisibility ? reportShownModal(type) : undefined),
        [isVisible, type, shouldSetModalVisibility],
    );

    // The second argument is true only for a popover that is coming: a popover sends (true, true)
    // and later (false, false), another type (true, false) and then (false, false).
    const announce = (isComing: boolean) => {
        if (shouldSetModalVisibility) {
            willAlertModalBecomeVisible(isComing, isComing && type === CONST.MODAL.MODAL_TYPE.POPOVER);
        }
    };

    // A modal can go with its owner at any moment: those who wait for it must not wait for ever
    const isOpen = useRef(false);
    // Still open here means that onModalHide has not run. The owner's own onModalHide is not
    // called on this path. After a normal close isOpen is false, so onModalDidClose isn't called a
    // second time.
    const abandon = useEffectEvent(() => {
        if (isOpen.current) {
            announce(false);
            onModalDidClose();
        }
    });
    useEffect(() => () => abandon(), []);

    // The operator ?? lets an override of 0 count: a backdropOpacity of 0 reaches Backdrop as 0
    // and turns its fade off, where || would fall back to the layout.
    return (
        <AnimatedModal
            isVisible={isVisible}
            type={type}
            animationIn={overrides.animationIn ?? layout.animationIn}
            animationOut={overrides.animationOut ?? layout.animationOut}
            animationInTiming={overrides.animationInTiming ?? layout.animationInTiming}
            animationOutTiming={overrides.animationOutTiming ?? layout.animationOutTiming}
            backdropOpacity={overrides.backdropOpacity ?? layout.backdropOpacity}
            hasBackdrop={hasBackdrop}
            customBackdrop={customBackdrop}
            onBackdropPress={() => {
                // A second press while the modal leaves must not cancel what the first one has confirmed
                if (isVisible) {
                    // A given onBackdropPress replaces onClose, so it has to close the modal
                    // itself if a press should do that.
                    (onBackdropPress ?? onClose)();
                }
            }}
            onModalWillShow={() => {
                isOpen.current = true;
                announce(true);
                onModalWillShow?.();
            }}
            onModalShow={() => {
                announce(false);
                onModalShow?.();
            }}
            onModalWillHide={() => {
                // Needed for a modal that is hidden before it has fully come in: onModalShow,
                // which otherwise takes the announcement back, may not have run.
                announce(false);
                onModalWillHide?.();
            }}
            onModalHide={() => {
                // Cleared before the owner's callback, so that an unmount which follows from it
                // finds nothing left to abandon.
                isOpen.current = false;
                onModalHide?.();
                // Comes after the owner's onModalHide, so whatever waits for the close goes on
                // only when the owner has finished its own part.
                onModalDidClose();
            }}
            initialFocus={initialFocus}
            shouldPreventScrollOnFocus={shouldPreventScrollOnFocus}
            restoreFocusType={restoreFocusType}
            style={outerStyle}
            containerStyle={[layout.container, shouldApplySidePanelOffset && {right: sidePanelOffset}]}
            accessibilityLabel={accessibilityLabel}
            aria-describedby={describedBy}
            testID={testID}
        >
            <ModalContext value={{activeModalType: type}}>
                <SafeAreaPaddingContext value={{addSafeAreaPadding: enableEdgeToEdgeBottomSafeAreaPadding}}>
                    <EscapeKey isActive={isVisible} onPress={() => !isEscapeDisabled && onClose()} />
                    <View pointerEvents="auto" onLayout={onLayout} style={[layout.sheet, innerContainerStyle]}>
                        {children}
                    </View>
                </SafeAreaPaddingContext>
            </ModalContext>
        </AnimatedModal>
    );
}
