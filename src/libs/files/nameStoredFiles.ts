import {escapeText} from '@commonkit/escapeText';
import {getFileNameFromURL} from '@commonkit/fileNames';
import CONST from '@src/constants/CONST';
import {getApiRoot} from '@src/libs/server/Network/apiRoot';
import {getStoredFileID} from './FileUtils';

const TARGET = /<(img|video|a) (src|href)="([^"]+)"/g;

/**
 * A copied message names its files by the address under which this window reaches the service, which is another one elsewhere. Names them
 * as the service does, and says that it keeps them.
 */
export function nameStoredFiles(html: string): string {
    const root = getApiRoot();
    return html.replace(TARGET, (start, element: string, attribute: string, address: string) => {
        if (!address.startsWith(root) || !getStoredFileID(address)) {
            return start;
        }
        const path = address.slice(root.length - 1);
        const name = escapeText(getFileNameFromURL(path));
        return `<${element} ${attribute}="${path}" ${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="${path}" ${CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE}="${name}"`;
    });
}
