/*
 * Picks the message for a broken card connection from the transaction's violations and the role of
 * the user. The checks run from the most specific to the most general, and the first match
 * returns. The result is a plain string or, for an admin, an element with a link, so callers must
 * be able to render both.
 */
import {RenderHTML} from '@src/components/reports/RenderHTML';
import ROUTES from '@src/constants/ROUTES';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useTransactionViolations} from '@src/hooks/expenses/useTransactionViolations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {isCurrentUserSubmitter, isProcessingReport, isReportApproved} from '@src/libs/reports/ReportUtils';
import {isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';

interface BrokenConnectionDescriptionProps {
    transactionID: string | undefined;
    policy: Policy | undefined;
    report: Report | undefined;
}

/** Why a card's charge waits for its receipt, and who can do something about it. */
export function BrokenConnectionDescription({transactionID, policy, report}: BrokenConnectionDescriptionProps) {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const consult = useRule();
    const {environmentURL} = useEnvironment();
    // Violations without data add undefined to the set, which matches neither of the checks below.
    const types = new Set(useTransactionViolations(transactionID).map(({data}) => data?.rterType));
    // Tested first, so it wins when a transaction carries both types.
    if (types.has('brokenCardConnection530')) {
        return translate('violations.brokenConnection530Error');
    }
    if (!types.has('brokenCardConnection')) {
        return '';
    }
    // An admin who submitted the report falls through to the member text, as does anyone when the
    // policy isn't there.
    if (policy && consult(() => isPolicyAdmin(policy) && !isCurrentUserSubmitter(report))) {
        const workspaceCompanyCardRoute = `${environmentURL}/${ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policy.id)}`;
        return (
            <RenderHTML
                html={translateHTML('violations.adminBrokenConnectionError', {workspaceCompanyCardRoute})}
                style={styles.textLabelSupporting}
            />
        );
    }
    const text = translate('violations.memberBrokenConnectionError');
    // The hint about marking as cash is added only while the report is neither processing nor
    // approved. For a report in either state the member text stands alone.
    return isProcessingReport(report) || isReportApproved(report) ? text : `${text} ${translate('violations.markAsCashToIgnore')}`;
}
