import {getDocument, GlobalWorkerOptions, PasswordResponses} from 'pdfjs-dist/legacy/build/pdf.mjs';
import type {PDFDocumentLoadingTask} from 'pdfjs-dist';

export {InvalidPDFException} from 'pdfjs-dist/legacy/build/pdf.mjs';

/**
 * The reader, which works beside the page, and what single documents need besides: fonts that they don't bring along, letters of far-off
 * languages, and scanners' formats.
 */
const extras = import.meta.glob<string>(
    [
        '/node_modules/pdfjs-dist/{cmaps,standard_fonts,wasm}/*.{bcmap,pfb,ttf,wasm}',
        '/node_modules/pdfjs-dist/legacy/build/pdf.worker.min.mjs',
    ],
    {
        query: '?url&no-inline',
        import: 'default',
        eager: true,
    },
);
const extrasByName = new Map(Object.entries(extras).map(([path, address]) => [path.slice(path.lastIndexOf('/') + 1), address]));

GlobalWorkerOptions.workerSrc = extrasByName.get('pdf.worker.min.mjs') ?? '';

class ExtrasFactory {
    async fetch({filename}: {filename: string}): Promise<Uint8Array> {
        const address = extrasByName.get(filename);
        const response = address ? await fetch(address) : undefined;
        if (!response?.ok) {
            throw new Error(`Nothing called ${filename} comes with the client`);
        }
        return new Uint8Array(await response.arrayBuffer());
    }
}

/** Starts to read a document. It runs no scripts, and its forms send nothing. */
export function openPDF(
    address: string,
    onPassword: (submit: (password: string) => void, isWrong: boolean) => void,
): PDFDocumentLoadingTask {
    const task = getDocument({
        url: address,
        BinaryDataFactory: ExtrasFactory,
        // The names count, not the folders
        cMapUrl: '/',
        standardFontDataUrl: '/',
        wasmUrl: '/',
        useWorkerFetch: false,
        isEvalSupported: false,
        enableXfa: false,
    });
    task.onPassword = (submit: (password: string) => void, reason: number) => {
        onPassword(submit, reason === PasswordResponses.INCORRECT_PASSWORD);
    };
    return task;
}
