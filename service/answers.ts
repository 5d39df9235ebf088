/*
 * Builds the answers that are not plain JSON: a file download and a small HTML page. The page
 * carries a dialogue of several steps without stored state, as the fields it was called with go
 * into its form as hidden inputs and come back with the next post.
 */
import {escapeText} from '@commonkit/escapeText';
import type {Answer, Call} from './Command';

/** Answers a command with a file to save, in place of JSON. */
export function fileAnswer(name: string, type: string, content: string | Uint8Array): Answer {
    // A string is encoded as UTF-8; a byte array is copied.
    return {download: {name, type, bytes: Buffer.from(content)}};
}

interface TrialInput {
    name: string;
    label: string;
    value?: string;
    type?: 'text' | 'email' | 'date' | 'number';
    /** Makes it a choice among these. */
    options?: readonly string[];
}

interface TrialPage {
    title: string;
    text: string;
    inputs?: TrialInput[];
    /** Each sends the page's fields to the same handler again, with its `choice` beside them. */
    buttons?: Array<{label: string; choice: string}>;
}

/**
 * The first button stands out as the main one, so the order of `buttons` matters.
 */
const STYLE = `body{font:16px/1.5 system-ui,sans-serif;color:#1d2a24;background:#f7f5f0;max-width:30rem;margin:15vh auto;padding:0 1rem}
small{letter-spacing:.08em;text-transform:uppercase;color:#5d6b63}
button{font:inherit;padding:.6rem 1.4rem;margin:0 .5rem .5rem 0;border:0;border-radius:2rem;background:#e2ded4;cursor:pointer}
label{display:block;margin-bottom:1rem}
label>*{display:block;box-sizing:border-box;width:100%;font:inherit;padding:.5rem;border:1px solid #5d6b63;border-radius:.5rem;background:#fff}
button:first-of-type{background:#1d2a24;color:#fff}`;

function drawInput({name, label, value = '', type = 'text', options}: TrialInput): string {
    const named = `name="${escapeText(name)}" required`;
    // Options have no value attribute, so the browser sends their text. If `value` equals none of
    // them, it preselects the first.
    const choices = options?.map((option) => `<option${option === value ? ' selected' : ''}>${escapeText(option)}</option>`);
    const control = choices
        ? `<select ${named}>${choices.join('')}</select>`
        : `<input ${named} type="${type}" value="${escapeText(value)}">`;
    return `<label>${escapeText(label)}${control}</label>`;
}

/** A page on which the service openly plays an outside company. */
export function trialPage({fields}: Pick<Call, 'fields'>, {title, text, inputs = [], buttons = []}: TrialPage): Answer {
    // An earlier `choice` is dropped because the pressed button sends a new one, and fields with a
    // visible input are dropped lest they be sent twice. With fields a, email and choice and an
    // input for email, only a is hidden.
    const controls = [
        ...[...fields]
            .filter(([name]) => name !== 'choice' && !inputs.some((input) => input.name === name))
            .map(([name, value]) => `<input type="hidden" name="${escapeText(name)}" value="${escapeText(value)}">`),
        ...inputs.map(drawInput),
        ...buttons.map(({label, choice}) => `<button name="choice" value="${escapeText(choice)}">${escapeText(label)}</button>`),
    ];
    // Without buttons there is no form, so inputs are not shown either and the dialogue ends. The
    // action "?" posts to the same path with an empty query.
    const form = buttons.length ? `<form method="post" action="?">${controls.join('')}</form>` : '';
    const head = `<!doctype html><html lang="en"><meta charset="utf-8"><title>${escapeText(title)}</title><style>${STYLE}</style>`;
    return {page: `${head}<main><small>Trial</small><h1>${escapeText(title)}</h1><p>${escapeText(text)}</p>${form}</main></html>`};
}
