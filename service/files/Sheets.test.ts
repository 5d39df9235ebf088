// @vitest-environment node
import {expect, test} from 'vitest';
import {drawPDF, FULL_WIDTH} from './Sheets';

async function readBack(bytes: Uint8Array): Promise<string> {
    const {getDocument} = await import('pdfjs-dist/legacy/build/pdf.mjs');
    // pdf.js may take over the buffer it is given, so it gets a copy: the test still measures
    // `bytes.length` afterwards, and a detached array would say 0.
    const page = await (await getDocument({data: bytes.slice(), verbosity: 0}).promise).getPage(1);
    const {items} = await page.getTextContent();
    return items.map((item) => ('str' in item ? item.str : '')).join('');
}

test.each([
    ['Café 12 €', 'Café 12 €', 5000],
    ['Usługi, Łódź', 'Usługi, Łódź', 50_000],
    ['駅前ホテル 出租车', '駅前ホテル 出租车', 50_000],
    ['Cafe\u0301 ﾅ 🚆', 'Café ナ ?', 50_000],
])('a document says "%s", and takes no more of a font than it needs', async (text, written, mostBytes) => {
    const bytes = await drawPDF('Trip', (sheets) => sheets.row([{text, width: FULL_WIDTH}]));
    // The title row is drawn first and the items are joined without a separator, so `Trip` stands
    // directly before the text.
    expect(await readBack(bytes)).toBe(`Trip${written}`);
    expect(bytes.length).toBeLessThan(mostBytes);
});
