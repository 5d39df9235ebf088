/*
 * Chooses the approver for one place of the workflow draft, the place being an index in the
 * address. The page serves two paths: opened with a backTo it returns there after a choice, and
 * without one it is a step between choosing the members and the page for the new workflow. Members
 * who may not stand at this place are given a reason, worked out from the policy and the draft.
 */
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {Button} from '@src/components/controls/Button';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearApprovalWorkflowApprover, setApprovalWorkflowApprover} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getDefaultApprover} from '@src/libs/workspaces/PolicyUtils';
import {useMemberChoices} from '../common/useMemberChoices';
import {useWorkflows, WORKFLOWS_FEATURE} from './useWorkflows';

/** Who approves at one place of a workflow. */
function WorkspaceWorkflowsApprovalsApproverPage() {
    const {translate} = useLocalize();
    const {params, policyID, policy, draft, isLoadingDraft} = useWorkflows();
    // Text that is not a number becomes NaN, which finds no approver and fails the integer check
    // that blocks the screen.
    const index = Number(params.approverIndex);
    const approvers = draft?.approvers ?? [];
    const backRoute = params.backTo ?? ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_EXPENSES_FROM.getRoute(policyID);

    // A workflow is known by its first approver: one for some members that began like the default one would be that for all
    const taken = index === 0 && !draft?.isDefault ? getDefaultApprover(policy) : undefined;
    // Stays empty unless the policy prevents self-approval and the workflow is not the default
    // one.
    const submitters = policy?.preventSelfApproval && !draft?.isDefault ? (draft?.members.map(({email}) => email) ?? []) : [];
    // The callback gives the reason that applies to a member, or false if there is none. For
    // someone who is both the default approver and a submitter, the first reason wins.
    const choices = useMemberChoices(
        policy,
        (login) =>
            (login === taken && translate('workflowsApproverPage.approvesByDefault')) ||
            (submitters.includes(login) && translate('workspace.rules.expenseReportRules.preventSelfApprovalsTitle')),
    );

    // The choice is stored under its index before leaving, so the next page can show it.
    const choose = (login: string) => {
        setApprovalWorkflowApprover(policyID, login, index);
        if (params.backTo) {
            Navigation.goBack(backRoute);
        } else {
            Navigation.navigate(ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_NEW.getRoute(policyID));
        }
    };

    // Offered only for a filled place after the first, so the first approver can be replaced but
    // not removed here. Unlike a choice, a removal goes back on either path.
    const remove = () => {
        clearApprovalWorkflowApprover(index);
        Navigation.goBack(backRoute);
    };

    // An index equal to the number of approvers is allowed, as it adds one: with two approvers, 0
    // and 1 replace, 2 adds and 3 is blocked. A missing draft blocks the screen too, but not while
    // it is still loading.
    return (
        <SettingChoiceScreen
            testID="WorkspaceWorkflowsApprovalsApproverPage"
            title={translate('workflowsPage.approver')}
            description={choices.length > 0 && translate('workflowsApproverPage.header')}
            featureName={WORKFLOWS_FEATURE}
            shouldBeBlocked={!isLoadingDraft && !(draft && Number.isInteger(index) && index >= 0 && index <= approvers.length)}
            backButtonRoute={backRoute}
            choices={choices}
            value={approvers[index]?.email}
            textInputLabel={translate('workspace.people.findMember')}
            shouldStayOpen
            shouldSelectAgain
            onSelect={choose}
            footer={
                index > 0 &&
                !!approvers[index] && (
                    <FixedFooter>
                        <Button large text={translate('common.remove')} onPress={remove} />
                    </FixedFooter>
                )
            }
        />
    );
}

export default withAccountGuard(WorkspaceWorkflowsApprovalsApproverPage);
