/*
 * Checks what tidyPastedHtml and Parser together make of clipboard HTML from other programs. Each
 * case gives a name, the pasted HTML and the exact markdown expected. The HTML is parsed into a
 * document, tidied and then turned into markdown, so a change in either of the last two steps can
 * fail a case.
 */
import {expect, it} from 'vitest';
import {Parser} from './Parser';
import {tidyPastedHtml} from './tidyPastedHtml';

/**
 * The blanks after the sign sit inside the mso-list:Ignore span, so they go when the sign is
 * removed. What replaces them depends on the sign: "1." ends in a digit and a dot and stays as "1.
 * ", while "·" and "o" both become "- ".
 */
const SIGN = (sign: string) =>
    `<![if !supportLists]><b><span style='font-family:Symbol'><span style='mso-list:Ignore'>${sign}<span style='font:7.0pt "Times New Roman"'>&nbsp;&nbsp; </span></span></span></b><![endif]>`;

it.each([
    [
        'lists and empty lines of a word processor',
        `<html xmlns:o="urn:x"><head><style><!-- p {margin:0in} --></style></head><body lang=EN-US>\r\n<!--StartFragment--><p class=MsoNormal>Please
do:<o:p></o:p></p><p class=MsoNormal><o:p>&nbsp;</o:p></p><p style='mso-list:l0 level1 lfo1'>${SIGN('·')}<b>Book</b> a room<o:p></o:p></p>
<p style='mso-list:l0 level2 lfo1'>${SIGN('o')}with a view</p><p style='mso-list:l1 level1 lfo2'>${SIGN('1.')}Call</p><!--EndFragment-->\r\n</body></html>`,
        'Please do:\n\n- *Book* a room\n- with a view\n1. Call',
    ],
    [
        'styles and items in place of elements',
        `<meta charset='utf-8'><b style="font-weight:normal;"><ul><li><p><span style="font-weight:400;font-style:italic;">a</span></p><li><p><span
style="text-decoration:line-through;">b</span></p></ul></b>`,
        '- _a_\n- ~b~',
    ],
    [
        'lines and blanks that a style keeps',
        `<meta charset='utf-8'><span style="white-space-collapse: preserve;">if a:\n    b</span><div style="white-space: pre;"><div>  c</div>\n<div style="white-space: normal">d\n  e</div></div>`,
        'if a:\n    b\n  c\nd e',
    ],
    [
        'pictures that nobody else can see, and links that lead nowhere',
        `<p>a<img src="file:///C:/clip.png"><img src="cid:image001.png@01D" alt="x"><img src="https://e.com/open.gif" width="1" height="1"> <img alt="🙂" src="https://e.com/1f642.png"><a href="#n1">1</a> <a href="https://xn--exmple-cua.com/%C3%BC"><b>exämple.com/ü</b></a></p>`,
        'a 🙂1 exämple.com/ü',
    ],
    [
        'blocks that comments do not know',
        '<section>a</section><dl><dt>b</dt><dd>c</dd></dl>d<hr>e<a href="https://e.com/x"><h3>f</h3><div>g</div></a>',
        'a\nb\nc\nd\ne[f g](https://e.com/x)',
    ],
])('pastes %s', (_, html, markdown) => {
    // tidyPastedHtml changes the body it is given, so every case parses a document of its own.
    const document = new DOMParser().parseFromString(html, 'text/html');
    expect(Parser.htmlToMarkdown(tidyPastedHtml(document))).toBe(markdown);
});
