/*
 * Shows a video from a message as a thumbnail and swaps it for a player that starts at once when
 * the thumbnail is pressed. The element's attributes supply the address, name, size and duration,
 * and a source that yields no address falls back to the plain file name. Expanding the player
 * leads to the attachment route, provided the surrounding attachment context has a type.
 */
import {use, useState} from 'react';
import {getFileNameFromURL} from '@commonkit/fileNames';
import {AttachmentContext} from '@src/components/media/AttachmentContext';
import {ShowContextMenuContext} from '@src/components/reports/chatContexts';
import {VideoPlayerThumbnail} from '@src/components/media/VideoPlayerThumbnail';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalFileRelease} from '@src/hooks/files/useLocalFileRelease';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {getAttachmentAddress} from '@src/libs/files/FileUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {rewriteUrlOntoApiRoot} from '@src/libs/server/Network/apiRoot';
import {VideoPlayer} from '@src/components/media/VideoPlayer';
import {useThumbnailDimensions} from '@src/hooks/layout/useThumbnailDimensions';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {isChildOfNode} from '../parse';
import type {TagProps} from '../types';

/** A video in a message. A press plays it in its place. */
export function VideoRenderer({node}: TagProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    const place = use(AttachmentContext);
    const {report} = use(ShowContextMenuContext);
    const {attribs} = node;
    const stored = attribs[CONST.ATTACHMENT_SOURCE_ATTRIBUTE];
    // The stored attribute goes before src, and src before href. `||` also passes over empty
    // strings, so an empty attribute doesn't block the next one.
    const source = String(rewriteUrlOntoApiRoot(stored || attribs.src || attribs.href || ''));
    useLocalFileRelease(source);
    const name = attribs[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE] || getFileNameFromURL(source);
    const isAuthTokenRequired = stored !== undefined;
    // Number gives NaN for a missing attribute and 0 for an empty one. `||` turns both into
    // undefined, so the size and the duration are either a nonzero number or absent.
    const width = Number(attribs[CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE]) || undefined;
    const height = Number(attribs[CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE]) || undefined;
    const duration = Number(attribs[CONST.ATTACHMENT_DURATION_ATTRIBUTE]) || undefined;
    const isDeleted = isChildOfNode(node, 'del');
    const styles = useThemeStyles();
    const {thumbnailDimensionsStyles} = useThumbnailDimensions(width, height);
    const [isStarted, setIsStarted] = useState(false);
    // Stands below the hooks, so that leaving early doesn't change their order between renders.
    if (!consult(() => getAttachmentAddress(source))) {
        return name;
    }
    const open = () => {
        // Without a type there is no attachment route to build, so nothing happens. The report ID
        // of the context goes before that of the report around the message.
        if (place.type) {
            Navigation.navigate(
                ROUTES.REPORT_ATTACHMENTS.getRoute({
                    attachmentID: attribs[CONST.ATTACHMENT_ID_ATTRIBUTE],
                    reportID: place.reportID ?? report?.reportID,
                    type: place.type,
                    accountID: place.accountID,
                    hashKey: place.hashKey,
                    source,
                    isAuthTokenRequired,
                    originalFileName: name,
                }),
            );
        }
    };
    // A deleted video goes back to its thumbnail even if it had been started, since isStarted is
    // never set back.
    if (isStarted && !isDeleted) {
        return (
            <VideoPlayer
                url={consult(() => getAttachmentAddress(source, isAuthTokenRequired))}
                videoDuration={duration}
                shouldPlayAtOnce
                onExpand={place.type && open}
                style={[thumbnailDimensionsStyles, styles.borderRadiusNormal, styles.mv1, styles.mw100, styles.alignSelfStart]}
            />
        );
    }
    return (
        <VideoPlayerThumbnail
            videoUrl={source}
            isAuthTokenRequired={isAuthTokenRequired}
            thumbnailUrl={attribs[CONST.ATTACHMENT_THUMBNAIL_URL_ATTRIBUTE]}
            videoWidth={width}
            videoHeight={height}
            videoDuration={duration}
            accessibilityLabel={[translate('videoPlayer.play'), name].join(': ')}
            isDeleted={isDeleted}
            onPress={() => setIsStarted(true)}
        />
    );
}
