/*
 * Shows one page of a document as a canvas with a layer of text over it, but only while the page
 * is near the visible area. An observer on the frame sets isNear, which leads to fetching the
 * page, and once the page is there an effect calls drawPage. The frame keeps its size throughout,
 * so scrolling stays steady while the contents come and go.
 */
import {TextLayer} from 'pdfjs-dist/legacy/build/pdf.mjs';
import type {PDFDocumentProxy, PDFPageProxy} from 'pdfjs-dist';
import {useEffect, useRef, useState} from 'react';
import Log from '@src/libs/diagnostics/Log';
import {colors} from '@src/styles';
import './pdf-view.css';

interface PDFPageProps {
    document: PDFDocumentProxy;
    /**
     * Counts from 1, as getPage does.
     */
    number: number;
    width: number;
    /** Height by width, until the page has been read. */
    expectedRatio: number;
}

/** Pages are drawn a little before they scroll into view, and forgotten when they are far away. */
const MARGIN = '800px 0px';

/** Draws a page and its text. Gives the way to stop. */
function drawPage(page: PDFPageProxy, canvas: HTMLCanvasElement, text: HTMLElement, width: number) {
    // A page 600 wide at scale 1, shown at a width of 900, gets a scale of 1.5.
    const scale = width / page.getViewport({scale: 1}).width;
    const viewport = page.getViewport({scale});
    // Canvas pixels for each CSS pixel, at most 2, as memory grows with the square: a 900 wide
    // page on a screen of ratio 3 gets 1800 pixels across, not 2700.
    const density = Math.min(window.devicePixelRatio || 1, 2);
    canvas.width = Math.floor(viewport.width * density);
    canvas.height = Math.floor(viewport.height * density);
    // The same element serves again when the width changes, so the old text has to go first or it
    // would stay beneath the new.
    text.replaceChildren();
    text.style.setProperty('--total-scale-factor', String(scale));
    text.style.setProperty('--scale-round-x', '1px');
    text.style.setProperty('--scale-round-y', '1px');
    const drawing = page.render({canvas, viewport, transform: [density, 0, 0, density, 0, 0]});
    const textLayer = new TextLayer({textContentSource: page.streamTextContent(), container: text, viewport});
    // Stopping rejects these promises too. Errors named as a cancel or abort are expected when the
    // page scrolls away or is resized, and aren't logged.
    Promise.all([drawing.promise, textLayer.render()]).catch((error: unknown) => {
        if (!(error instanceof Error && /Cancel|Abort/.test(error.name))) {
            Log.hmmm('[PDFView] A page cannot be drawn', {error});
        }
    });
    return () => {
        drawing.cancel();
        textLayer.cancel();
    };
}

export function PDFPage({document, number, width, expectedRatio}: PDFPageProps) {
    const frame = useRef<HTMLDivElement>(null);
    const canvas = useRef<HTMLCanvasElement>(null);
    const text = useRef<HTMLDivElement>(null);
    const [isNear, setIsNear] = useState(false);
    const [page, setPage] = useState<PDFPageProxy>();

    useEffect(() => {
        const observer = new IntersectionObserver(([entry]) => setIsNear(!!entry?.isIntersecting), {rootMargin: MARGIN});
        if (frame.current) {
            observer.observe(frame.current);
        }
        return () => observer.disconnect();
    }, []);
    useEffect(() => {
        // A page that arrives after the frame has moved away is dropped. One already fetched stays
        // in state, so it can be drawn at once on return.
        let isWanted = isNear;
        if (isNear) {
            document.getPage(number).then(
                (found) => (isWanted ? setPage(found) : undefined),
                (error: unknown) => Log.hmmm('[PDFView] A page is missing', {error}),
            );
        }
        return () => {
            isWanted = false;
        };
    }, [document, number, isNear]);
    // The canvas is mounted by the same change of isNear, so its ref is set by now. The function
    // from drawPage serves as cleanup: a new width stops the old drawing before the next begins.
    useEffect(
        () => (isNear && page && canvas.current && text.current ? drawPage(page, canvas.current, text.current, width) : undefined),
        [isNear, page, width],
    );

    const viewport = page?.getViewport({scale: 1});
    // The page's own proportions replace the expected ones once known, as pages of one document
    // can differ.
    const ratio = viewport ? viewport.height / viewport.width : expectedRatio;
    return (
        <div
            ref={frame}
            role="group"
            aria-label={`${number} / ${document.numPages}`}
            style={{position: 'relative', width, height: width * ratio, flexShrink: 0, backgroundColor: colors.white}}
        >
            {isNear && (
                <>
                    <canvas ref={canvas} aria-hidden style={{display: 'block', width: '100%', height: '100%'}} />
                    <div ref={text} className="pdf-text" />
                </>
            )}
        </div>
    );
}
