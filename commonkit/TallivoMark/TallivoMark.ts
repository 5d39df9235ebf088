import {escapeText} from '../escapeText';
import {Logger} from '../Logger';
import {htmlDecode} from '../htmlDecode';
import {Str} from '../str';
import {isAddress, readAddress} from '../Url';
import {byElement, htmlToMarkdownRules, htmlToTextRules} from './htmlRules';
import type {HtmlRule} from './htmlRules';
import {balancedLength} from './links';
import {createMarkdownRules} from './markdownRules';
import {renderElements} from './pieces';
import {prepareQuotes, replaceBlockElementWithNewLine, unpackNestedQuotes} from './quotes';
import {getEndPosition, truncateHTML} from './truncateHTML';
import type {TruncateOptions} from './truncateHTML';
import type {Extras, LinkMatch, MarkdownRule, Replacement, ReplaceOptions} from './types';

/** What a link shows may hold only these. */
const LINK_TEXT_RULES = ['bold', 'strikethrough', 'italic', 'newline'];
/** What a bare address may end in without meaning it. */
const SPECIAL_CHARS_TO_REMOVE = ['.', ',', ':', '!', '?', '"', "'", '(', '*', '_', '~', '@', '&#x27;'];
const MARKDOWN_RENDERERS = byElement(htmlToMarkdownRules);
const TEXT_RENDERERS = byElement(htmlToTextRules);
/** Something of this stands in every text that a rule could change; most messages are plain. */
const MAY_HOLD_MARKUP = /[*_~`#>@[\n]|!\(|[a-z\d]\.[a-z\d]|:\/\/|[^\0-\u00A8]/i;
const BODY = /<body[^>]*>(?:\r?\n)?([^]*?)(?:\r?\n)?<\/body>(?![^<]*<\/(?:pre|code)>)/i;
/** Browsers hand over what was selected without a body, but with its character set. */
const PART_OF_DOCUMENT = /^\s*<meta\s/i;
const BLOCK_WITH_BLANKS = / ?(<\/?(?:br|p|div|[uo]l|li|h[1-6]|blockquote|table|tbody|thead|tr|t[dh])(?:\s[^>]*)?>) ?/gi;
const LINK_TAG = /<a href="([^"]*)" target="_blank" rel="noreferrer noopener">/g;
const DOMAIN_AT_START = /^(?:[a-z\d-]+\.)+[a-z]{2,}/i;

/** How a log line is written until the client sets its own logger. */
const consoleLogger = new Logger({
    serverLoggingCallback: () => undefined,
    clientLoggingCallback: (text) => {
        // eslint-disable-next-line no-console
        console.warn(text);
    },
    isDebug: true,
});

function toLinkMatches(links: RegExp | readonly LinkMatch[], text: string): readonly LinkMatch[] {
    return links instanceof RegExp
        ? [...text.matchAll(links)].map((match) => ({
              index: match.index,
              match: match[0],
              text: match[1] ?? match[0],
              address: match[2] ?? match[0],
          }))
        : links;
}

/** Takes off what follows an address but does not belong to it. */
function trimBareAddress(address: string): string {
    let trimmed = address;
    for (let ending: string | undefined = ''; ending !== undefined;) {
        trimmed = trimmed.slice(0, trimmed.length - ending.length);
        const current = trimmed;
        ending = SPECIAL_CHARS_TO_REMOVE.find((characters) => current.endsWith(characters));
    }
    return trimmed;
}

/** Turns what people type into the HTML of comments, and that HTML back into markdown or plain text. */
export class TallivoMark {
    static Log: Pick<Logger, 'alert'> = consoleLogger;

    static setLogger(logger: Pick<Logger, 'alert'>): void {
        TallivoMark.Log = logger;
    }

    readonly rules: readonly MarkdownRule[] = createMarkdownRules(this);

    readonly shouldKeepWhitespaceRules: readonly MarkdownRule[] = this.rules.filter(({name}) => name !== 'newline');

    readonly htmlToMarkdownRules: readonly HtmlRule[] = htmlToMarkdownRules;

    readonly htmlToTextRules: readonly HtmlRule[] = htmlToTextRules;

    readonly maxQuoteDepth = 3;

    private currentQuoteDepth = 0;

    /** Markdown to the HTML of a comment. Never throws: at worst the text comes back escaped. */
    replace(text: string, options: ReplaceOptions = {}): string {
        const {filterRules = [], disabledRules = [], shouldEscapeText = true, shouldKeepRawInput = false, extras = {}} = options;
        const source = shouldEscapeText ? escapeText(text) : (text ?? '');
        if (source === '' || (shouldEscapeText && !MAY_HOLD_MARKUP.test(text))) {
            return source;
        }
        try {
            return this.getHtmlRuleset(filterRules, disabledRules, shouldKeepRawInput).reduce(
                (html, rule) => this.applyRule(html, rule, shouldKeepRawInput, extras),
                source,
            );
        } catch (error) {
            TallivoMark.Log.alert('Error replacing text with html in TallivoMark.replace', {error});
            return source;
        }
    }

    getHtmlRuleset(filterRules: readonly string[], disabledRules: readonly string[], shouldKeepRawInput: boolean): readonly MarkdownRule[] {
        let rules = shouldKeepRawInput ? this.shouldKeepWhitespaceRules : this.rules;
        if (filterRules.length > 0) {
            rules = this.rules.filter(({name}) => filterRules.includes(name));
        }
        return disabledRules.length > 0 ? rules.filter(({name}) => !disabledRules.includes(name)) : rules;
    }

    replaceTextWithExtras(text: string, regex: RegExp, extras: Extras, replacement: Replacement): string {
        return text.replace(regex, (match, ...groups: unknown[]) =>
            typeof replacement === 'string'
                ? replacement
                : replacement(extras, match, ...groups.filter((group) => typeof group === 'string')),
        );
    }

    /** Converts the links of a text, given as an expression or as what a search has found. */
    modifyTextForUrlLinks(links: RegExp | readonly LinkMatch[], text: string, replacement: Replacement): string {
        let result = '';
        let position = 0;
        for (const link of toLinkMatches(links, text)) {
            let {match, address} = link;
            const isBare = match === address;
            const cut = address.length - balancedLength(address);
            if (cut > 0) {
                address = address.slice(0, -cut);
                match = match.slice(0, -cut);
            }
            if (isBare && !/[?#]/.test(address.replaceAll('&#x27;', ''))) {
                const trimmed = trimBareAddress(address);
                address = readAddress(trimmed, 0) ?? trimmed;
                match = address;
            }
            result += text.slice(position, link.index);
            position = link.index + match.length;
            if (text[link.index - 1] === '@') {
                const domain = DOMAIN_AT_START.exec(address)?.[0];
                const rest = domain ? match.slice(domain.length) : '';
                result += domain && rest ? domain + this.replace(rest, {filterRules: ['autolink'], shouldEscapeText: false}) : match;
            } else if (/<\/(?:pre|h1)>/.test(link.text)) {
                result += match;
            } else {
                const shown = isBare ? address : link.text;
                const converted = isAddress(shown) ? shown : this.replace(shown, {filterRules: LINK_TEXT_RULES, shouldEscapeText: false});
                result += typeof replacement === 'string' ? replacement : replacement({}, match, converted, address);
            }
        }
        return result + text.slice(position);
    }

    modifyTextForEmailLinks(
        links: RegExp | readonly LinkMatch[],
        text: string,
        replacement: Replacement,
        shouldKeepRawInput: boolean,
    ): string {
        let result = '';
        let position = 0;
        for (const link of toLinkMatches(links, text)) {
            const [, scheme = '', email = ''] = /^(mailto:)?([^]*)$/i.exec(link.address) ?? [];
            const shown = this.replace(link.text, {filterRules: ['bold', 'strikethrough', 'italic'], shouldEscapeText: false});
            const address = shouldKeepRawInput ? [scheme, email] : [email];
            result += text.slice(position, link.index);
            result += typeof replacement === 'string' ? replacement : replacement({}, link.match, shown, ...address);
            position = link.index + link.match.length;
        }
        return result + text.slice(position);
    }

    /** Takes one quote marker off each line and converts what is left; a marker without a blank may be followed by a deeper one. */
    replaceQuoteText(text: string, shouldKeepRawInput: boolean): {replacedText: string; shouldAddSpace: boolean} {
        let shouldAddSpace = false;
        const unquoted = text.replace(/^(?:&gt;|>)( ?)/gm, (_marker, blank: string) => {
            shouldAddSpace = blank !== '';
            return '';
        });
        const filterRules = ['heading1'];
        if (this.currentQuoteDepth < this.maxQuoteDepth - 1 && !shouldAddSpace) {
            filterRules.push('quote');
            this.currentQuoteDepth += 1;
        }
        const replacedText = this.replace(unquoted, {filterRules, shouldEscapeText: false, shouldKeepRawInput});
        this.currentQuoteDepth = 0;
        return {replacedText, shouldAddSpace};
    }

    unpackNestedQuotes = unpackNestedQuotes;

    replaceBlockElementWithNewLine = replaceBlockElementWithNewLine;

    /** The HTML of a comment, or pasted HTML, to markdown. */
    htmlToMarkdown(html: string, extras: Extras = {}): string {
        if (!html.includes('<')) {
            return htmlDecode(html);
        }
        const document = BODY.exec(html)?.[1] ?? (PART_OF_DOCUMENT.test(html) ? html : undefined);
        const source = document === undefined ? html : collapseBlanks(document);
        const marked = renderElements(separateExclamations(withPlainBreaks(source)), MARKDOWN_RENDERERS, extras);
        return htmlDecode(replaceBlockElementWithNewLine(prepareQuotes(marked)));
    }

    /** The plain text of a comment's HTML. */
    htmlToText(html: string, extras: Extras = {}): string {
        if (!html.includes('<')) {
            return htmlDecode(html);
        }
        const plain = renderElements(withPlainBreaks(html), TEXT_RENDERERS, extras);
        return htmlDecode(
            replaceBlockElementWithNewLine(
                plain
                    .replaceAll('<br />', '\n')
                    .replace(/\n?<\/pre>$/i, '')
                    .replace(/\n?<\/pre>/gi, '\n'),
            ),
        );
    }

    truncateHTML(html: string, limit: number, options?: TruncateOptions): string {
        return truncateHTML(html, limit, options);
    }

    getEndPosition = getEndPosition;

    /** The addresses of the markdown links of a text; nothing after an error. */
    extractLinksInMarkdownComment(comment: string): string[] | undefined {
        try {
            const html = this.replace(comment, {filterRules: ['link']});
            return [...html.matchAll(LINK_TAG)].map(([, address = '']) => Str.sanitizeURL(address));
        } catch (error) {
            TallivoMark.Log.alert('Error parsing url in TallivoMark.extractLinksInMarkdownComment', {error});
            return undefined;
        }
    }

    /** The links that an edit took away. */
    getRemovedMarkdownLinks(oldComment: string, newComment: string): string[] {
        const oldLinks = this.extractLinksInMarkdownComment(oldComment);
        const newLinks = this.extractLinksInMarkdownComment(newComment);
        return oldLinks && newLinks ? oldLinks.filter((link) => !newLinks.includes(link)) : [];
    }

    /** Whether some element is not closed, or closed in the wrong order. */
    containsNonPairTag(html: string): boolean {
        const open: string[] = [];
        for (const [, slash, rawName = ''] of html.matchAll(/<(\/?)([a-z][a-z\d-]*)(?=[\s/>])/gi)) {
            const name = rawName.toLowerCase();
            if (slash) {
                if (open.pop() !== name) {
                    return true;
                }
            } else if (name !== 'br') {
                open.push(name);
            }
        }
        return open.length > 0;
    }

    /** Makes HTML fit for an attribute: text stays as it is, markup becomes markdown on one line. */
    escapeAttributeContent(html: string): string {
        const markdown = this.htmlToMarkdown(html);
        return markdown === html ? html : escapeText(markdown.replace(/\r?\n/g, ''));
    }

    private applyRule(html: string, rule: MarkdownRule, shouldKeepRawInput: boolean, extras: Extras): string {
        const replacement = (shouldKeepRawInput && rule.rawInputReplacement) || rule.replacement;
        let result = rule.pre?.(html) ?? html;
        if (rule.process) {
            result = rule.process(result, replacement, shouldKeepRawInput, extras);
        } else if (rule.regex) {
            result = this.replaceTextWithExtras(result, rule.regex, extras, replacement);
        }
        return rule.post?.(result) ?? result;
    }
}

/** An exclamation mark before a link would make it a picture; a link that shows its own address can do without its brackets. */
function separateExclamations(html: string): string {
    return html.includes('!<a ')
        ? html.replace(/!<a href="([^"]*)"[^<>]*>([^<]*)<\/a>/g, (link, address: string, text: string) =>
              Str.sanitizeURL(text) === address ? `!${text}` : link,
          )
        : html;
}

/** Browsers write the styles of a line break, too. */
function withPlainBreaks(html: string): string {
    return html.replace(/<br(?:[\s/][^>]*)?>/gi, '<br />');
}

/** In a document, line breaks and runs of blanks between words are one blank, and none at the border of a block, except in code blocks. */
function collapseBlanks(html: string): string {
    return html
        .split(/(<pre[\s>][^]*?<\/pre>)/i)
        .map((part, index) =>
            index % 2 === 1
                ? part
                : part
                      .replace(/<!--[^]*?-->/g, '')
                      .replace(/[ \t\r\n\f]+/g, ' ')
                      .replace(BLOCK_WITH_BLANKS, '$1')
                      .replace(/\u00A0|&nbsp;/g, ' '),
        )
        .join('');
}
