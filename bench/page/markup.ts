/*
 * Times the parser, in milliseconds, on many short messages, on one long ordinary text and on long
 * texts that repeat a single awkward pattern. `marked` goes over the same short messages for
 * comparison. The inputs are built when the module loads, which keeps their making out of the
 * timings.
 */
import {TallivoMark} from '@commonkit/TallivoMark';
import {marked} from 'marked';

const SENTENCES = [
    'The new samples are on your desk.',
    'Can you look at the *quote* before noon?',
    'Booked. The receipt is in the report, see https://example.com/receipts/12?page=2',
    'I moved the meeting to Thursday, the room was taken 🙈',
    'Thanks!',
    'That is _more_ than we agreed on, let me ask @zofia@example.com.',
    '> Who brings the keys?\nI do.',
    'Run `npm start` and open [the page](https://example.com) then.',
    '# Plan\nFirst the walls, then the floor, and ~never~ both at once.',
];
/**
 * The position at the end makes every message a different text: message 9 is the first sentence
 * again, but ends in 9.
 */
const MESSAGES = Array.from({length: 10_000}, (_, position) => `${SENTENCES[position % SENTENCES.length] ?? ''} ${position}`);

const LENGTH = 10_000;
/**
 * Rounds the repeats up and cuts the rest: six characters go in 1,667 times, and the last two of
 * 10,002 fall away. The text must not be empty.
 */
const fill = (text: string) => text.repeat(Math.ceil(LENGTH / text.length)).slice(0, LENGTH);
const ORDINARY = fill(`${SENTENCES.join(' ')}\n`);
const HOSTILE = {
    'nested marks': fill('*_~*_~'),
    'one mark': fill('*'),
    backticks: fill('`'),
    'open brackets': fill('['),
    'quote marks': fill('>'),
    'thousands of addresses': fill('a.co '),
    'an address without end': fill('http://a.'),
    'mail addresses': fill('a@b.co,'),
    'open links': fill('[a](http://b.co/('),
    spaces: fill(' '),
};

function time(work: () => void) {
    const start = performance.now();
    work();
    return performance.now() - start;
}

const parser = new TallivoMark();

export const convert = () => time(() => MESSAGES.forEach((message) => parser.replace(message)));
export const convertWithMarked = () => time(() => MESSAGES.forEach((message) => marked.parse(message, {async: false})));

export const convertOrdinary = () => time(() => parser.replace(ORDINARY));
export const hostileKinds = Object.keys(HOSTILE);
export const convertHostile = (kind: string) => time(() => parser.replace(HOSTILE[kind as keyof typeof HOSTILE]));
