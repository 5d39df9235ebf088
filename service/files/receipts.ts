/*
 * Makes pictures for what has none: an expense's record becomes a drawn receipt, and a PDF becomes
 * a sheet with its first lines. Both are built as SVG text on a grid of 240 by 320, shown at three
 * times that size, and handed back as a stored file. A drawn receipt that passes through toPreview
 * comes out unchanged, since its type is not that of a PDF.
 */
import {escapeText} from '@commonkit/escapeText';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {StoredFile} from './Files';
import {fieldsAt, textOf} from '../store/records';
import {linesOfPDF} from '../scanning/readReceipt';
import {readsExpense} from '../store/reading';
import type {World} from '../store/World';

/** Draws the paper receipt of an expense that came without a photograph; the name is the transaction's ID and ".svg". It is its own preview. */
export function drawReceipt(world: World, name: string, viewerID: number): StoredFile | undefined {
    // Both "910.svg" and "910.svg.1024.jpg" lead to transaction 910, so the preview's address
    // draws the same receipt.
    const transactionID = name.replace(/\.svg(\.1024\.jpg)?$/, '');
    const key = `${LODEXKEYS.DARUZUZION.TRANSACTION}${transactionID}`;
    const isRead = readsExpense(world, viewerID, transactionID);
    // Whoever may not read the expense gets what the vault holds under their own ID. Without a
    // transactionID there, nothing is drawn.
    const transaction = fieldsAt(isRead ? world.view(viewerID, key) : world.vault.read(`${viewerID}`, key));
    if (!transaction.transactionID) {
        return undefined;
    }
    // The amount is in hundredths and may be negative: -1250 becomes 12.50.
    const amount = (Math.abs(Number(transaction.amount)) / 100).toFixed(2);
    // These texts go into markup, where a bare & or < would break the picture.
    const [merchant, category, date] = [transaction.merchant, transaction.category, transaction.created].map((text) =>
        escapeText(textOf(text)),
    );
    const lines = [96, 78, 88, 60].map((width, line) => `<rect x="28" y="${112 + line * 20}" width="${width}" height="6"/>`).join('');
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="960" viewBox="0 0 240 320" font-family="monospace" font-size="11" fill="#1d2a24">
<rect width="240" height="320" fill="#c9bfb3"/><path d="M20 16h200v288l-10-8-10 8-10-8-10 8-10-8-10 8-10-8-10 8-10-8-10 8-10-8-10 8-10-8-10 8-10-8-10 8-10-8-10 8-10-8-10 8z" fill="#fff"/>
<text x="120" y="48" text-anchor="middle" font-size="14" font-weight="bold">${merchant}</text>
<text x="120" y="66" text-anchor="middle">${date}</text><text x="120" y="84" text-anchor="middle">${category}</text>
<path d="M28 98h184M28 212h184" stroke="#1d2a24" stroke-dasharray="4 3"/><g fill="#9aa39c">${lines}</g>
<text x="28" y="240" font-weight="bold" font-size="14">TOTAL</text>
<text x="212" y="240" font-weight="bold" font-size="14" text-anchor="end">${textOf(transaction.currency)} ${amount}</text></svg>`;
    return {type: 'image/svg+xml', bytes: Buffer.from(svg)};
}

/**
 * As many as fit: the last of them stands at 28 + 23 * 12 = 304 of 320.
 */
const PREVIEW_LINES = 24;

/** A picture is its own preview. The local service can't paint a PDF, so its preview is a sheet with the first lines of its text. */
export async function toPreview(address: string, file: StoredFile | undefined): Promise<StoredFile | undefined> {
    if (file?.type !== 'application/pdf' || !address.endsWith('.1024.jpg')) {
        return file;
    }
    const lines = await linesOfPDF(file.bytes);
    // Empty lines go before the cut, so they use up none of the 24 places. XML forbids most
    // control characters, and one of them could keep the picture from opening.
    const texts = lines
        .filter(Boolean)
        .slice(0, PREVIEW_LINES)
        .map((line, position) => `<text x="16" y="${28 + position * 12}">${escapeText(line.replace(/\p{Cc}/gu, ''))}</text>`);
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="960" viewBox="0 0 240 320" font-family="sans-serif" font-size="8" fill="#1d2a24">
<rect width="240" height="320" fill="#fff"/>${texts.join('')}</svg>`;
    return {type: 'image/svg+xml', bytes: Buffer.from(svg)};
}
