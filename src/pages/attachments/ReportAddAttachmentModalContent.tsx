/*
 * Shows picked files for a last look and hands them over when the user confirms. The files and
 * their callbacks are taken from the modal's context on mount and kept in state, along with a
 * converted copy for the carousel. One page index drives the title, the counter and the carousel.
 * Sending passes on the files as they were picked, not the converted copy.
 */
import {useState} from 'react';
import {AttachmentCarousel, useAttachmentErrors, useCarouselArrows} from '@src/components/media/AttachmentCarousel';
import {AttachmentModalContainer} from '@src/components/media/AttachmentModal';
import {useAttachmentModalContext} from '@src/components/media/AttachmentModalContext';
import type {CurrentAttachment} from '@src/components/media/AttachmentModalContext';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useKeyboardShortcut} from '@src/hooks/focus/useKeyboardShortcut';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {Attachment} from '@src/libs/files/extractAttachments';
import {withObjectURL} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';

/**
 * Stands in when the context has nothing: no files means no attachments, and that brings up the
 * not-found page.
 */
const NOTHING: CurrentAttachment = {files: [], onConfirm: () => {}};

/**
 * The carousel needs an address to load, so one is asked for through withObjectURL. The component
 * calls this from a state initializer, which keeps it from running again on each render.
 */
function convertFileToAttachment(file: FileObject): Attachment {
    const {name, type, width, height} = file;
    return {source: withObjectURL(file).uri, file: {name, type, width, height}};
}

/** These answer the Enter key themselves, such as the field for the password of a document. */
const TAKES_ENTER = 'input, textarea, a, [role="button"], [role="link"], [role="menuitem"]';

/** Sends by button, or by the Enter key wherever nothing else waits for it. */
function SendButton({onPress}: {onPress: () => void}) {
    const {translate} = useLocalize();
    // Keeps the files from being sent twice: after the first send the button is disabled and a
    // later Enter does nothing. Nothing sets it back, since sending also closes the modal.
    const [isPressed, setIsPressed] = useState(false);
    const send = () => {
        if (!isPressed) {
            setIsPressed(true);
            onPress();
        }
    };
    useKeyboardShortcut(
        CONST.KEYBOARD_SHORTCUTS.ENTER,
        ({target}) => {
            // closest() looks at the target itself and then at its ancestors, so an icon inside a
            // link counts as the link. With the focus on the page's body nothing matches, and
            // Enter sends.
            if (!(target instanceof Element && target.closest(TAKES_ENTER))) {
                send();
            }
        },
        {captureOnInputs: false, shouldPreventDefault: false},
    );
    return <Button success large text={translate('common.send')} isDisabled={isPressed} onPress={send} />;
}

/** Files that are about to be sent, for a last look. */
export function ReportAddAttachmentModalContent() {
    const styles = useThemeStyles();
    const arrows = useCarouselArrows();
    const {setAttachmentError} = useAttachmentErrors();
    const {getCurrentAttachment} = useAttachmentModalContext();
    // They don't outlive the page: whoever loads its address anew has to pick them again
    const [{files, onConfirm, onClose}] = useState(() => getCurrentAttachment() ?? NOTHING);
    // The order is that of files, so a page number points to the same file in both lists.
    const [attachments] = useState(() => files.map(convertFileToAttachment));
    // Counts from zero: page 0 of three files reads "1 / 3". A single file gets no counter.
    const [page, setPage] = useState(0);

    return (
        <AttachmentModalContainer
            headerTitle={attachments[page]?.file?.name ?? ''}
            subtitle={attachments.length > 1 ? `${page + 1} / ${attachments.length}` : undefined}
            shouldShowNotFoundPage={attachments.length === 0}
            onClose={onClose}
        >
            {(close) => (
                <>
                    <AttachmentCarousel
                        attachments={attachments}
                        page={page}
                        setPage={setPage}
                        shouldShowArrows={arrows.shouldShowArrows}
                        setShouldShowArrows={arrows.setShouldShowArrows}
                        autoHideArrows={arrows.autoHideArrows}
                        cancelAutoHideArrow={arrows.cancelAutoHideArrows}
                        onAttachmentError={setAttachmentError}
                        isUploaded={false}
                    />
                    <View style={[styles.flexRow, styles.justifyContentEnd, styles.p5]}>
                        <SendButton
                            onPress={() => {
                                // The whole batch goes out, whichever page is open, and it does so
                                // before the modal is told to close.
                                onConfirm(files);
                                close();
                            }}
                        />
                    </View>
                </>
            )}
        </AttachmentModalContainer>
    );
}
