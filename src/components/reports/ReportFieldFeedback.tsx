import type {ReactNode} from 'react';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {dismissError} from '@src/libs/server/API';
import type {Report} from '@src/types/lodex/reports/Report';

interface ReportFieldFeedbackProps {
    report: Report;
    field: 'reportName' | 'description' | 'avatar' | 'managerID';
    children: ReactNode;
}

/** Says below the name, description, picture or assignee of a chat or task that its change was refused, until that is dismissed. */
export function ReportFieldFeedback({report: {reportID, errorFields}, field, children}: ReportFieldFeedbackProps) {
    const styles = useThemeStyles();
    return (
        <OfflineWithFeedback
            errors={errorFields?.[field]}
            errorRowStyles={[styles.ph5, styles.pb2]}
            onClose={() => dismissError(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`, {fields: [field]})}
        >
            {children}
        </OfflineWithFeedback>
    );
}
