import {Parser} from '@src/libs/Parser';

/** An image, video or file that was sent with a message, as opposed to one that its text links to. */
const ATTACHMENT = /<(img|video|a)\b[^>]*\bdata-(?:optimistic-src|tallivo-source)=[^>]*>(?:[^<]*<\/\1>)?/g;
const PLACE = /\uE000(\d+)\uE001/g;
const PLACE_WITH_BREAKS = /(?:<br \/>)*\uE000\d+\uE001/g;

/**
 * Carries a message's attachments through an edit of its text. Markdown keeps only their names and addresses, so the text is converted
 * with a mark in their place.
 */
export function keepAttachments(html: string) {
    const attachments = [...html.matchAll(ATTACHMENT)].map(([markup]) => ({markup, markdown: Parser.htmlToMarkdown(markup).trim()}));
    return {
        hide: (markdown: string) =>
            attachments.reduce((text, attachment, index) => text.replace(attachment.markdown, () => `\uE000${index}\uE001`), markdown),
        show: (converted: string) => converted.replace(PLACE, (_place, index: string) => attachments[Number(index)]?.markup ?? ''),
        remove: (converted: string) => converted.replace(PLACE_WITH_BREAKS, ''),
    };
}
