import {decodeHTML} from 'entities/decode';

/** Turns entities into the characters that they stand for, once: "&amp;lt;" becomes "&lt;". */
export function htmlDecode(html: string): string {
    return html.includes('&') ? decodeHTML(html) : html;
}
