import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLodex} from '@src/hooks/useLodex';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import Navigation from '@src/libs/Navigation/Navigation';
import {isInvoiceReport, isReportOwner, isSettled, lacksInvoiceBankAccount} from '@src/libs/reports/ReportUtils';
import {useRule} from '@src/hooks/useRule';
import {ActionableItemButtons} from './ActionableItemButtons';

/** Where the user's invoice has no account to be paid into, the way to one: under its slip while it is open, then under its payment. */
export function MissingInvoiceAccount({reportID, isUnderPayment = false}: {reportID: string | undefined; isUnderPayment?: boolean}) {
    const [report] = useLodex(reportID ? `${LODEXKEYS.DARUZUZION.REPORT}${reportID}` : undefined);
    const consult = useRule();
    const policy = usePolicy(isInvoiceReport(report) && consult(() => isReportOwner(report)) ? report?.policyID : undefined);
    if (!policy || !lacksInvoiceBankAccount(policy) || isSettled(report) !== isUnderPayment) {
        return null;
    }
    const onPress = () => Navigation.navigate(ROUTES.WORKSPACE_INVOICES.getRoute(policy.id));
    return <ActionableItemButtons items={[{text: 'bankAccount.addBankAccount', isPrimary: true, onPress}]} />;
}
