import {useEffect, useEffectEvent} from 'react';
import type {RefObject} from 'react';
import CONST from '@src/constants/CONST';
import {isStandaloneURL, Parser, toMarkdownLink} from '@src/libs/text/Parser';
import {pasteText} from '@src/libs/text/pasteText';
import type {TextField} from '@src/libs/text/pasteText';
import {tidyPastedHtml} from '@src/libs/text/tidyPastedHtml';

/** One character more than a comment may have, so that its writer learns that it is too long. */
const DEFAULT_MAX_LENGTH = CONST.MAX_COMMENT_LENGTH + 1;

function getSelectedText({value, selectionStart, selectionEnd}: TextField): string {
    return value.slice(selectionStart ?? 0, selectionEnd ?? 0);
}

/** The markdown of copied HTML. Nothing when that stands for plain text: emoji copied as pictures, and what the composer itself copies. */
function readMarkdown(html: string): string {
    const document = new DOMParser().parseFromString(html, 'text/html');
    const image = document.querySelector('img');
    if (html.startsWith('<p dir="ltr">') || (image?.src && image.dataset.stringifyType === 'emoji')) {
        return '';
    }
    return Parser.htmlToMarkdown(tidyPastedHtml(document)).replace(/\n+$/, '');
}

/**
 * Pastes into a message as markdown: formatted text keeps its formatting, an address pasted over words makes them a link.
 * `beforePaste` tells whether it took the paste for itself, as for files.
 */
export function useHtmlPaste(
    input: RefObject<TextField | null>,
    beforePaste?: (event: ClipboardEvent) => boolean,
    shouldListenToPage = false,
    maxLength: number = DEFAULT_MAX_LENGTH,
) {
    const handlePastePlainText = (event: ClipboardEvent) => {
        const text = event.clipboardData?.getData('text/plain') || event.clipboardData?.getData('text/uri-list');
        const field = input.current;
        if (!text || !field) {
            return;
        }
        const selected = getSelectedText(field);
        pasteText(field, selected && isStandaloneURL(text) ? toMarkdownLink(selected, text) : text, maxLength);
    };

    const handlePaste = (event: ClipboardEvent) => {
        const field = input.current;
        if (!field || beforePaste?.(event) || document.activeElement !== field) {
            return;
        }
        event.preventDefault();
        const markdown = readMarkdown(event.clipboardData?.getData('text/html') ?? '');
        if (markdown.trim() === '' || (getSelectedText(field) && isStandaloneURL(markdown))) {
            handlePastePlainText(event);
        } else {
            pasteText(field, markdown, maxLength);
        }
    };

    const handlePagePaste = useEffectEvent(handlePaste);
    useEffect(() => {
        if (!shouldListenToPage) {
            return undefined;
        }
        const listener = (event: ClipboardEvent) => handlePagePaste(event);
        document.addEventListener('paste', listener, true);
        return () => document.removeEventListener('paste', listener, true);
    }, [shouldListenToPage]);

    return {handlePaste, handlePastePlainText};
}
