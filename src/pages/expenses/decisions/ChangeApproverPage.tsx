/*
 * Changes who approves a report, in two steps that share one page component. The page checks that
 * the action is available and picks the step by route name. ChooseChange offers to add an approver
 * or to bypass the present ones: the first leads on to ChooseApprover, the second assigns the
 * report at once and goes back. Each step keeps its selection in its own state and writes nothing
 * before its button is pressed.
 */
import {useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ChoiceList} from '@src/components/lists/ChoiceList';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {withReportOrNotFound} from '@src/components/reports/withReportOrNotFound';
import type {WithReportOrNotFoundProps} from '@src/components/reports/withReportOrNotFound';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {WorkspaceMembersSelectionList} from '@src/components/workspaces/WorkspaceMembersSelectionList';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {addReportApprover, assignReportToMe} from '@src/libs/actions/expenses/workflow';
import Navigation from '@src/libs/Navigation/Navigation';
import {getAccountIDsOfLogins} from '@src/libs/people/PersonalDetailsUtils';
import {isAllowedToApproveExpenseReport, isReportManager} from '@src/libs/reports/ReportUtils';
import {getSecondaryReportActions} from '@src/libs/reports/SecondaryReportActionUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import {pickBy} from 'es-toolkit';
/**
 * The page renders a step only once report and policy are there, so neither needs a check for
 * them. The return address is handed through both steps.
 */
interface ChoiceProps {
    report: Report;
    policy: Policy;
    backTo: string | undefined;
}

function ChooseChange({report, policy, backTo}: ChoiceProps) {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const consult = useRule();
    const {environmentURL} = useEnvironment();
    // Starts with the choice that is offered in every case, so the selection is valid even when
    // bypassing is not.
    const [change, setChange] = useState<'addApprover' | 'bypassApprovers'>('addApprover');
    // Bypassing needs both conditions: the user is not yet the report's manager and is allowed to
    // approve it. A user who already manages the report therefore sees a single choice.
    const mayBypass = consult(() => !isReportManager(report) && isAllowedToApproveExpenseReport(report, policy));
    // The value is also part of the translation keys, so each choice needs a text under its name
    // and another under its name with "Subtitle" added.
    const choices = (mayBypass ? (['addApprover', 'bypassApprovers'] as const) : (['addApprover'] as const)).map((value) => ({
        value,
        text: translate(`iou.changeApprover.actions.${value}`),
        alternateText: translate(`iou.changeApprover.actions.${value}Subtitle`),
    }));
    const goOn = () => {
        if (change === 'addApprover') {
            // Nothing is stored at this point; the second step does that once a member is chosen.
            Navigation.goOn(ROUTES.REPORT_CHANGE_APPROVER_ADD_APPROVER.getRoute(report.reportID, backTo));
            return;
        }
        assignReportToMe(report);
        Navigation.goBack(backTo);
    };
    // The link is placed inside translated HTML, so it is a full address made of the environment's
    // URL and the route.
    const workflowSettingLink = `${environmentURL}/${ROUTES.WORKSPACE_WORKFLOWS.getRoute(policy.id)}`;
    return (
        <>
            <HeaderWithBackButton title={translate('iou.changeApprover.title')} onBackButtonPress={() => Navigation.goBack(backTo)} />
            <View style={[styles.ph5, styles.pb4, styles.gap2]}>
                <Text>{translate('iou.changeApprover.subtitle')}</Text>
                <RenderHTML
                    html={translateHTML('iou.changeApprover.description', {workflowSettingLink})}
                    style={styles.textLabelSupporting}
                />
            </View>
            <ChoiceList choices={choices} value={change} onSelect={setChange} />
            <FixedFooter>
                <Button
                    success
                    large
                    text={translate(change === 'addApprover' ? 'common.next' : 'iou.changeApprover.title')}
                    onPress={goOn}
                />
            </FixedFooter>
        </>
    );
}

/**
 * Second step: offers the workspace members who may approve this report and adds the chosen one.
 * The selection is held as a login, and the account ID is derived from it on each render, so the
 * two cannot drift apart.
 */
function ChooseApprover({report, policy, backTo}: ChoiceProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const [login, setLogin] = useState('');
    // Without a selection the array is empty and accountID is undefined, which also keeps the save
    // button disabled.
    const [accountID] = login ? consult(() => getAccountIDsOfLogins([login])) : [];
    const save = () => {
        // Both the login and its ID go into the action, so a login for which no ID is found saves
        // nothing.
        if (accountID) {
            addReportApprover(report, login, accountID);
            // Returns to the given address if there is one, and otherwise closes the modal.
            return backTo ? Navigation.goBack(backTo) : Navigation.dismissModal();
        }
    };
    // Leaves out the present manager, for whom the change would have no effect: with managerID 7,
    // candidate 7 fails the first comparison and the approval rule is not asked.
    const isOffered = (candidateID: number | undefined) =>
        candidateID !== report.managerID && consult(() => isAllowedToApproveExpenseReport(report, policy, candidateID));
    // Members are keyed by email, while the rule works on account IDs. The lookup takes and
    // returns a list, hence the array of one and the [0]. A policy without an employee list gives
    // an empty selection.
    const employeeList = consult(() =>
        pickBy(policy.employeeList ?? {}, (_member, email) => isOffered(getAccountIDsOfLogins([String(email)])[0])),
    );
    // The narrowed list goes into a copy of the policy, so the selection list shows only the
    // members offered while the policy itself stays unchanged.
    return (
        <>
            <HeaderWithBackButton title={translate('iou.changeApprover.actions.addApprover')} />
            <Text style={[styles.ph5, styles.pb4]}>{translate('iou.changeApprover.addApprover.subtitle')}</Text>
            <WorkspaceMembersSelectionList policy={{...policy, employeeList} as Policy} selectedApprover={login} setApprover={setLogin} />
            <FixedFooter style={styles.pt3}>
                <Button success large isDisabled={!accountID} text={translate('common.save')} onPress={save} />
            </FixedFooter>
        </>
    );
}

/** An admin gives a submitted report another approver, or takes it over. */
function ChangeApproverPage({
    route: {name, params},
    report,
    policy,
}: WithReportOrNotFoundProps & {route: {name: string; params?: {reportID?: string; backTo?: string}}}) {
    const consult = useRule();
    // This check covers both steps, so opening the second one directly is bound by the same rule
    // as the first.
    if (
        !report ||
        !policy ||
        !consult(() => getSecondaryReportActions({report, policy})).includes(CONST.REPORT.SECONDARY_ACTIONS.CHANGE_APPROVER)
    ) {
        return <NotFoundPage />;
    }
    const props = {report, policy, backTo: params?.backTo};
    // The root route shows the first step; every other name that reaches this page shows the
    // second.
    return (
        <ScreenWrapper testID="ChangeApproverPage">
            {name === SCREENS.REPORT_CHANGE_APPROVER.ROOT ? <ChooseChange {...props} /> : <ChooseApprover {...props} />}
        </ScreenWrapper>
    );
}

/**
 * The account guard is the outer wrapper, so it stands before the report lookup, which in turn
 * supplies report and policy to the page.
 */
export default withAccountGuard(withReportOrNotFound()(ChangeApproverPage));
