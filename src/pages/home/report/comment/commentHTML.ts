/*
 * Chooses between drawing a message as text and as HTML, and builds the HTML when it is needed.
 * Text is the cheaper path, taken when no markup is left once line breaks and, among words, emoji
 * tags are set aside. Otherwise the looks are wrapped around the HTML in a fixed order.
 */
import CONST from '@src/constants/CONST';
import {addAttachmentIDsToHtml} from '@src/libs/files/addAttachmentIDsToHtml';
import {containsOnlyEmojis} from '@src/libs/text/containsOnlyEmojis';
import {adjustTallivoLinksForEnv} from '@src/libs/platform/Environment';
import {Parser} from '@src/libs/text/Parser';
import type {ReportActionMessage} from '@src/types/lodex/reports/ReportActionMessage';

/** How a piece of a message is drawn: as a plain text, which most are, or as comment HTML. */

const LINE_BREAKS = /<br\s*\/?>/g;
const EMOJI_TAGS = /<\/?emoji>/g;

/**
 * Unlike test, search starts at the beginning even with a global regex, so repeated calls agree.
 */
const hasEmoji = (text: string) => text.search(CONST.REGEX.EMOJIS) !== -1;

/** What a message says without its markup. */
function plainTextOfFragmentHtml(html: string): string {
    // Without a tag or an entity there is nothing to convert, so the parser is skipped.
    return /[<&]/.test(html) ? Parser.htmlToText(html) : html;
}

interface DrawingOptions {
    styleAsDeleted?: boolean;
    styleAsMuted?: boolean;
    reportActionID?: string;
    iouMessage?: string;
}

interface Drawing {
    /** Drawn as it stands. */
    text?: string;
    /** Drawn as comment HTML. */
    html?: string;
    isOnlyEmojis: boolean;
}

/**
 * Deletion goes innermost, then emoji sizes, the edited mark and muting, so the mark is muted but
 * not inside the deletion.
 */
function buildHTML(html: string, text: string, isOnlyEmojis: boolean, isEdited: boolean, options: DrawingOptions): string {
    const {styleAsDeleted = false, styleAsMuted = false, reportActionID} = options;
    let result = styleAsDeleted ? `<del>${html}</del>` : html;
    if (isOnlyEmojis) {
        result = result.replaceAll('<emoji>', '<emoji islarge>');
    } else if (hasEmoji(text)) {
        // Bare emoji get their tags first, as the size is set on the tag. The HTML is already
        // escaped and must not be escaped again.
        const marked = result.includes('<emoji>') ? result : Parser.replace(result, {filterRules: ['emoji'], shouldEscapeText: false});
        result = marked.replaceAll('<emoji>', '<emoji ismedium>');
    }
    if (isEdited) {
        result += `<edited ${styleAsDeleted ? 'deleted' : ''}></edited>`;
    }
    if (styleAsMuted) {
        result = `<muted-text>${result}</muted-text>`;
    }
    return adjustTallivoLinksForEnv(addAttachmentIDsToHtml(result, reportActionID));
}

export function getFragmentDrawing({html = '', isEdited = false}: ReportActionMessage, options: DrawingOptions): Drawing {
    const text = plainTextOfFragmentHtml(html);
    const isOnlyEmojis = containsOnlyEmojis(text);
    const withLines = html.replace(LINE_BREAKS, '\n');
    // Words with emoji among them and no other markup need no HTML either
    const isPlain = !(isOnlyEmojis ? withLines : withLines.replace(EMOJI_TAGS, '')).includes('<');
    // Deleted emoji without words are drawn as text too, although their tags contain "<".
    if (isPlain || (isOnlyEmojis && options.styleAsDeleted)) {
        return {text: options.iouMessage || text, isOnlyEmojis};
    }
    return {html: buildHTML(html, text, isOnlyEmojis, isEdited, options), isOnlyEmojis};
}
