/*
 * Picks the way to show a file by a fixed order of tests: document, video, picture, and at last
 * just the name. The first match wins. For pictures the size and the upload state count as well: a
 * very large one is replaced by its preview if the service has it, and only named if not.
 */
import {Str} from '@commonkit/str';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {Attachment} from '@src/libs/files/extractAttachments';
import {getAttachmentAddress, hasHeicOrHeifExtension, isUndrawableImage} from '@src/libs/files/FileUtils';
import {useRule} from '@src/hooks/useRule';
import {ImageView} from '../ImageView';
import {PDFView} from '../PDFView';
import {VideoPlayer} from '../VideoPlayer';
import {checkIsFileImage, isPdfFile} from './checkIsFileImage';
import {DefaultAttachmentView} from './DefaultAttachmentView';
import {HighResolutionInfo} from './HighResolutionInfo';

interface AttachmentViewProps extends Pick<Attachment, 'source' | 'previewSource' | 'file' | 'isAuthTokenRequired' | 'duration'> {
    /** The service has the file: what it keeps besides, such as smaller pictures, can be shown. */
    isUploaded?: boolean;
    onError?: () => void;
    /** Makes a swipe down close the view. */
    onSwipeDown?: () => void;
}

/** Drawing a picture with more pixels a side than this takes hundreds of megabytes. */
const {IMAGE_HIGH_RESOLUTION_THRESHOLD} = CONST;

function isImageFile({source, file}: AttachmentViewProps): boolean {
    // Either the checked source and name or the media type is enough to make it a picture, but
    // both exclusions must pass too. The last one looks at the source only when the file has no
    // name.
    return (
        (checkIsFileImage(source, file?.name) || !!file?.type?.startsWith('image/')) &&
        !hasHeicOrHeifExtension(file ?? {}) &&
        !isUndrawableImage(file?.name || source)
    );
}

/** One file in full: a picture, the pages of a document, a video, or the name of anything else. */
export function AttachmentView(props: AttachmentViewProps) {
    const {source, previewSource = '', file, isAuthTokenRequired = false, duration, isUploaded = true, onError, onSwipeDown} = props;
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const fileName = file?.name ?? '';

    // Called before the first return, so that the hook runs on each draw whatever kind of file it
    // is.
    const consult = useRule();
    if (isPdfFile(source, file)) {
        return (
            <PDFView
                sourceURL={consult(() => getAttachmentAddress(source, isAuthTokenRequired))}
                fileName={fileName}
                onLoadError={onError}
            />
        );
    }
    // One hint is enough. A picked file may have an address that tells nothing of its kind, and is
    // then recognised by its name or media type.
    if (Str.isVideo(source) || Str.isVideo(fileName) || file?.type?.startsWith('video/')) {
        return (
            <VideoPlayer
                url={consult(() => getAttachmentAddress(source, isAuthTokenRequired))}
                videoDuration={duration}
                shouldUseSharedVideoElement={!isSmallScreenWidth}
                onError={onError}
                style={[styles.flex1, {minHeight: 0}]}
            />
        );
    }
    // The longer side decides, and a side exactly at the threshold still passes. Missing sizes
    // count as 0, so a picture of unknown size is never held to be too large.
    const isTooLarge = Math.max(file?.width ?? 0, file?.height ?? 0) > IMAGE_HIGH_RESOLUTION_THRESHOLD;
    // Without a preview the full source is used even for a large picture. It then equals the
    // source, so the notice about a resized picture below stays away.
    const shownSource = isTooLarge && isUploaded ? previewSource || source : source;
    // A large picture that is not uploaded yet is turned away here and ends below, as a name with
    // the notice that it is too large.
    if (isImageFile(props) && (!isTooLarge || isUploaded)) {
        return (
            <>
                <ImageView
                    url={shownSource}
                    fileName={fileName}
                    isAuthTokenRequired={isAuthTokenRequired}
                    onError={onError}
                    onSwipeDown={onSwipeDown}
                />
                {shownSource !== source && <HighResolutionInfo isUploaded />}
            </>
        );
    }
    return (
        <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.p5]}>
            <DefaultAttachmentView fileName={fileName} />
            {isTooLarge && <HighResolutionInfo isUploaded={false} />}
        </View>
    );
}
