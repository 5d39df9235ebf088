import Log from '@src/libs/diagnostics/Log';

const report = (error: unknown) => Log.warn('[Clipboard] Nothing was copied', {error: String(error)});

const canSetHtml = () => typeof ClipboardItem !== 'undefined' && typeof navigator.clipboard?.write === 'function';

/** Other programs read HTML without knowing our mentions: they ignore the "/>" and swallow the text that follows. */
function closeMentions(html: string): string {
    return html
        .replace(/<mention-report\s+reportID="(\d+)"\s*\/>/gi, '<mention-report reportID="$1"></mention-report>')
        .replace(/<mention-user\s+accountID="(\d+)"\s*\/>/gi, '<mention-user accountID="$1"></mention-user>');
}

const KEPT_BLANKS: Record<string, string | undefined> = {' ': '&nbsp;', '\t': '&nbsp;&nbsp;&nbsp; '};

/** Outside code blocks, HTML has no tabs, no blanks at the start of a line, and never two in a row. */
function keepBlanks(html: string): string {
    return html.replace(/<pre\b[^]*?<\/pre>|<[^>]*>|\t|(?<=<br ?\/?>|\t) | (?= )/g, (part) => KEPT_BLANKS[part] ?? part);
}

/** Puts things on the system's clipboard. */
export const Clipboard = {
    setString(text: string) {
        navigator.clipboard.writeText(text).catch(report);
    },

    /** Whether HTML can be copied beside its plain text. */
    canSetHtml,

    setHtml(html: string, text: string) {
        if (!html || !text) {
            return;
        }
        if (!canSetHtml()) {
            throw new Error('clipboard.write is not supported on this platform, thus HTML cannot be copied.');
        }
        const item = new ClipboardItem({
            'text/html': new Blob([keepBlanks(closeMentions(html))], {type: 'text/html'}),
            'text/plain': new Blob([text], {type: 'text/plain'}),
        });
        navigator.clipboard.write([item]).catch(report);
    },
};
