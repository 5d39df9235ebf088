/*
 * Draws an attached file as a pressable box and downloads it on a press. The file id read from the
 * source decides what is possible: it selects the download entry to watch, and without it nothing
 * can be downloaded. The press writes a flag to the store around the download, and the same flag
 * comes back through useLodex to show the spinner and turn away further presses.
 */
import {useContext} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {DefaultAttachmentView} from '@src/components/media/AttachmentView/DefaultAttachmentView';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {ShowContextMenuContext} from '@src/components/reports/chatContexts';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalFileRelease} from '@src/hooks/files/useLocalFileRelease';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {setDownload} from '@src/libs/actions/interface/Download';
import {fileDownload} from '@src/libs/files/fileDownload';
import {getAttachmentAddress, getStoredFileID} from '@src/libs/files/FileUtils';
import {variables} from '@src/styles';

interface BaseAnchorForAttachmentsOnlyProps {
    source?: string;
    displayName?: string;
    isDeleted?: boolean;
}

/** A file in a message that is neither picture nor video. A press saves it on this computer. */
export function BaseAnchorForAttachmentsOnly({source = '', displayName = '', isDeleted = false}: BaseAnchorForAttachmentsOnlyProps) {
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    useLocalFileRelease(source);
    const fileID = getStoredFileID(source);
    // The default stands in while the store has no entry for this file, so a file never downloaded
    // counts as idle.
    const [isDownloading = false] = useLodex(`${LODEXKEYS.DARUZUZION.DOWNLOAD}${fileID ?? ''}`, {
        selector: (download) => download?.isDownloading,
    });
    const {action} = useContext(ShowContextMenuContext);
    // A file without an id counts as uploading as long as its message carries no errors. One entry
    // in errors makes the length 1, so a failed upload is no longer shown as running; no action at
    // all gives length 0.
    const isUploading = !fileID && Object.keys(action?.errors ?? {}).length === 0;
    const canDownload = !!fileID && !isOffline;
    const download = async () => {
        // The conditions are tested again here because aria-disabled only announces a state and
        // does not make the browser hold back a click.
        if (!fileID || !canDownload || isDownloading) {
            return;
        }
        // The flag goes up before the transfer and comes down once it has been awaited, so the
        // spinner covers the time between.
        await setDownload(fileID, true);
        await fileDownload(getAttachmentAddress(source, true), displayName);
        await setDownload(fileID, false);
    };
    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={displayName}
            aria-disabled={!canDownload}
            onPress={(event) => {
                // Keeps the press within the box, so that elements around it do not act on it as
                // well.
                event.preventDefault();
                event.stopPropagation();
                void download();
            }}
            style={[
                styles.mv1,
                styles.alignSelfStart,
                styles.mw100,
                {borderRadius: variables.componentBorderRadius, cursor: canDownload ? 'pointer' : 'default'},
            ]}
        >
            {({hovered}) => (
                <DefaultAttachmentView
                    fileName={displayName}
                    shouldShowDownloadIcon={canDownload}
                    shouldShowLoadingSpinnerIcon={isDownloading || (isUploading && !isOffline)}
                    isUploading={isUploading}
                    isDeleted={isDeleted}
                    containerStyles={hovered && canDownload && styles.hoveredComponentBG}
                />
            )}
        </PressableWithoutFeedback>
    );
}
