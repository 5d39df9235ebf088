import {cleanFileNameCharacters, getFileNameFromURL} from '@commonkit/fileNames';
import CONST from '@src/constants/CONST';
import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import {getDesktopBridge, listenToDesktop} from '@src/libs/platform/desktop/desktopBridge';
import {getApiRoot, rewriteUrlOntoApiRoot} from '@src/libs/server/Network/apiRoot';
import {openExternalLink} from '@src/libs/platform/openExternalLink';

const {DOWNLOAD, DOWNLOAD_CANCELED, DOWNLOAD_COMPLETED, DOWNLOAD_FAILED} = DESKTOP_EVENTS;

/** Lets the browser save an address under a name, as if somebody had clicked a link. */
function saveThroughLink(url: string, fileName: string) {
    const link = document.createElement('a');
    link.href = url;
    link.download = cleanFileNameCharacters(fileName) || 'download';
    // Browsers save files of other sites only when asked there: they must not open in place of the client
    if (new URL(link.href).origin !== window.location.origin) {
        link.target = '_blank';
        link.rel = 'noopener noreferrer';
    }
    link.style.display = 'none';
    document.body.append(link);
    link.click();
    link.remove();
}

/** Waits for the desktop's word on a download. Whoever asked learns that it is over, not how it ended. */
function waitForDesktop(url: string): Promise<void> {
    return new Promise((resolve) => {
        const finish = () => {
            clearTimeout(timer);
            removers.forEach((remove) => remove());
            resolve();
        };
        const removers = [DOWNLOAD_COMPLETED, DOWNLOAD_FAILED, DOWNLOAD_CANCELED].map((channel) =>
            listenToDesktop(channel, (notice) => {
                if (typeof notice === 'object' && notice && 'url' in notice && notice.url === url) {
                    finish();
                }
            }),
        );
        const timer = setTimeout(finish, CONST.DOWNLOADS_TIMEOUT);
    });
}

/** Only the service's files, those of this device and the accounting package are read by the page itself. */
function mayFetch(url: string): boolean {
    const rewritten = String(rewriteUrlOntoApiRoot(url));
    return (
        rewritten.startsWith(getApiRoot()) ||
        CONST.ATTACHMENT_LOCAL_URL_PREFIX.some((prefix) => url.startsWith(prefix)) ||
        url === CONST.TALLIVO_PACKAGE_FOR_SAGE_INTACCT
    );
}

/** Fetches what the service makes from a form, such as an export. */
async function fetchFile(url: string, fileName: string, formData?: FormData): Promise<void> {
    const response = await fetch(url, {method: CONST.NETWORK.METHOD.POST.toUpperCase(), body: formData, credentials: 'same-origin'});
    const [mediaType = ''] = (response.headers.get('content-type') ?? '').split(';');
    const isError = mediaType.trim().toLowerCase() === 'application/json' && fileName.includes('.csv');
    if (!response.ok || isError) {
        throw new Error('The service sent an error in place of the file');
    }
    const address = URL.createObjectURL(await response.blob());
    saveThroughLink(address, fileName || getFileNameFromURL(url));
    // The browser reads the address after the click.
    setTimeout(() => URL.revokeObjectURL(address), CONST.DOWNLOADS_TIMEOUT);
}

/**
 * Saves a file on this computer. The promise is fulfilled when the download is over, and never rejected.
 *
 * `fileDownload(source, 'receipt.pdf')` asks the desktop; with a form and the request type "post", the page fetches the file.
 */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export async function fileDownload(
    url: string,
    fileName = '',
    /** Shown by clients that save without a dialog. */
    _successMessage = '',
    shouldOpenExternalLink = false,
    formData?: FormData,
    requestType = '',
    onDownloadFailed?: () => void,
): Promise<void> {
    const bridge = getDesktopBridge();
    if (requestType !== CONST.NETWORK.METHOD.POST) {
        if (!bridge) {
            saveThroughLink(url, fileName || getFileNameFromURL(url));
            return;
        }
        // The desktop does not know from which page a path begins.
        const address = URL.canParse(url) ? url : new URL(url, window.location.href).href;
        const isOver = waitForDesktop(address);
        bridge.send(DOWNLOAD, {url: address, options: {filename: fileName, saveAs: true}});
        await isOver;
        return;
    }
    bridge?.send(DOWNLOAD);
    if (shouldOpenExternalLink || !mayFetch(url)) {
        openExternalLink(url);
        return;
    }
    try {
        await fetchFile(url, fileName, formData);
    } catch {
        if (onDownloadFailed) {
            onDownloadFailed();
        } else {
            openExternalLink(url);
        }
    }
}
