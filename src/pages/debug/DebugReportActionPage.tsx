/*
 * Picks one entry out of the stored map of a report's entries and shows it in the shared record
 * pane with a preview as third tab. The entries of a report share one key, so saving and deleting
 * have to spare the neighbours of the entry.
 */
import {ScrollView} from '@src/components/controls/ScrollView';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import {mergeDebugData, setDebugData} from '@src/libs/actions/diagnostics/Debug';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils';
import {DebugRecordPane} from './DebugRecordPane';
import {DebugReportActionPreview} from './DebugReportActionPreview';
import {LinkButton} from './LinkButton';
import {MissingRecord} from './MissingRecord';
import {useParam} from './useParam';

/** The record of one entry of a report. */
export default function DebugReportActionPage() {
    const styles = useThemeStyles();
    const reportID = useParam('reportID');
    const reportActionID = useParam('reportActionID');
    const key = `${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}` as const;
    const [actions, {status}] = useLodex(reportID ? key : undefined, {canEvict: false});
    const action = actions?.[reportActionID];
    // An entry without an action name counts as missing too, because the preview and the form are
    // given entries that have one.
    if (!action?.actionName) {
        return <MissingRecord status={status} />;
    }
    // Built here but mounted by DebugRecordPane when its tab is chosen.
    const preview = (
        <ScrollView style={styles.flex1}>
            <DebugReportActionPreview reportID={reportID} action={action} />
        </ScrollView>
    );
    // Saving replaces the whole map, so the other entries are spread in first; without them they
    // would be lost. The entry stays under the ID from the route, even if the form changed its
    // reportActionID. Deleting merges a null for this one ID.
    return (
        <DebugRecordPane
            testID="DebugReportActionPage"
            formType={CONST.DEBUG.FORMS.REPORT_ACTION}
            recordID={reportActionID}
            data={action}
            // A merge would keep what was taken out of the entry
            onSave={(changed) => setDebugData(key, {...actions, [reportActionID]: changed})}
            onDelete={() => mergeDebugData(key, {[reportActionID]: null})}
            thirdTab={{name: CONST.DEBUG.REPORT_ACTION_PREVIEW, title: 'debug.reportActionPreview', content: preview}}
        >
            <LinkButton to="report" id={action.childReportID} />
            <LinkButton to="transaction" id={getLinkedTransactionID(action)} />
        </DebugRecordPane>
    );
}
