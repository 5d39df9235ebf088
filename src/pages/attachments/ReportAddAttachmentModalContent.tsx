import {useState} from 'react';
import {AttachmentCarousel, useAttachmentErrors, useCarouselArrows} from '@src/components/AttachmentCarousel';
import {AttachmentModalContainer} from '@src/components/AttachmentModal';
import {useAttachmentModalContext} from '@src/components/AttachmentModalContext';
import {Button} from '@src/components/Button';
import {View} from '@src/components/View';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import type {Attachment} from '@src/libs/extractAttachments';
import {withObjectURL} from '@src/libs/FileUtils';
import type {FileObject} from '@src/libs/FileUtils';

function convertFileToAttachment(file: FileObject): Attachment {
    const {name, type, width, height} = file;
    return {source: withObjectURL(file).uri, file: {name, type, width, height}};
}

/** Files that are about to be sent, for a last look. */
export function ReportAddAttachmentModalContent() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const arrows = useCarouselArrows();
    const {setAttachmentError} = useAttachmentErrors();
    const {getCurrentAttachment} = useAttachmentModalContext();
    // They don't outlive the page: whoever loads its address anew has to pick them again
    const [{files = [], onConfirm, onClose}] = useState(() => getCurrentAttachment() ?? {});
    const [attachments] = useState(() => files.map(convertFileToAttachment));
    const [page, setPage] = useState(0);
    const [isSent, setIsSent] = useState(false);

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
                        <Button
                            success
                            large
                            pressOnEnter
                            text={translate('common.send')}
                            isDisabled={isSent}
                            onPress={() => {
                                setIsSent(true);
                                onConfirm?.(files);
                                close();
                            }}
                        />
                    </View>
                </>
            )}
        </AttachmentModalContainer>
    );
}
