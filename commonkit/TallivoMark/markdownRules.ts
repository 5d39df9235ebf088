/*
 * Builds the ordered list of rules that turn markdown into HTML, each taking the result of the one
 * before. Elements made by early rules, such as code, links and mentions, are closed to most later
 * ones through CLOSED_ELEMENTS, so their content is not converted twice. Finders from the links
 * module locate constructs by position, and the rules here, or the parser passed in, put the
 * pieces together. Attributes lost in markdown come back from the cache in the extras. Regexes
 * used with test carry no g flag, so no state passes between messages.
 */
import {WHOLE_EMOJI} from '../emojiPatterns';
import {htmlDecode} from '../htmlDecode';
import {SMS_DOMAIN, Str, VIDEO_EXTENSIONS} from '../str';
import {findAddresses} from '../Url';
import {convertCodeBlocks, convertHeadings, convertInlineCode, convertQuotes} from './blocks';
import {CLOSED_ELEMENTS, findBracketLinks, findEmails, findMedia, readEmailTarget, readWebTarget} from './links';
import type {TargetReader} from './links';
import {convertMarks} from './marks';
import {mapOutsideCodeBlocks, mapText} from './pieces';
import type {TallivoMark} from './TallivoMark';
import type {Extras, LinkMatch, MarkdownRule, Replacement} from './types';

/**
 * Used with replace alone, which starts from the beginning each time, so sharing this global regex
 * does no harm.
 */
const EMOJI = new RegExp(WHOLE_EMOJI, 'gu');
/** Elements whose text must stay one piece. */
const CLOSED_TO_EMOJI: ReadonlySet<string> = new Set(['emoji', 'mention-user', 'mention-report', 'mention-short']);

// Marks may stand around a mention: "_@here_". Scripts without capitals, such as Japanese, leave no blanks around one.
const HERE = /(?<![\p{Cased}\p{N}@.-])@here(?![\p{Cased}\p{N}@-]|[._][\p{Cased}\p{N}])/gu;
/**
 * Takes 7 to 15 digits, the first not zero. As no digit may follow, a longer number gives no
 * mention instead of a shortened one.
 */
const PHONE_MENTION = /(?<![\p{Cased}\p{N}@.-])@(\+[1-9]\d{6,14})(?![a-z\d@])/giu;
const SHORT_MENTION = /(?<![\p{Cased}\p{N}@/.-])@([\w.+-]{0,63}[a-z\d])(?![\p{Cased}\p{N}@])/giu;
/**
 * The "&" before "#" is ruled out because numeric entities contain "&#". Capitals do not match,
 * and an underscore may follow only as a closing mark: "#room_" matches, "#room_x" does not.
 */
const ROOM_MENTION = /(?<![\p{Cased}\p{N}&#/@-])#[\p{Ll}\d-]{1,100}(?![\p{Cased}\p{N}-]|_[\p{Cased}\p{N}])/gu;
const BEFORE_MENTION = /[\p{Cased}\p{N}@./-]/u;
/**
 * A cheap test before the search: "3.5" passes and is left to findAddresses, while "Yes. No" is
 * not searched at all.
 */
const MAY_HOLD_ADDRESS = /[\p{L}\p{N}]\.[\p{L}\p{N}]|:\/\//u;
/**
 * The extension has to end the address, so one with a query behind it counts as a picture.
 */
const VIDEO_ADDRESS = new RegExp(`\\.(?:${VIDEO_EXTENSIONS.join('|')})$`, 'i');

function use(replacement: Replacement, extras: Extras, match: string, ...groups: string[]): string {
    // A string comes back as it stands; "$1" in it would not be filled in.
    return typeof replacement === 'string' ? replacement : replacement(extras, match, ...groups);
}

/** The attributes that a picture, video or file had before it became markdown. */
function cachedAttributes(extras: Extras, address: string): string {
    const cache = extras.mediaAttributeCache;
    const key = htmlDecode(address);
    // Callers put this directly behind a quote or a tag name's attributes, so a cached value has
    // to bring its own leading blank.
    return cache && Object.hasOwn(cache, key) ? (cache[key] ?? '') : '';
}

/** Files that are still on their way have addresses that only the cache knows. */
function mediaReader(extras: Extras): TargetReader {
    return (html, position) => {
        const target = readWebTarget(html, position);
        if (target || !extras.mediaAttributeCache) {
            return target;
        }
        const end = html.indexOf(')', position);
        // Without a closing parenthesis end is -1; the maximum then makes the address empty, and
        // no target is returned.
        const address = html.slice(position, Math.max(position, end));
        // This address runs to the first ")", so it cannot hold parentheses itself. One without
        // cached attributes stays text.
        return address && cachedAttributes(extras, address) ? {address, end: end + 1} : undefined;
    };
}

function convertMedia(isVideo: boolean) {
    return (html: string, replacement: Replacement, _shouldKeepRawInput: boolean, extras: Extras) => {
        let result = '';
        let position = 0;
        for (const {index, match, text, address} of findMedia(html, mediaReader(extras))) {
            // The image and video rules both search for all media and each takes its own kind. The
            // position check drops a match that lies inside one already replaced, as with "!(b)"
            // in the text of "![!(b)](a)".
            if (VIDEO_ADDRESS.test(address) === isVideo && index >= position) {
                result += html.slice(position, index) + use(replacement, extras, match, text, address);
                position = index + match.length;
            }
        }
        return result + html.slice(position);
    };
}

/** Every "@" and an address of a person after it. */
function convertUserMentions(text: string): string {
    let result = '';
    let position = 0;
    for (const {index, email} of findEmails(text)) {
        // In "x@" followed by an e-mail address the "x" prevents a mention, and the address is
        // left for autoEmail.
        if (text[index - 1] === '@' && !BEFORE_MENTION.test(text[index - 2] ?? '')) {
            result += `${text.slice(position, index - 1)}<mention-user>@${email}</mention-user>`;
            position = index + email.length;
        }
    }
    return result + text.slice(position);
}

/** `sign` stands in every text that the rule could change; most messages hold none, and are not even taken apart. */
function textRule(name: string, sign: RegExp, change: (text: string) => string, closed = CLOSED_ELEMENTS): MarkdownRule {
    // The test sees tags as well as text, so it may let too much through. A sign that misses a
    // case would switch the rule off for that message.
    return {name, replacement: '', process: (html) => (sign.test(html) ? mapText(html, closed, change) : html)};
}

function markRule(name: string, mark: string, element: string): MarkdownRule {
    // Marks of different kinds nest because each pass leaves the others' signs as text: "*_a_*"
    // becomes strong first, then em inside it.
    return {name, replacement: '', process: (html) => convertMarks(html, mark, element)};
}

/** All rules, in the order in which they apply: what may hold other constructs comes before them. */
export function createMarkdownRules(parser: TallivoMark): MarkdownRule[] {
    const link: Replacement = (extras, _match, text = '', address = '') => {
        // Cached attributes replace the fixed target and rel, and the address is then written
        // unchanged instead of going through sanitizeURL.
        const attributes = cachedAttributes(extras, address);
        return attributes
            ? `<a href="${address}"${attributes}>${text}</a>`
            : `<a href="${Str.sanitizeURL(address)}" target="_blank" rel="noreferrer noopener">${text}</a>`;
    };
    // Code comes first so that signs in it mean nothing. Media precede links because "![a](b)"
    // contains "[a](b)", and written links precede autolink so that their addresses are already
    // closed. User mentions precede autoEmail, which would otherwise take the address after the
    // "@".
    return [
        {name: 'codeFence', replacement: '', process: (html, _replacement, isRaw) => convertCodeBlocks(html, isRaw)},
        {name: 'inlineCodeBlock', replacement: '', process: convertInlineCode},
        {
            name: 'quote',
            replacement: '',
            process: (html, _replacement, isRaw) =>
                convertQuotes(html, isRaw, (line) => {
                    const {replacedText, shouldAddSpace} = parser.replaceQuoteText(line, isRaw);
                    // The extra blank appears only when raw input is kept and the parser asks for
                    // it.
                    return isRaw && shouldAddSpace ? ` ${replacedText}` : replacedText;
                }),
        },
        {name: 'heading1', replacement: '', process: (html, _replacement, isRaw) => convertHeadings(html, isRaw)},
        {
            name: 'image',
            // An empty alt makes the && expression empty, so "!(address)" gets no alt attribute at
            // all.
            replacement: (extras, _match, alt = '', address = '') =>
                `<img src="${address}"${alt && ` alt="${parser.escapeAttributeContent(alt)}"`}${cachedAttributes(extras, address)} />`,
            process: convertMedia(false),
        },
        {
            name: 'video',
            replacement: (extras, _match, name = '', address = '') =>
                `<video src="${address}"${cachedAttributes(extras, address)}>${name}</video>`,
            process: convertMedia(true),
        },
        {
            name: 'email',
            // The parser may pass the address in several groups, so they are joined first.
            // Removing "mailto:" keeps the prefix from appearing twice.
            replacement: (_extras, _match, text = '', ...address) =>
                `<a href="mailto:${address.join('').replace(/^mailto:/i, '')}">${text}</a>`,
            // readEmailTarget accepts a target only if it is an e-mail address as a whole, which
            // leaves web links to the next rule.
            process: (html, replacement, isRaw) =>
                parser.modifyTextForEmailLinks(findBracketLinks(html, readEmailTarget), html, replacement, isRaw),
        },
        {
            name: 'link',
            replacement: link,
            // The extras come from this call through the closure; the first argument that the
            // parser passes is ignored.
            process: (html, replacement, _isRaw, extras) =>
                parser.modifyTextForUrlLinks(findBracketLinks(html, mediaReader(extras)), html, (_none, match, ...groups) =>
                    use(replacement, extras, match, ...groups),
                ),
        },
        {
            name: 'autolink',
            replacement: link,
            // Positions count from the start of each text piece, so that same piece has to go to
            // the parser with them.
            process: (html, replacement) =>
                MAY_HOLD_ADDRESS.test(html)
                    ? mapText(html, CLOSED_ELEMENTS, (text) =>
                          parser.modifyTextForUrlLinks(
                              findAddresses(text).map(({index, address}): LinkMatch => ({index, match: address, text: address, address})),
                              text,
                              replacement,
                          ),
                      )
                    : html,
        },
        textRule('hereMentions', /@here/, (text) => text.replace(HERE, '<mention-here>@here</mention-here>')),
        textRule('userMentions', /@/, (text) =>
            convertUserMentions(text).replace(PHONE_MENTION, `<mention-user>@$1${SMS_DOMAIN}</mention-user>`),
        ),
        textRule('reportMentions', /(?<!&)#/, (text) => text.replace(ROOM_MENTION, '<mention-report>$&</mention-report>')),
        textRule('autoEmail', /@/, (text) => {
            let result = '';
            let position = 0;
            for (const {index, email} of findEmails(text)) {
                // Positions refer to the unchanged text, so the result is built beside it instead
                // of replacing in place.
                result += `${text.slice(position, index)}<a href="mailto:${email}">${email}</a>`;
                position = index + email.length;
            }
            return result + text.slice(position);
        }),
        textRule('shortMentions', /@/, (text) => text.replace(SHORT_MENTION, '<mention-short>$&</mention-short>')),
        markRule('bold', '*', 'strong'),
        markRule('italic', '_', 'em'),
        markRule('strikethrough', '~', 'del'),
        textRule('emoji', /[^\0-\u00A8]/, (text) => text.replace(EMOJI, '<emoji>$&</emoji>'), CLOSED_TO_EMOJI),
        {
            name: 'newline',
            replacement: '<br />',
            // Lines inside pre keep their newlines. A "\r\n" is one match and gives one break.
            process: (html, replacement, _isRaw, extras) =>
                mapOutsideCodeBlocks(html, (text) => text.replace(/\r?\n/g, (match) => use(replacement, extras, match))),
        },
    ];
}
