import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {View} from '@src/components/controls/View';
import {onDemand} from '@src/libs/platform/onDemand';
import {DefaultAttachmentView} from '../AttachmentView/DefaultAttachmentView';
import type {PDFViewProps} from './PDFDocument';

export type {PDFViewProps} from './PDFDocument';

function LoadingDocument() {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flex1, styles.pRelative]}>
            <FullScreenLoadingIndicator style={{backgroundColor: 'transparent'}} />
        </View>
    );
}

function NamedDocument({fileName}: PDFViewProps) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.p5]}>
            <DefaultAttachmentView fileName={fileName} />
        </View>
    );
}

/**
 * A PDF document; a protected one asks for its password. Reading it takes more code than all the rest of a chat: where that can't be
 * fetched, as offline, the document is only named.
 */
export const PDFView = onDemand(() => import('./PDFDocument').catch(() => ({default: NamedDocument})), LoadingDocument);
