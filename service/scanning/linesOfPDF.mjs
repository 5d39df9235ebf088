/** The thread in which `readReceipt.ts` has PDFs read. It starts without the loader of the service, so this is plain JavaScript. */
import {parentPort} from 'node:worker_threads';
import {groupBy, sortBy} from 'es-toolkit';
import {getDocument} from 'pdfjs-dist/legacy/build/pdf.mjs';
import 'pdfjs-dist/legacy/build/pdf.worker.mjs';

const MOST_PAGES = 5;
/** In letters. No receipt says as much, and the service looks through all of it. */
const LONGEST_TEXT = 200_000;
/** In bytes. The limits of a thread don't count its buffers, into which a small file can unpack without end. */
const MOST_UNPACKED = 256_000_000;

let unpacked = 0;
globalThis.Uint8Array = new Proxy(Uint8Array, {
    construct(target, parameters, newTarget) {
        unpacked += typeof parameters[0] === 'number' ? parameters[0] : 0;
        if (unpacked > MOST_UNPACKED) {
            throw new RangeError('The file unpacks to too much');
        }
        return Reflect.construct(target, parameters, newTarget);
    },
});
// It would unpack out of sight
delete globalThis.DecompressionStream;

/** Within a Chinese or Japanese word the font may change, and many files hold 日 as the radical that looks like it. */
const joinPieces = (pieces) =>
    pieces
        .map(({text, x}, index) => (x - pieces[index - 1]?.end < 1 ? '\n' : ' ') + text)
        .join('')
        .replace(/[\u2F00-\u2FD5]/g, (radical) => radical.normalize('NFKC'))
        .replace(/(?<=\p{sc=Han})\n(?=\p{sc=Han})/gu, '');

async function linesOfPDF(data) {
    unpacked = 0;
    const task = getDocument({data, verbosity: 0});
    try {
        const document = await task.promise;
        const lines = [];
        for (let number = 1; number <= Math.min(document.numPages, MOST_PAGES); number++) {
            const {items} = await (await document.getPage(number)).getTextContent();
            const pieces = items.flatMap((item) => {
                const [x = 0, y = 0] = item.transform?.slice(4).map(Number) ?? [];
                return 'str' in item ? [{text: item.str, x, end: x + item.width, y: Math.round(y)}] : [];
            });
            const rows = Object.values(groupBy(pieces, ({y}) => y)).sort(([one], [other]) => (other?.y ?? 0) - (one?.y ?? 0));
            for (const row of rows) {
                const line = joinPieces(sortBy(row, ['x']));
                lines.push(line.replace(/\s+/g, ' ').trim());
            }
        }
        return lines;
    } finally {
        await task.destroy();
    }
}

// What a damaged file leaves behind must not end the reading of the next one
process.on('unhandledRejection', () => undefined);

/** Answers with the lines, or with nothing when they are too much. */
parentPort.on('message', async (data) => {
    // A damaged or locked file is one that can't be read.
    const lines = await linesOfPDF(data).catch(() => []);
    parentPort.postMessage(unpacked > MOST_UNPACKED || lines.join('\n').length > LONGEST_TEXT ? undefined : lines);
});
parentPort.postMessage('ready');
