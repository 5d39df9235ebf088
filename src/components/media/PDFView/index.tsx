import {lazy, Suspense} from 'react';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {View} from '@src/components/controls/View';
import type {PDFViewProps} from './PDFDocument';

export type {PDFViewProps} from './PDFDocument';

// Reading documents takes more code than all the rest of a chat.
const PDFDocument = lazy(() => import('./PDFDocument'));

/** A PDF document; a protected one asks for its password. */
export function PDFView(props: PDFViewProps) {
    const styles = useThemeStyles();
    return (
        <Suspense
            fallback={
                <View style={[styles.flex1, styles.pRelative]}>
                    <FullScreenLoadingIndicator style={{backgroundColor: 'transparent'}} />
                </View>
            }
        >
            <PDFDocument {...props} />
        </Suspense>
    );
}
