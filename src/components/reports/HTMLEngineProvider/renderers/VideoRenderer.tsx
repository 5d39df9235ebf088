import {use} from 'react';
import {getFileNameFromURL} from '@commonkit/fileNames';
import {AttachmentContext} from '@src/components/media/AttachmentContext';
import {ShowContextMenuContext} from '@src/components/reports/chatContexts';
import {VideoPlayerThumbnail} from '@src/components/media/VideoPlayerThumbnail';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalFileRelease} from '@src/hooks/files/useLocalFileRelease';
import {useLocalize} from '@src/hooks/useLocalize';
import {getAttachmentAddress} from '@src/libs/files/FileUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {rewriteUrlOntoApiRoot} from '@src/libs/server/Network/apiRoot';
import {isChildOfNode} from '../parse';
import type {TagProps} from '../types';

/** A video in a message. A press plays it in full. */
export function VideoRenderer({node}: TagProps) {
    const {translate} = useLocalize();
    const place = use(AttachmentContext);
    const {report} = use(ShowContextMenuContext);
    const {attribs} = node;
    const stored = attribs[CONST.ATTACHMENT_SOURCE_ATTRIBUTE];
    const source = String(rewriteUrlOntoApiRoot(stored || attribs.src || attribs.href || ''));
    useLocalFileRelease(source);
    const name = attribs[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE] || getFileNameFromURL(source);
    const isAuthTokenRequired = stored !== undefined;
    if (!getAttachmentAddress(source)) {
        return name;
    }
    const open = () => {
        if (place.type) {
            Navigation.navigate(
                ROUTES.REPORT_ATTACHMENTS.getRoute({
                    attachmentID: attribs[CONST.ATTACHMENT_ID_ATTRIBUTE],
                    reportID: place.reportID ?? report?.reportID,
                    type: place.type,
                    accountID: place.accountID,
                    source,
                    isAuthTokenRequired,
                    originalFileName: name,
                }),
            );
        }
    };
    return (
        <VideoPlayerThumbnail
            videoUrl={source}
            isAuthTokenRequired={isAuthTokenRequired}
            thumbnailUrl={attribs[CONST.ATTACHMENT_THUMBNAIL_URL_ATTRIBUTE]}
            videoWidth={Number(attribs[CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE]) || undefined}
            videoHeight={Number(attribs[CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE]) || undefined}
            videoDuration={Number(attribs[CONST.ATTACHMENT_DURATION_ATTRIBUTE]) || undefined}
            accessibilityLabel={[translate('videoPlayer.play'), name].join(': ')}
            isDeleted={isChildOfNode(node, 'del')}
            onPress={open}
        />
    );
}
