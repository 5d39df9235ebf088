import {use} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {ShouldOpenReportInRHPContext} from '@src/components/reports/chatContexts';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {createTransactionThreadReport} from '@src/libs/actions/reports/ReportChatActions';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    getOriginalMessage,
    getReportActionMessageText,
    isMoneyRequestAction,
    isSplitBillAction,
} from '@src/libs/reports/ReportActionsUtils';
import {getReport} from '@src/libs/reports/ReportUtils';
import {getStoredMerchant} from '@src/libs/expenses/TransactionUtils';
import type {Report} from '@src/types/lodex/Report';
import type {ReportAction} from '@src/types/lodex/ReportAction';
import {ReportPreviewSlip} from './ReportPreviewSlip';

/** Where an expense or report is looked at. The thread of an expense is made when somebody first opens it. */
function findTarget(action: ReportAction, report: Report | undefined): string | undefined {
    const backTo = Navigation.getActiveRoute();
    if (isSplitBillAction(action) && report) {
        return ROUTES.SPLIT_BILL_DETAILS.getRoute(report.reportID, action.reportActionID, Navigation.getReportRHPActiveRoute());
    }
    const iouReportID = isMoneyRequestAction(action) ? getOriginalMessage(action)?.IOUReportID : undefined;
    const threadID = action.childReportID ?? createTransactionThreadReport(getReport(iouReportID), action)?.reportID;
    return threadID && ROUTES.REPORT_WITH_ID.getRoute(threadID, undefined, undefined, backTo);
}

function ExpenseSlip({action, onPress}: {action: ReportAction & ReportAction<'IOU'>; onPress: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {amount = 0, currency, comment, IOUTransactionID} = getOriginalMessage(action) ?? {};
    const [merchant] = useLodex(IOUTransactionID ? `${LODEXKEYS.DARUZUZION.TRANSACTION}${IOUTransactionID}` : undefined, {
        selector: getStoredMerchant,
    });
    return (
        <View style={[styles.slip, styles.gap3, styles.mt2]}>
            <Text style={[styles.textStrong, styles.breakWord]}>{merchant || comment || getReportActionMessageText(action)}</Text>
            <View style={[styles.flexRow, styles.alignItemsCenter, {gap: 6}]}>
                <Text style={styles.textStrong}>{translate('common.total')}</Text>
                <View style={styles.leader} />
                <Text style={styles.textStrong}>{convertToDisplayString(Math.abs(amount), currency)}</Text>
            </View>
            <Button text={translate('common.view')} onPress={onPress} />
        </View>
    );
}

/** An expense or a report of expenses in a chat: what it is, what it comes to, and the way there. */
export function MoneySlip({action, report}: {action: ReportAction; report: Report | undefined}) {
    const {shouldOpenReportInRHP, onPreviewPressed} = use(ShouldOpenReportInRHPContext);
    const open = () => {
        if (shouldOpenReportInRHP && onPreviewPressed && action.childReportID) {
            onPreviewPressed(action.childReportID);
            return;
        }
        const target = findTarget(action, report);
        if (target) {
            Navigation.navigate(target);
        }
    };
    return isMoneyRequestAction(action) ? (
        <ExpenseSlip action={action} onPress={open} />
    ) : (
        <ReportPreviewSlip reportID={action.childReportID} fallbackName={action.childReportName} onPress={open} />
    );
}
