/*
 * Pins down how message HTML becomes a drawing, how files are numbered and how link previews are
 * chosen and sized. All of it runs on plain functions, with no component rendered.
 */
import {expect, test} from 'vitest';
import {getShownPreviews, getPreviewWidth} from '../item/LinkPreviewer';
import {addAttachmentIDsToHtml} from '@src/libs/files/addAttachmentIDsToHtml';
import {getFragmentDrawing} from './commentHTML';

// Each row holds the HTML, the options and the expected part of the drawing. Since toMatchObject
// checks just the listed keys, isOnlyEmojis is not compared.
test.each([
    ['plain<br />lines', {}, {text: 'plain\nlines'}],
    ['5 &lt; 6', {}, {text: '5 < 6'}],
    ['a <emoji>👍</emoji> b', {}, {text: 'a 👍 b'}],
    ['<strong>b</strong>', {}, {html: '<strong>b</strong>'}],
    ['<pre>a:\n  b</pre>', {}, {html: '<pre>a:\n  b</pre>'}],
    ['<emoji>👍</emoji><emoji>🔥</emoji>', {}, {html: '<emoji islarge>👍</emoji><emoji islarge>🔥</emoji>'}],
    ['<emoji>👍</emoji>', {styleAsDeleted: true}, {text: '👍'}],
    ['<em>a</em> <emoji>👍</emoji>', {}, {html: '<em>a</em> <emoji ismedium>👍</emoji>'}],
    ['<em>a</em>', {styleAsDeleted: true, styleAsMuted: true}, {html: '<muted-text><del><em>a</em></del></muted-text>'}],
])('%s is drawn as text or as HTML', (html, options, expected) => {
    expect(getFragmentDrawing({html}, options)).toMatchObject(expected);
});

// The mark follows the deletion markup instead of sitting inside it, and carries its own deleted
// attribute.
test('marks an edited message with markup at its end', () => {
    expect(getFragmentDrawing({html: '<em>a</em>', isEdited: true}, {}).html).toBe('<em>a</em><edited ></edited>');
    expect(getFragmentDrawing({html: '<em>a</em>', isEdited: true}, {styleAsDeleted: true}).html).toMatch(/<edited deleted><\/edited>$/);
});

// The link between the two files takes no number, so the video gets 7_2.
test('files know their message, links do not', () => {
    const html = '<img src="a" data-tallivo-source="a" /><a href="b">b</a><video data-tallivo-source="c"></video>';
    expect(addAttachmentIDsToHtml(html, '7').match(/data-attachment-id="\w+"/g)).toEqual([
        'data-attachment-id="7_1"',
        'data-attachment-id="7_2"',
    ]);
});

// A preview without an address is dropped, and of two with the same address the first stays. A
// limit of 0 means none. The tall picture is narrowed to 90, the wide one to 340, and the small
// one keeps its 100.
test('shows each address once and pictures within bounds', () => {
    const previews = [{url: 'a', title: '1'}, {title: 'none'}, {url: 'a', title: '2'}, {url: 'b'}];
    expect(getShownPreviews(previews)).toEqual([{url: 'a', title: '1'}, {url: 'b'}]);
    expect(getShownPreviews(previews, 1)).toHaveLength(1);
    expect(getShownPreviews(previews, 0)).toHaveLength(0);
    expect([getPreviewWidth(400, 800), getPreviewWidth(1000, 200), getPreviewWidth(100, 50)]).toEqual([90, 340, 100]);
});
