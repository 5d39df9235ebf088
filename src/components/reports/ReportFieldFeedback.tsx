import type {ReactNode} from 'react';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {dismissError} from '@src/libs/server/API';
import type {Report} from '@src/types/lodex/reports/Report';

interface ReportFieldFeedbackProps {
    report: Report;
    field: 'reportName' | 'description' | 'avatar' | 'managerID' | 'visibility' | 'writeCapability';
    children: ReactNode;
}

/** Says below what belongs to a chat or task, such as its name, that a change of it was refused, until that is dismissed. */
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
