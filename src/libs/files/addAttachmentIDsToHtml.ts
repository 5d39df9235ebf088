import CONST from '@src/constants/CONST';

/** Numbers the files of a message, so that a chat and the view of all its files mean the same one. */
export function addAttachmentIDsToHtml(html: string, reportActionID: string | undefined): string {
    if (!reportActionID) {
        return html;
    }
    const attribute = `${CONST.ATTACHMENT_ID_ATTRIBUTE}="${reportActionID}_`;
    let count = 0;
    return html.replace(/<(?:(?:img|video)\b|a\b(?=[^>]*\bdata-tallivo-source=))(?![^>]*\bdata-attachment-id=)/g, (tag) => {
        count += 1;
        return `${tag} ${attribute}${count}"`;
    });
}
