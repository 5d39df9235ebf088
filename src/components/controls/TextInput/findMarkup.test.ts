/*
 * Checks how a text is split into parts of markup and plain text. Each row gives a text and its
 * parts in a readable form, among them signs that must stay plain, such as the stars in "2 * 3 *
 * 4" or one that is never closed.
 */
import {expect, it} from 'vitest';
import {findMarkup} from './findMarkup';

/**
 * Writes plain parts as they are and others as kind and text in angle brackets, so that one string
 * shows order, kinds and borders.
 */
const show = (text: string) =>
    findMarkup(text)
        .map((part) => (part.kind === 'text' ? part.text : `<${part.kind}:${part.text}>`))
        .join('');

it.each([
    ['*bold* and _italic_', '<syntax:*>bold<syntax:*> and <syntax:_>italic<syntax:_>'],
    ['2 * 3 * 4 snake_case_name', '2 * 3 * 4 snake_case_name'],
    ['`a *b*` c', '<syntax:`><code:a *b*><syntax:`> c'],
    ['```\n*x*\n```\ny', '<syntax:```><pre:\n*x*\n><syntax:```>\ny'],
    [
        '[menu](https://a.example) https://b.example.',
        '<syntax:[><link:menu><syntax:](><link:https://a.example><syntax:)> <link:https://b.example>.',
    ],
    [
        '@here @ilse@harbor.example #travel-desk a@b.example',
        '<mentionHere:@here> <mentionUser:@ilse@harbor.example> <mentionReport:#travel-desk> <link:a@b.example>',
    ],
    [
        '了解です@here、#travel-deskの*件*は周一~周三~です',
        '了解です<mentionHere:@here>、<mentionReport:#travel-desk>の<syntax:*>件<syntax:*>は周一~周三~です',
    ],
    [
        '(2+3)*4*5, call "@+4791234567" or @here. ![a](https://a.example/(a).png) *!*',
        '(2+3)*4*5, call "<mentionUser:@+4791234567>" or <mentionHere:@here>. ' +
            '<syntax:![><link:a><syntax:](><link:https://a.example/(a).png><syntax:)> <syntax:*>!<syntax:*>',
    ],
    [
        '# Title\n> a\n>> *b*\nplain',
        '<syntax:# ><h1:Title>\n<syntax:>><blockquote: a\n><syntax:>>><blockquote: ><syntax:*><blockquote:b><syntax:*>\nplain',
    ],
    ['*open', '*open'],
])('finds the markup of %j', (text, expected) => {
    expect(show(text)).toBe(expected);
    // The parts joined must give the text back, so no character may be lost, doubled or moved,
    // signs and line breaks included.
    expect(
        findMarkup(text)
            .map((part) => part.text)
            .join(''),
    ).toBe(text);
});
