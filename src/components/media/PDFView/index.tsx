import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {View} from '@src/components/controls/View';
import {onDemand} from '@src/libs/platform/onDemand';

export type {PDFViewProps} from './PDFDocument';

function LoadingDocument() {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flex1, styles.pRelative]}>
            <FullScreenLoadingIndicator style={{backgroundColor: 'transparent'}} />
        </View>
    );
}

/** A PDF document; a protected one asks for its password. Reading it takes more code than all the rest of a chat. */
export const PDFView = onDemand(() => import('./PDFDocument'), LoadingDocument);
