import {Parser} from '@src/libs/text/Parser';

/** An image, video or file that was sent with a message, as opposed to one that its text links to. */
const ATTACHMENT = /<(img|video|a)\b[^>]*\bdata-(?:optimistic-src|tallivo-source)=[^>]*>(?:[^<]*<\/\1>)?/g;
const PLACE = /\uFDD0(\d+)\uFDD1/g;
const PLACE_WITH_BREAKS = /(?:<br \/>)*\uFDD0\d+\uFDD1/g;

/**
 * Carries a message's attachments through an edit of its text. Markdown keeps only their names and addresses, so the text is converted
 * with a mark in their place.
 */
export function keepAttachments(html: string) {
    const attachments = [...html.matchAll(ATTACHMENT)].map(([markup]) => ({markup, markdown: Parser.htmlToMarkdown(markup).trim()}));
    return {
        hide: (markdown: string) =>
            attachments.reduce((text, attachment, index) => text.replace(attachment.markdown, () => `\uFDD0${index}\uFDD1`), markdown),
        show: (converted: string) => converted.replace(PLACE, (_place, index: string) => attachments[Number(index)]?.markup ?? ''),
        remove: (converted: string) => converted.replace(PLACE_WITH_BREAKS, ''),
    };
}
