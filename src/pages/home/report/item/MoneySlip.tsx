import {use} from 'react';
import {useLodex} from '@lodex';
import {Button} from '@src/components/Button';
import {ShouldOpenReportInRHPContext} from '@src/components/chatContexts';
import {Text} from '@src/components/Text';
import {View} from '@src/components/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {createTransactionThreadReport} from '@src/libs/actions/ReportChatActions';
import {convertToDisplayString} from '@src/libs/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getOriginalMessage, getReportActionMessageText, isMoneyRequestAction, isSplitBillAction} from '@src/libs/ReportActionsUtils';
import {getMoneyRequestSpendBreakdown, getReport, getReportName} from '@src/libs/ReportUtils';
import type {Report} from '@src/types/lodex/Report';
import type {ReportAction} from '@src/types/lodex/ReportAction';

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

/** An expense or a report of expenses in a chat: what it is, what it comes to, and the way there. */
export function MoneySlip({action, report}: {action: ReportAction; report: Report | undefined}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldOpenReportInRHP, onPreviewPressed} = use(ShouldOpenReportInRHPContext);
    const [childReport] = useLodex(action.childReportID ? `${LODEXKEYS.DARUZUZION.REPORT}${action.childReportID}` : undefined);
    const payload = isMoneyRequestAction(action) ? getOriginalMessage(action) : undefined;
    const total = payload ? Math.abs(payload.amount ?? 0) : getMoneyRequestSpendBreakdown(childReport).totalDisplaySpend;
    const currency = payload?.currency ?? childReport?.currency;
    const title = payload ? payload.comment || getReportActionMessageText(action) : getReportName(childReport) || action.childReportName;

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
    return (
        <View style={[styles.slip, styles.gap3, styles.mt2]}>
            {!!title && <Text style={[styles.textStrong, styles.breakWord]}>{title}</Text>}
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap1]}>
                <Text style={styles.textStrong}>{translate('common.total')}</Text>
                <View style={styles.leader} />
                <Text style={styles.textStrong}>{convertToDisplayString(total, currency)}</Text>
            </View>
            <Button text={translate('common.view')} onPress={open} />
        </View>
    );
}
