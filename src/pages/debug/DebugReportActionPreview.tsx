/*
 * Renders an entry through the component that EntryPreviewContext supplies, so this module needs
 * no import of the chat's own rendering.
 */
import {use} from 'react';
import {Text} from '@src/components/controls/Text';
import {FaultBoundary} from '@src/components/feedback/FaultBoundary';
import {EntryPreviewContext} from '@src/components/reports/EntryPreviewContext';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

/** What an entry looks like in its chat. */
export function DebugReportActionPreview({reportID, action}: {reportID: string; action: ReportAction | undefined}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {EntryPreview} = use(EntryPreviewContext);
    // The entry is missing while the JSON in the create pane is wrong, and the context may hold no
    // component; both give the same short notice.
    if (!action || !EntryPreview) {
        return <Text style={[styles.textSupporting, styles.ph5]}>{translate('debug.nothingToPreview')}</Text>;
    }
    // The entry may be edited by hand and still be one the chat cannot draw, hence the boundary
    // around it.
    return (
        <FaultBoundary subject={action}>
            <EntryPreview reportID={reportID} action={action} />
        </FaultBoundary>
    );
}
