/*
 * Draws an img element as a thumbnail and, on a press, opens the attachment view in the place that
 * AttachmentContext describes. The element's attributes settle the source, the name, the size and
 * whether a token is needed. The thumbnail is loaded from src, while the view gets the attachment
 * source, which may be another address. Text replaces a picture whose address is refused, and one
 * attribute leaves the thumbnail without a press.
 */
import {isTag} from 'domhandler';
import {use} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {getFileNameFromURL} from '@commonkit/fileNames';
import {icons} from '@src/assets/icons';
import {AttachmentContext} from '@src/components/media/AttachmentContext';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {ThumbnailImage} from '@src/components/media/ThumbnailImage';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalFileRelease} from '@src/hooks/files/useLocalFileRelease';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getAttachmentAddress, getFileTypeFromSource, getImageFileName} from '@src/libs/files/FileUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {rewriteUrlOntoApiRoot} from '@src/libs/server/Network/apiRoot';
import {isChildOfNode} from '../parse';
import type {TagProps} from '../types';

/**
 * Reads leading digits, so "320px" gives 320. A missing value, "0" and text without a leading
 * number all give undefined, because 0 and NaN are falsy, and the thumbnail is then told no size.
 */
const readSize = (value = '') => Number.parseInt(value, 10) || undefined;

/** A resized PNG has lost what was see-through. */
const RESIZED_PNG = /\.png\.(?:1024|320)\.jpg$/;

/** A search result shows no more of a message than this. */
const MAX_HEIGHT_IN_SEARCH = 192;

/** A picture in a message. A press shows it in full. */
export function ImageRenderer({node}: TagProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const place = use(AttachmentContext);
    // Pictures come from the server in use
    useLodex(LODEXKEYS.SHOULD_USE_STAGING_SERVER);
    const {src = '', alt = '', ...attributes} = node.attribs;
    const isOwn = CONST.ATTACHMENT_OR_RECEIPT_LOCAL_URL.test(src);
    // The attribute goes before src. A src that matches the local pattern is its own source, and
    // any other picture has none, so it is requested without a token.
    const attachmentSource = attributes[CONST.ATTACHMENT_SOURCE_ATTRIBUTE] ?? (isOwn ? src : undefined);
    const isAuthTokenRequired = attachmentSource !== undefined;
    const source = String(rewriteUrlOntoApiRoot(attachmentSource || src));
    useLocalFileRelease(source);
    // The name the file was sent under is preferred to one read from the address; it labels the
    // button and goes along to the view.
    const name = getImageFileName(attributes[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE] || getFileNameFromURL(source));
    const isFile = getFileTypeFromSource(source) === CONST.ATTACHMENT_FILE_TYPE.FILE;
    // Stands below the hooks, so that leaving here does not change their order between renders.
    // The picture gives way to its alt text or else to its original file name.
    if (!consult(() => getAttachmentAddress(src))) {
        return alt || attributes[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE];
    }
    // For a PNG the full file is loaded: photo.png.1024.jpg becomes photo.png, while
    // photo.jpg.1024.jpg stays as it is. The fallback icon is a document if the source is of the
    // plain file type, and a crossed-out picture otherwise.
    const thumbnail = (
        <ThumbnailImage
            previewSourceURL={src.replace(RESIZED_PNG, '.png')}
            isAuthTokenRequired={isAuthTokenRequired}
            altText={alt}
            fallbackIcon={isFile ? icons.document : icons['image-crossed-out']}
            imageWidth={readSize(attributes[CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE])}
            imageHeight={readSize(attributes[CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE])}
            maxHeight={place.type === CONST.ATTACHMENT_TYPE.SEARCH ? MAX_HEIGHT_IN_SEARCH : undefined}
            isDeleted={isChildOfNode(node, 'del')}
        />
    );
    if (attributes['data-tallivo-preview-modal-disabled'] === 'true') {
        return thumbnail;
    }
    const {parent} = node;
    // Without a type in the context there is no view to lead to, so the press does nothing. The
    // link is passed on only if the a element is the direct parent; with another element in
    // between, attachmentLink is undefined.
    const open = () => {
        if (source && place.type) {
            Navigation.navigate(
                ROUTES.REPORT_ATTACHMENTS.getRoute({
                    attachmentID: attributes[CONST.ATTACHMENT_ID_ATTRIBUTE],
                    reportID: place.reportID,
                    type: place.type,
                    accountID: place.accountID,
                    hashKey: place.hashKey,
                    source,
                    isAuthTokenRequired,
                    originalFileName: name,
                    attachmentLink: parent && isTag(parent) && parent.name === 'a' ? parent.attribs.href : undefined,
                }),
            );
        }
    };
    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={[translate('accessibilityHints.viewAttachment'), name].join(': ')}
            onPress={(event) => {
                // A link around the picture shows in the view of it
                event.preventDefault();
                // BaseAnchorForCommentsOnly listens for clicks on the a element around the
                // picture, so a press that bubbled up would open the link too.
                event.stopPropagation();
                open();
            }}
            style={[styles.alignSelfStart, styles.mv1, styles.mw100, styles.borderRadiusNormal, {width: 'fit-content'}]}
        >
            {thumbnail}
        </PressableWithoutFeedback>
    );
}
