/*
 * Sends a message from markdown to HTML, onto a stubbed clipboard, and back through the clean-up
 * of pasted HTML, and expects its blanks to survive.
 */
import {afterEach, expect, it, vi} from 'vitest';
import {Parser} from '@src/libs/text/Parser';
import {tidyPastedHtml} from '@src/libs/text/tidyPastedHtml';
import {Clipboard} from './Clipboard';

afterEach(() => vi.unstubAllGlobals());

it('keeps the blanks of a message for programs that read HTML', async () => {
    const write = vi.fn<(items: Array<{data: Record<string, Blob>}>) => Promise<void>>(() => Promise.resolve());
    vi.stubGlobal(
        'ClipboardItem',
        class {
            constructor(readonly data: Record<string, Blob>) {}
        },
    );
    vi.stubGlobal('navigator', {clipboard: {write}});

    const message = '- one\n  - two  or  *three*\n\t four\n```\nif a:\n    b\n```';
    const html = Parser.replace(message);
    Clipboard.setHtml(html, Parser.htmlToText(html));
    const copied = (await write.mock.calls[0]?.[0][0]?.data['text/html']?.text()) ?? '';
    // The tab comes back as four blanks, because copying writes it as three non-breaking spaces
    // and a plain one.
    expect(Parser.htmlToMarkdown(tidyPastedHtml(new DOMParser().parseFromString(copied, 'text/html')))).toBe(message.replace('\t', '    '));
});
