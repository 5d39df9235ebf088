import type {RouteValue} from './route';

export type AttachmentParams = {
    source?: RouteValue;
    attachmentID?: string;
    type?: string;
    reportID?: string;
    accountID?: number;
    isAuthTokenRequired?: boolean;
    originalFileName?: string;
    attachmentLink?: string;
    /** The search among whose results the file was pressed. */
    hashKey?: number;
};

/** Escapes only what would end or alter a query parameter, so that ordinary names stay readable. */
function escapeQueryText(text: RouteValue): string {
    return String(text).replace(/[%&#+]/g, encodeURIComponent);
}

/** The address of the attachment screen; without a source the address stays as it is. */
export function getAttachmentModalScreenRoute(url: string, params: AttachmentParams = {}): string {
    const {source, type, reportID, attachmentID, accountID, isAuthTokenRequired, originalFileName, attachmentLink, hashKey} = params;
    if (!source) {
        return url;
    }
    const rest = Object.entries({type, reportID, attachmentID, accountID, isAuthTokenRequired, originalFileName, attachmentLink, hashKey});
    return [
        `${url}?source=${encodeURIComponent(source)}`,
        ...rest.flatMap(([name, value]) => (value ? [`${name}=${escapeQueryText(String(value))}`] : [])),
    ].join('&');
}
