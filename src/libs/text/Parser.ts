import {isValidURL} from '@commonkit/isValidURL';
import {TallivoMark} from '@commonkit/TallivoMark';
import type {Extras, ReplaceOptions} from '@commonkit/TallivoMark';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';

const {PERSONAL_DETAILS_LIST, DARUZUZION} = LODEXKEYS;

function getNameOfAccount(accountID: string): string {
    const person = Lodex.getCached(PERSONAL_DETAILS_LIST)?.[accountID];
    return person?.login || person?.displayName || '';
}

function getNameOfReport(reportID: string): string {
    const report = Lodex.getCached(`${DARUZUZION.REPORT}${reportID}`);
    return report ? report.reportName || reportID : '';
}

const nameAll = (html: string, attribute: RegExp, getName: (id: string) => string) =>
    Object.fromEntries(Array.from(html.matchAll(attribute), ([, id = '']) => [id, getName(id)]));

/** The names of the reports and people that a text mentions, unless the caller has its own. */
function withNames(html: string, extras: Extras = {}): Extras {
    return {
        ...extras,
        reportIDToName: extras.reportIDToName ?? nameAll(html, /\sreportID=["']?(\d+)/gi, getNameOfReport),
        accountIDToName: extras.accountIDToName ?? nameAll(html, /\saccountID=["']?(\d+)/gi, getNameOfAccount),
    };
}

/** A mention that was copied as it is drawn says the person's name, which mentions nobody. Its link knows who is meant. */
function nameAccounts(html: string): string {
    return html.replace(/<mention-user\b[^>]*\shref="[^"]*\/a\/(\d+)[^"]*"/g, (mention, accountID: string) =>
        getNameOfAccount(accountID) ? `<mention-user accountID="${accountID}"` : mention,
    );
}

class ClientParser extends TallivoMark {
    override htmlToMarkdown(html: string, extras?: Extras): string {
        const named = nameAccounts(html);
        return super.htmlToMarkdown(named, withNames(named, extras));
    }

    override htmlToText(html: string, extras?: Extras): string {
        return super.htmlToText(html, withNames(html, extras));
    }
}

TallivoMark.setLogger(Log);

/** Turns markdown into comment HTML and back; the whole client uses this one. */
export const Parser = new ClientParser();

const freeOfBrackets = (text: string) => text.trim().replace(/^</, '').replace(/>$/, '');

/** Whether a text is one web address and nothing else. Angle brackets around it don't count. */
export function isStandaloneURL(text: string): boolean {
    const trimmed = text.trim();
    return /^[\x21-\x7E]+$/.test(trimmed) && isValidURL(freeOfBrackets(trimmed));
}

function encodeAddress(address: string): string {
    const plain = freeOfBrackets(address);
    try {
        // What is encoded already stays as it is.
        return encodeURI(plain).replace(/%25([\dA-F]{2})/gi, '%$1');
    } catch {
        return plain;
    }
}

/** A markdown link. Whatever its label holds, the label stays on one line and never ends early. */
export function toMarkdownLink(label: string | undefined, address: string): string {
    const text = (label ?? '').replace(/\s+/g, ' ').trim().replaceAll('[', '&#91;').replaceAll(']', '&#93;');
    return `[${text}](${isStandaloneURL(address) ? encodeAddress(address) : address})`;
}

/** Pasting an address over selected text makes the text a link. */
export function detectAndRewritePaste(composerText: string, selectionStart: number, selectionEnd: number, pastedText: string) {
    if (selectionEnd <= selectionStart || !isStandaloneURL(pastedText)) {
        return {text: undefined, didReplace: false};
    }
    const link = toMarkdownLink(composerText.slice(selectionStart, selectionEnd), pastedText);
    return {text: composerText.slice(0, selectionStart) + link + composerText.slice(selectionEnd), didReplace: true};
}

type ShortMentionOptions = {
    text: string;
    availableMentionLogins: readonly string[];
    /** Empty for people at a public mail service: they have no colleagues there. */
    userEmailDomain?: string;
    parserOptions?: ReplaceOptions;
};

/** Markdown to comment HTML, where "@name" means the colleague with that name at the user's own domain, if there is one. */
export function parseWithShortMentions({text, availableMentionLogins, userEmailDomain, parserOptions}: ShortMentionOptions): string {
    const html = Parser.replace(text, parserOptions);
    if (!html.includes('<mention-short>')) {
        return html;
    }
    const logins = new Set(availableMentionLogins.map((login) => login.toLowerCase()));
    return html.replace(/<mention-short>@([^<]*)<\/mention-short>/g, (_mention, name: string) => {
        const login = `${name}@${userEmailDomain}`;
        return userEmailDomain && logins.has(login.toLowerCase()) ? `<mention-user>@${login}</mention-user>` : `@${name}`;
    });
}
