import {View} from '@src/components/controls/View';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {getRBRMessages} from '@src/libs/expenses/TransactionViolationUtils';
import {getFailedActions} from '@src/libs/reports/ReportActionsUtils';
import {isSettled} from '@src/libs/reports/ReportUtils';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionViolations} from '@src/types/lodex/expenses/TransactionViolation';

const {POLICY_TAGS, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

interface TransactionItemRowRBRProps {
    transaction: Transaction;
    violations: TransactionViolations | undefined;
    report: Report | undefined;
    /** That of the expense. */
    entry: ReportAction | undefined;
    missingFieldError?: string;
    containerStyles?: StyleProp;
}

/** One line on all that is wrong with an expense. */
export function TransactionItemRowRBR({
    transaction,
    violations,
    report,
    entry,
    missingFieldError,
    containerStyles,
}: TransactionItemRowRBRProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {environmentURL} = useEnvironment();
    const policyID = report?.policyID;
    const [tagLists] = useLodex(policyID ? `${POLICY_TAGS}${policyID}` : undefined);
    const threadID = entry?.childReportID;
    const [failedActions = []] = useLodex(threadID ? `${REPORT_ACTIONS}${threadID}` : undefined, {selector: getFailedActions});
    const cardsURL = `${environmentURL}/${ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID ?? '')}`;
    const message = consult(() =>
        getRBRMessages(
            transaction,
            isSettled(report) ? [] : violations,
            translate,
            missingFieldError,
            entry ? [entry, ...failedActions] : failedActions,
            tagLists,
            cardsURL,
        ),
    );
    if (!message) {
        return null;
    }
    return (
        <View testID="TransactionItemRowRBR" style={[styles.flexRow, styles.alignItemsCenter, styles.gap1, containerStyles]}>
            <View style={[styles.dotIndicator, styles.dotIndicatorDanger]} />
            <RenderHTML
                html={`<rbr shouldShowEllipsis="1" issmall >${message}</rbr>`}
                style={[styles.flex1, styles.overflowHidden, {minWidth: 0, lineHeight: variables.lineHeightSmall}]}
            />
        </View>
    );
}
