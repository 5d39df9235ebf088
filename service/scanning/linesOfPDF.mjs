/** The thread in which `readReceipt.ts` has PDFs read. It starts without the loader of the service, so this is plain JavaScript. */
import {parentPort} from 'node:worker_threads';
import {groupBy, sortBy} from 'es-toolkit';
import {getDocument} from 'pdfjs-dist/legacy/build/pdf.mjs';

const MOST_PAGES = 5;
/** In letters. No receipt says as much, and the service looks through all of it. */
const LONGEST_TEXT = 200_000;

async function linesOfPDF(data) {
    const task = getDocument({data, verbosity: 0});
    try {
        const document = await task.promise;
        const lines = [];
        for (let number = 1; number <= Math.min(document.numPages, MOST_PAGES); number++) {
            const {items} = await (await document.getPage(number)).getTextContent();
            const pieces = items.flatMap((item) =>
                'str' in item ? [{text: item.str, x: Number(item.transform[4]), y: Math.round(Number(item.transform[5]))}] : [],
            );
            const rows = Object.values(groupBy(pieces, ({y}) => y)).sort(([one], [other]) => (other?.y ?? 0) - (one?.y ?? 0));
            for (const row of rows) {
                const words = sortBy(row, ['x']).map(({text}) => text);
                lines.push(words.join(' ').replace(/\s+/g, ' ').trim());
            }
        }
        return lines.join('').length > LONGEST_TEXT ? [] : lines;
    } finally {
        await task.destroy();
    }
}

parentPort.on('message', async (data) => {
    // A damaged or locked file is one that can't be read.
    parentPort.postMessage(await linesOfPDF(data).catch(() => []));
});
