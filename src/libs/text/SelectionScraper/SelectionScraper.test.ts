/*
 * Selects parts of a drawn page and checks the comment HTML that getCurrentSelection makes of
 * them. Each test puts its own markup into the document body and replaces the global getSelection,
 * so the scraper works on a real range inside a mocked selection. Two tests also send the result
 * through the parser, as pasting or copying would.
 */
import {afterEach, expect, test, vi} from 'vitest';
import {Parser} from '@src/libs/text/Parser';
import {tidyPastedHtml} from '@src/libs/text/tidyPastedHtml';
import {getCurrentSelection} from '.';

/**
 * Selects from the start of one element's text to the end of another's. Offsets count within the
 * first child, so both elements must begin with a text node, and the end element should hold
 * nothing else.
 */
function select(html: string, startID: string, endID = startID, setEnd?: (range: Range, end: Element) => void) {
    document.body.innerHTML = html;
    const range = document.createRange();
    const [start, end] = [startID, endID].map((id) => document.querySelector(`#${id}`)!);
    range.setStart(start!.firstChild!, 0);
    (setEnd ?? ((target, element) => target.setEnd(element.firstChild!, element.textContent.length)))(range, end!);
    vi.spyOn(globalThis, 'getSelection').mockReturnValue({rangeCount: 1, getRangeAt: () => range} as unknown as Selection);
}

// Puts the real getSelection back, so that no range outlives its test.
afterEach(() => vi.restoreAllMocks());

test('turns drawn elements back into those of the comment', () => {
    const hidden = '<span data-selection-scrapper-hidden-element="true">10:45</span>';
    // The range lies within the blockquote, which is therefore copied around it. The inner div has
    // no test ID and a single child, so it is dropped.
    select(
        `<span data-testid="blockquote"><div><span id="a" data-testid="strong" class="x">5 &lt; 6</span></div>${hidden}<a id="b" href="https://b.com" onclick="boo()">link</a></span>`,
        'a',
        'b',
    );
    expect(getCurrentSelection()).toBe('<blockquote><strong>5 &lt; 6</strong><a href="https://b.com">link</a></blockquote>');
});

test('each message, name and time stands on a line of its own, also where it is pasted with its formatting', () => {
    // Only breaks followed by two or more blanks are taken out, so those within the message and
    // the code block stay.
    select(
        `<div data-testid="list">
        <div><div><div><span id="a">Ann Lee</span></div><span>10:45</span></div><div><span>First line\nSecond line</span></div></div>
        <div><div><span><pre>code\nmore\n</pre></span></div></div>
        <div><div><span id="b">Order A</span></div></div></div>`.replaceAll(/\n {2,}/g, ''),
        'a',
        'b',
    );
    const html = getCurrentSelection();
    const lines = ['Ann Lee', '10:45', 'First line', 'Second line', 'code', 'more', 'Order A'];
    expect(Parser.htmlToText(html).split('\n')).toEqual(lines);
    const pasted = new DOMParser().parseFromString(html, 'text/html');
    // The two code lines gain a fence above and below; the others stay the same.
    expect(Parser.htmlToMarkdown(tidyPastedHtml(pasted)).split('\n')).toEqual(lines.toSpliced(4, 2, '```', 'code', 'more', '```'));
});

test('a part of a mention is a mention', () => {
    // The range lies in a text node, so wrapping starts at its parent, the mention itself.
    select('<div><span id="a" data-testid="mention-user">@ann@firm.com</span></div>', 'a');
    expect(getCurrentSelection()).toBe('<mention-user>@ann@firm.com</mention-user>');
    select('<a id="a" data-testid="mention-report" href="/r/9">#admins</a>', 'a');
    expect(Parser.htmlToMarkdown(getCurrentSelection())).toBe('#admins');
});

test('the element at whose start the selection ends is left out', () => {
    // The end moves from offset 0 of the text to before the second paragraph. Otherwise an empty
    // em would follow.
    select('<p id="a" data-testid="em">one</p><p id="b" data-testid="em">two</p>', 'a', 'b', (range, end) =>
        range.setEnd(end.firstChild!, 0),
    );
    expect(getCurrentSelection()).toBe('<em>one</em>');
});

test('nothing selected gives nothing', () => {
    vi.spyOn(globalThis, 'getSelection').mockReturnValue(null);
    expect(getCurrentSelection()).toBe('');
});
