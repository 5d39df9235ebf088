import {Clipboard} from '@src/libs/platform/Clipboard';
import {Parser} from './Parser';
import {getCurrentSelection} from './SelectionScraper';

/** Copies what is selected in a conversation with its formatting, and as plain text for programs that know none. */
export function copySelectionToClipboard() {
    const html = getCurrentSelection();
    if (!html) {
        return;
    }
    if (Clipboard.canSetHtml()) {
        Clipboard.setHtml(html, Parser.htmlToText(html));
    } else {
        Clipboard.setString(Parser.htmlToMarkdown(html));
    }
}
