import {EMAIL_DOMAIN_AT, readAddress} from '../Url';
import {splitHtml} from './pieces';
import type {LinkMatch} from './types';

/** What links, mentions and marks must not look into. */
export const CLOSED_ELEMENTS: ReadonlySet<string> = new Set([
    'pre',
    'code',
    'a',
    'video',
    'emoji',
    'mention-here',
    'mention-user',
    'mention-report',
    'mention-short',
]);

type Target = {address: string; end: number};

/** Reads what stands between a link's parentheses, from just after the first one. */
export type TargetReader = (html: string, position: number) => Target | undefined;

/** A web address up to the parenthesis that closes the link; pairs of parentheses inside belong to the address. */
export const readWebTarget: TargetReader = (html, position) => {
    const address = readAddress(html, position);
    if (!address) {
        return undefined;
    }
    const end = position + address.length;
    if (html[end] === ')') {
        return {address, end: end + 1};
    }
    // The address holds an opening parenthesis of its own that nothing closes.
    if (address.endsWith(')') && !address.includes('[')) {
        return {address: address.slice(0, -1), end};
    }
    return undefined;
};

/** How much of an address comes before a ")" that nothing in it opened. */
export function balancedLength(address: string): number {
    let open = 0;
    for (const {0: character, index} of address.matchAll(/[()]/g)) {
        open += character === '(' ? 1 : -1;
        if (open < 0) {
            return index;
        }
    }
    return address.length;
}

/** Finds "[text](target)" outside code. The text may hold one level of brackets and no line break. */
export function findBracketLinks(html: string, readTarget: TargetReader): LinkMatch[] {
    const found: LinkMatch[] = [];
    if (!html.includes('](')) {
        return found;
    }
    let openings: Array<{position: number; depth: number}> = [];
    let offset = 0;
    for (const {kind, name, source} of splitHtml(html, CLOSED_ELEMENTS)) {
        if (kind === 'text') {
            const brackets = /[[\]\n]/g;
            for (let match = brackets.exec(source); match; match = brackets.exec(source)) {
                const position = offset + match.index;
                if (match[0] === '\n') {
                    openings = [];
                } else if (match[0] === '[') {
                    openings.push({position, depth: 0});
                } else {
                    const opening = openings.pop();
                    const outer = openings.at(-1);
                    if (outer && opening) {
                        outer.depth = Math.max(outer.depth, opening.depth + 1);
                    }
                    const text = opening && opening.depth <= 1 ? html.slice(opening.position + 1, position) : '';
                    const target = text.trim() && html[position + 1] === '(' ? readTarget(html, position + 2) : undefined;
                    if (opening && target) {
                        found.push({
                            index: opening.position,
                            match: html.slice(opening.position, target.end),
                            text,
                            address: target.address,
                        });
                        openings = [];
                        brackets.lastIndex = target.end - offset;
                    }
                }
            }
        } else if (name !== 'code') {
            openings = [];
        }
        offset += source.length;
    }
    return found;
}

/** Finds pictures and videos: "![text](address)" or "!(address)". */
export function findMedia(html: string, readTarget: TargetReader): LinkMatch[] {
    if (!html.includes('!(') && !html.includes('![')) {
        return [];
    }
    const withText = findBracketLinks(html, readTarget)
        .filter(({index}) => html[index - 1] === '!')
        .map((link) => ({...link, index: link.index - 1, match: `!${link.match}`}));
    const bare: LinkMatch[] = [];
    let offset = 0;
    for (const {kind, source} of splitHtml(html, CLOSED_ELEMENTS)) {
        for (let start = kind === 'text' ? source.indexOf('!(') : -1; start >= 0; start = source.indexOf('!(', start + 2)) {
            const index = offset + start;
            const target = readTarget(html, index + 2);
            if (target) {
                bare.push({index, match: html.slice(index, target.end), text: '', address: target.address});
            }
        }
        offset += source.length;
    }
    return [...withText, ...bare].toSorted((a, b) => a.index - b.index);
}

const LOCAL_PART_END = /(?:[\w%+-]+(?:\.|&#x27;|&amp;))*[\w%+-]+$/;
const LOCAL_CHARACTER = /[\w%+.-]/;
const MAX_LOCAL_PART = 64;

/** Finds e-mail addresses in a text in which special characters are written as entities. */
export function findEmails(text: string): Array<{index: number; email: string}> {
    const found: Array<{index: number; email: string}> = [];
    let earliest = 0;
    for (let at = text.indexOf('@', 1); at >= 0; at = text.indexOf('@', at + 1)) {
        const from = Math.max(earliest, at - MAX_LOCAL_PART);
        const before = text.slice(from, at);
        const local = LOCAL_CHARACTER.test(before.at(-1) ?? '') ? LOCAL_PART_END.exec(before) : null;
        EMAIL_DOMAIN_AT.lastIndex = at;
        if (!local || (local.index === 0 && from > earliest && LOCAL_CHARACTER.test(text[from - 1] ?? '')) || !EMAIL_DOMAIN_AT.test(text)) {
            continue;
        }
        const end = EMAIL_DOMAIN_AT.lastIndex;
        // Underscores around an address are marks, not part of it.
        const marks = text[end] === '_' ? (/^_+/.exec(local[0])?.[0].length ?? 0) : 0;
        const index = from + local.index + marks;
        if (index < at) {
            found.push({index, email: text.slice(index, end)});
            earliest = end;
        }
    }
    return found;
}

/** An e-mail address, with or without "mailto:", up to the link's closing parenthesis. */
export const readEmailTarget: TargetReader = (html, position) => {
    const close = html.indexOf(')', position);
    if (close < 0 || close - position > 330) {
        return undefined;
    }
    const address = html.slice(position, close);
    const plain = address.replace(/^mailto:/i, '');
    const [email] = findEmails(plain);
    return email?.email === plain ? {address, end: close + 1} : undefined;
};
