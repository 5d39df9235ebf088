/*
 * Joins fragments into one line of HTML, addressing the reader as "you" or "your" where a fragment
 * names their email. Other texts are escaped one by one, and the percent placeholders are replaced
 * in the joined string.
 */
import {escapeText} from '@commonkit/escapeText';
import {Str} from '@commonkit/str';
import {getCurrentUserEmail} from '@src/libs/reports/ReportUtils';
import {EmailUtils} from '@src/libs/text/EmailUtils';
import type {NextStepFragment} from '@src/types/lodex/reports/ReportNextStep';

const POSSESSIVE = "'s";
/**
 * A type becomes an element name, so "img src=x" fails here and falls back to span.
 */
const TAG_NAME = /^[a-z][a-z-]*$/i;

const wrap = (tag: string, html: string) => `<${tag}>${html}</${tag}>`;

function isMe(fragment: NextStepFragment | undefined): boolean {
    const me = getCurrentUserEmail();
    // Without this check, an undefined email would equal a missing `clickToCopyText`.
    return !!me && (fragment?.text === me || fragment?.clickToCopyText === me);
}

function toHtml(fragment: NextStepFragment, index: number, fragments: readonly NextStepFragment[]): string {
    const {text, type = ''} = fragment;
    const tag = TAG_NAME.test(type) ? type : 'span';
    if (isMe(fragment)) {
        return wrap('strong', fragments[index + 1]?.text === POSSESSIVE ? 'your' : 'you');
    }
    // The piece before already reads "your", so the possessive keeps its element but loses its
    // text.
    if (text === POSSESSIVE && isMe(fragments[index - 1])) {
        return wrap(tag, '');
    }
    return Str.isValidEmail(text)
        ? wrap('next-step-email', EmailUtils.prefixMailSeparatorsWithBreakOpportunities(escapeText(text)))
        : wrap(tag, escapeText(text));
}

/** The HTML of a next step that comes as a sentence in pieces. */
export function parseMessage(fragments: readonly NextStepFragment[] = []): string {
    return wrap('next-step', fragments.map(toHtml).join(''))
        .replaceAll('%expenses', 'expenses')
        .replaceAll('%Expenses', 'Expenses')
        .replaceAll('%tobe', 'are');
}
