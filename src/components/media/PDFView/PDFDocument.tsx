/*
 * Loads a PDF and shows one of four things: a failure notice, the password form, a loading
 * indicator, or the pages with a zoom button. An effect opens the document through openPDF and
 * reads its first page for the proportions, then hands the result to handleLoaded or handleError,
 * whose state decides the branch. A protected document takes a detour: the reader's password
 * callback fills passwordRequest, and the form answers through its submit function. Raising
 * attempt runs the effect again. PDFPage draws the single pages at the width worked out here.
 */
import type {PDFDocumentProxy} from 'pdfjs-dist';
import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Log from '@src/libs/diagnostics/Log';
import {AttachmentOfflineIndicator} from '../AttachmentOfflineIndicator';
import {Button} from '@src/components/controls/Button';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {openPDF} from './openPDF';
import {PDFPage} from './PDFPage';
import {PDFPasswordForm} from './PDFPasswordForm';

export interface PDFViewProps {
    sourceURL: string;
    fileName?: string;
    isFocused?: boolean;
    onLoadComplete?: () => void;
    /**
     * Called for each attempt that fails, so a retry that fails too reports again.
     */
    onLoadError?: () => void;
}

interface PasswordRequest {
    submit: (password: string) => void;
    isWrong: boolean;
    /**
     * True from sending a password until the reader answers. A wrong one brings a new request with
     * isWrong true and isTried false, which turns the spinner into an error.
     */
    isTried: boolean;
}

const MAX_PAGE_WIDTH = 900;
const PADDING = 16;
/**
 * Height by width, used when the first page gives a ratio of 0 or NaN.
 */
const A4_RATIO = Math.SQRT2;
const ZOOM = 2;

/** The pages of a document, one below the other. */
export default function PDFDocument({sourceURL, fileName = '', isFocused = true, onLoadComplete, onLoadError}: PDFViewProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [attempt, setAttempt] = useState(0);
    const [pdf, setPDF] = useState<{document: PDFDocumentProxy; ratio: number}>();
    const [hasFailed, setHasFailed] = useState(false);
    const [passwordRequest, setPasswordRequest] = useState<PasswordRequest>();
    const [width, setWidth] = useState(0);
    const [zoom, setZoom] = useState(1);
    const pages = useRef<HTMLDivElement>(null);
    // The zoom that the current scroll position belongs to. It starts equal to zoom, so the first
    // run of the effect below moves nothing.
    const shownZoom = useRef(zoom);
    // Runs after the pages have their new size but before the browser paints, so no jump is seen.
    // With scrollTop 300 and a clientHeight of 600 the middle is 600; going from zoom 1 to 2 gives
    // 600 * 2 / 1 - 300 = 900. Sideways the view is simply centred.
    useLayoutEffect(() => {
        const element = pages.current;
        if (element && shownZoom.current !== zoom) {
            // What was in the middle stays there
            const middle = element.scrollTop + element.clientHeight / 2;
            element.scrollTop = (middle * zoom) / shownZoom.current - element.clientHeight / 2;
            element.scrollLeft = (element.scrollWidth - element.clientWidth) / 2;
            shownZoom.current = zoom;
        }
    }, [zoom]);

    // An effect event sees the latest callbacks without being a dependency. If the loading effect
    // depended on onLoadComplete, a parent that passes a new function on each render would make
    // the document load again and again.
    const handleLoaded = useEffectEvent((document: PDFDocumentProxy, ratio: number) => {
        setPasswordRequest(undefined);
        setPDF({document, ratio});
        onLoadComplete?.();
    });
    const handleError = useEffectEvent((error: unknown) => {
        Log.hmmm('[PDFView] The document cannot be read', {error});
        setHasFailed(true);
        onLoadError?.();
    });
    useEffect(() => {
        let isWanted = true;
        const task = openPDF(sourceURL, (submit, isWrong) => setPasswordRequest({submit, isWrong, isTried: false}));
        const load = async () => {
            const document = await task.promise;
            // Page numbers start at 1. A first page that can't be read fails the whole load, as
            // the rejection goes the same way as one from the task.
            const {width: pageWidth, height} = (await document.getPage(1)).getViewport({scale: 1});
            return {document, ratio: height / pageWidth};
        };
        load().then(
            ({document, ratio}) => (isWanted ? handleLoaded(document, ratio) : undefined),
            (error: unknown) => (isWanted ? handleError(error) : undefined),
        );
        // Destroying a task that is still loading rejects its promise. The flag keeps that
        // rejection, and a result that comes too late, from changing the state for a newer address
        // or attempt.
        return () => {
            isWanted = false;
            void task.destroy();
        };
    }, [sourceURL, attempt]);

    // The address stays the same, so it is the changed attempt that makes the effect open the
    // document anew.
    const retry = () => {
        setHasFailed(false);
        setAttempt(attempt + 1);
    };
    // Coming back online repeats a failed load by itself; a document that is loading or shown is
    // left alone.
    useNetwork({onReconnect: () => (hasFailed ? retry() : undefined)});

    // The order of these branches matters: a failure wins over an open password request, and that
    // wins over the loading indicator.
    if (hasFailed) {
        return isOffline ? (
            <View style={[styles.flex1, styles.pRelative]}>
                <AttachmentOfflineIndicator />
            </View>
        ) : (
            <View role="alert" style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap4]}>
                <Text style={styles.notFoundTextHeader}>{translate('attachmentView.failedToLoadPDF')}</Text>
                <Button text={translate('attachmentView.retry')} onPress={retry} />
            </View>
        );
    }
    if (passwordRequest) {
        const {submit, isWrong, isTried} = passwordRequest;
        return (
            <PDFPasswordForm
                isFocused={isFocused}
                isPasswordInvalid={isWrong && !isTried}
                shouldShowLoadingIndicator={isTried}
                onPasswordUpdated={() => setPasswordRequest({submit, isWrong: false, isTried: false})}
                onSubmit={(password) => {
                    // Keeps the same submit function and marks the request as tried before the
                    // password goes out, so the form shows its spinner until the reader replies.
                    setPasswordRequest({submit, isWrong: false, isTried: true});
                    submit(password);
                }}
            />
        );
    }
    if (!pdf) {
        return (
            <View style={[styles.flex1, styles.pRelative]}>
                <FullScreenLoadingIndicator iconSize={CONST.ACTIVITY_INDICATOR_SIZE.LARGE} style={{backgroundColor: 'transparent'}} />
            </View>
        );
    }
    // A width of 1200 gives min(900, 1168) = 900, or 1800 when zoomed; a width of 400 gives 368 or
    // 736. Before the first layout the width is 0 and this is -32, so no pages are rendered yet.
    const pageWidth = Math.min(MAX_PAGE_WIDTH, width - 2 * PADDING) * zoom;
    return (
        <View style={[styles.flex1, styles.pRelative, {minHeight: 0}]}>
            <View
                ref={pages}
                role="document"
                accessibilityLabel={fileName}
                // The arrow keys scroll what has the focus
                tabIndex={0}
                className="focus-inside"
                onLayout={({nativeEvent: {layout}}) => setWidth(layout.width)}
                style={[
                    styles.flex1,
                    styles.gap3,
                    styles.highlightBG,
                    {minHeight: 0, overflow: 'auto', alignItems: 'safe center', padding: PADDING},
                ]}
            >
                {pageWidth > 0 &&
                    Array.from({length: pdf.document.numPages}, (_, index) => (
                        <PDFPage
                            key={index}
                            document={pdf.document}
                            number={index + 1}
                            width={pageWidth}
                            expectedRatio={pdf.ratio || A4_RATIO}
                        />
                    ))}
            </View>
            <View style={[styles.pAbsolute, styles.cardBG, styles.borderRadiusNormal, {right: 16, bottom: 16, padding: 8}]}>
                <HeaderButton icon={icons['zoom-in']} label={translate('common.zoom')} onPress={() => setZoom(zoom === 1 ? ZOOM : 1)} />
            </View>
        </View>
    );
}
