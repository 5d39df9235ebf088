/*
 * Shows a header and one of three bodies in a modal: a spinner, a not-found notice or the
 * children. Closing goes in steps: close only hides the modal, and once that is hidden, navigation
 * goes back and onLeft runs. Unmounting is handled apart from this, and there the shared current
 * attachment is cleared and onClose is called. What must happen on every way out therefore belongs
 * to the unmount step, not to close.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import {variables} from '@src/styles';
import {useAttachmentModalContext} from '../AttachmentModalContext';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {HeaderButton, HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {Icon} from '@src/components/controls/Icon';
import {Modal} from '@src/components/layers/Modal';
import type {ModalProps} from '@src/components/layers/Modal';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

interface AttachmentModalContainerProps {
    headerTitle: string;
    /** Which one of several it is. */
    subtitle?: string;
    /**
     * Wins over shouldShowNotFoundPage when both are set. Either one also takes the extra header
     * buttons and the download button away.
     */
    isLoading?: boolean;
    shouldShowNotFoundPage?: boolean;
    /**
     * Without it there is no download button.
     */
    onDownloadAttachment?: () => void;
    modalType?: ModalProps['type'];
    /** Stand before the download button. */
    renderHeaderButtons?: (close: () => void) => ReactNode;
    /** The page underneath is the active one again. */
    onLeft?: () => void;
    /**
     * Called from the mount effect, not by the modal when it has opened.
     */
    onShow?: () => void;
    /** Called once, whichever way the view goes away. */
    onClose?: () => void;
    /** What is shown. A function gets the way to close the view. */
    children: ReactNode | ((close: () => void) => ReactNode);
}

/** A window of files is larger than a dialog. */
const MAX_WIDTH = 1200;

function NotFound() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const size = variables.iconSizeSuperLarge;
    return (
        <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter]}>
            <Icon src={icons['image-crossed-out']} width={size} height={size} />
            <Text style={styles.notFoundTextHeader}>{translate('attachmentView.attachmentNotFound')}</Text>
        </View>
    );
}

/** The window over the page in which files are shown. It stands on a screen of its own, which leaves with it. */
export function AttachmentModalContainer({
    headerTitle,
    subtitle,
    isLoading = false,
    shouldShowNotFoundPage = false,
    onDownloadAttachment,
    modalType = CONST.MODAL.MODAL_TYPE.CENTERED_UNSWIPEABLE,
    renderHeaderButtons,
    onLeft,
    onShow,
    onClose,
    children,
}: AttachmentModalContainerProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {getCurrentAttachment, setCurrentAttachment} = useAttachmentModalContext();
    const [isVisible, setIsVisible] = useState(true);
    // Leaves the screen in place, so the modal is still mounted while it hides; onModalHide does
    // the navigation afterwards.
    const close = () => setIsVisible(false);

    // As effect events, this and handleGone see the props of the latest draw, although the effect
    // that calls them is set up just once.
    const handleShow = useEffectEvent(() => onShow?.());
    // The getter itself is passed as the initializer, so it is read on the first draw only. The
    // value stays the attachment this view was opened with, even when the context gets another.
    const [shownAttachment] = useState(getCurrentAttachment);
    const handleGone = useEffectEvent(() => {
        // The next files may have been picked while this view was leaving
        if (getCurrentAttachment() === shownAttachment) {
            // Reached only if the context still holds the very same object. A new one set in the
            // meantime stays for the next view, even if it lists the same files.
            setCurrentAttachment(undefined);
        }
        onClose?.();
    });
    // The cleanup also covers ways out that never call close, such as navigation removing the
    // screen while the modal is still visible.
    useEffect(() => {
        handleShow();
        return () => handleGone();
    }, []);

    const draw = () => {
        if (isLoading) {
            return (
                <View style={[styles.flex1, styles.pRelative]}>
                    <FullScreenLoadingIndicator style={{backgroundColor: 'transparent'}} />
                </View>
            );
        }
        // Children given as a function are called only when there is something to show, so they
        // need not handle the loading or not-found case.
        return shouldShowNotFoundPage ? <NotFound /> : typeof children === 'function' ? children(close) : children;
    };
    return (
        <Modal
            isVisible={isVisible}
            type={modalType}
            onClose={close}
            onModalHide={() => {
                // Must come before onLeft, which counts on the page underneath being active again.
                Navigation.goBack();
                onLeft?.();
            }}
            innerContainerStyle={!isSmallScreenWidth && {maxWidth: MAX_WIDTH}}
            accessibilityLabel={headerTitle}
            enableEdgeToEdgeBottomSafeAreaPadding
        >
            <HeaderWithBackButton
                title={headerTitle}
                subtitle={subtitle}
                shouldShowBorderBottom
                shouldShowBackButton={isSmallScreenWidth}
                onBackButtonPress={close}
                shouldShowCloseButton={!isSmallScreenWidth}
                onCloseButtonPress={close}
            >
                {!isLoading && !shouldShowNotFoundPage && renderHeaderButtons?.(close)}
                {onDownloadAttachment && !isLoading && !shouldShowNotFoundPage && (
                    <HeaderButton icon={icons.download} label={translate('common.download')} onPress={onDownloadAttachment} />
                )}
            </HeaderWithBackButton>
            {draw()}
        </Modal>
    );
}
