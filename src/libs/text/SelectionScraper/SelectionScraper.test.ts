import {afterEach, expect, test, vi} from 'vitest';
import {Parser} from '@src/libs/text/Parser';
import {getCurrentSelection} from '.';

function select(html: string, startID: string, endID = startID, setEnd?: (range: Range, end: Element) => void) {
    document.body.innerHTML = html;
    const range = document.createRange();
    const [start, end] = [startID, endID].map((id) => document.querySelector(`#${id}`)!);
    range.setStart(start!.firstChild!, 0);
    (setEnd ?? ((target, element) => target.setEnd(element.firstChild!, element.textContent.length)))(range, end!);
    vi.spyOn(globalThis, 'getSelection').mockReturnValue({rangeCount: 1, getRangeAt: () => range} as unknown as Selection);
}

afterEach(() => vi.restoreAllMocks());

test('turns drawn elements back into those of the comment', () => {
    const hidden = '<span data-selection-scrapper-hidden-element="true">10:45</span>';
    select(
        `<div data-testid="message"><div><span id="a" data-testid="strong" class="x">5 &lt; 6</span></div>${hidden}<a id="b" href="https://b.com" onclick="boo()">link</a></div>`,
        'a',
        'b',
    );
    expect(getCurrentSelection()).toBe('<div><strong>5 &lt; 6</strong><a href="https://b.com">link</a></div>');
});

test('a part of a mention is a mention', () => {
    select('<div><span id="a" data-testid="mention-user">@ann@firm.com</span></div>', 'a');
    expect(getCurrentSelection()).toBe('<mention-user>@ann@firm.com</mention-user>');
    select('<a id="a" data-testid="mention-report" href="/r/9">#admins</a>', 'a');
    expect(Parser.htmlToMarkdown(getCurrentSelection())).toBe('#admins');
});

test('the element at whose start the selection ends is left out', () => {
    select('<p id="a" data-testid="em">one</p><p id="b" data-testid="em">two</p>', 'a', 'b', (range, end) =>
        range.setEnd(end.firstChild!, 0),
    );
    expect(getCurrentSelection()).toBe('<em>one</em>');
});

test('nothing selected gives nothing', () => {
    vi.spyOn(globalThis, 'getSelection').mockReturnValue(null);
    expect(getCurrentSelection()).toBe('');
});
