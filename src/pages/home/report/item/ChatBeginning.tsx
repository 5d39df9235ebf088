import type {ReactNode} from 'react';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {navigateToMostRecentReport, removeFailedChat} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReportTransactions} from '@src/libs/expenses/TransactionUtils';
import {getAllReportActions} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';

const countExpensesIn = (chatID: string) =>
    Object.values(getAllReportActions(chatID)).flatMap(({childReportID}) => getReportTransactions(childReportID)).length;

interface ChatBeginningProps {
    report: Report;
    /** Never pale while the chat is being created: what it begins with was there before. */
    shouldDisableOpacity?: boolean;
    children: ReactNode;
}

/** What a chat or thread begins with. Was its creation refused, this says so, and puts it away. */
export function ChatBeginning({report, shouldDisableOpacity, children}: ChatBeginningProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {ask} = useConfirmModal();
    const {pendingFields, errorFields} = report;
    const errors = errorFields?.addWorkspaceRoom ?? errorFields?.createChat;

    const count = errors ? consult(() => countExpensesIn(report.reportID)) : 0;
    const title = translate('iou.deleteExpense', {count});

    /** What was never created goes, and the user with it. */
    const clearFailedCreation = async () => {
        const prompt = translate('iou.deleteConfirmation', {count});
        if (count > 0 && !(await ask({title, prompt, confirmText: title, danger: true}))) {
            return;
        }
        if (Navigation.getReportRHPActiveRoute()) {
            // What it was opened from lies below the pane
            Navigation.goBack();
        } else {
            navigateToMostRecentReport(report);
        }
        removeFailedChat(report.reportID);
    };
    return (
        <OfflineWithFeedback
            pendingAction={pendingFields?.addWorkspaceRoom ?? pendingFields?.createChat}
            errors={errors}
            errorRowStyles={[styles.ph5, styles.mb2]}
            onClose={() => void clearFailedCreation()}
            closeLabel={count > 0 ? title : undefined}
            shouldDisableOpacity={shouldDisableOpacity}
            needsOffscreenAlphaCompositing
        >
            {children}
        </OfflineWithFeedback>
    );
}
