/*
 * Shows three switches for a workspace, for scheduled submission, approvals and payments, with the
 * details of each as its sub-items. The switches read the policy and write through actions, so
 * what they show follows the store and not local state. The approvals part lists the workflows and
 * leads to the pages that add or edit one, which share a single draft in the store. The page
 * writes that draft before it navigates to them and clears it some time after it regains focus.
 */
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {useEffect} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {SettingRow} from '@src/components/lists/SettingRow';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {WorkspacePage} from '@src/components/workspaces/WorkspacePage';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useWorkspaceCards, hasSmartLimit} from '@src/hooks/cards/useWorkspaceCards';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {useWorkspaceBankAccount} from '@src/hooks/workspaces/useWorkspaceBankAccount';
import {
    clearApprovalWorkflow,
    clearPolicyErrorField,
    openPolicyWorkflowsPage,
    setApprovalWorkflow,
    setWorkspaceApprovalMode,
    setWorkspaceAutoHarvesting,
    setWorkspaceReimbursement,
    startEditingApprovalWorkflow,
} from '@src/libs/actions/workspaces';
import {getSettingMarks} from '@src/libs/basics/getSettingMarks';
import Navigation from '@src/libs/Navigation/Navigation';
import {getDefaultApprover} from '@src/libs/workspaces/PolicyUtils';
import {getModeOfNewApprovals} from '@src/libs/workspaces/WorkflowUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {ApprovalWorkflowSection} from './ApprovalWorkflowSection';
import {PaymentRows} from './PaymentRows';
import {useWorkflows, WORKFLOWS_FEATURE} from './useWorkflows';
import {describeSchedule} from './wording';

/**
 * Both sets have a value that stands for switched off: OPTIONAL for approvals and REIMBURSEMENT_NO
 * for payments.
 */
const {APPROVAL_MODE, REIMBURSEMENT_CHOICES} = CONST.POLICY;

/**
 * Lists the workflows as cards, with a button to add another. Both ways out store a draft first
 * and navigate second, since the next page works on that draft and not on anything passed to it.
 */
function Approvals() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID, policy, workflows} = useWorkflows();

    const add = () => {
        // Replaces whatever draft is stored, so an abandoned one leaves no members or approvers
        // behind in the new workflow.
        setApprovalWorkflow({action: 'create', policyID, members: [], approvers: [], isDefault: false});
        Navigation.navigate(ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_EXPENSES_FROM.getRoute(policyID));
    };

    return (
        <View style={[styles.ph5, styles.pv2, styles.gap2]}>
            {workflows.map((workflow) => {
                // Serves as the key of the card and as the address of the edit page, which looks
                // the workflow up by this same email. It is empty for a workflow without
                // approvers.
                const first = workflow.approvers[0]?.email ?? '';
                // Pending changes are kept with the employee and not with the workflow, so they
                // have to be gathered from the people in it.
                const marksOf = (email: string) => policy?.employeeList?.[email]?.pendingFields;
                // Members count by whom they submit to, approvers by whom they forward to. The
                // first mark found stands for the whole card: if the first member has none and the
                // second has "update", the card is shown as being updated, whatever the approvers
                // have.
                const pendingAction = [
                    ...workflow.members.map(({email}) => marksOf(email)?.submitsTo),
                    ...workflow.approvers.map(({email}) => marksOf(email)?.forwardsTo),
                ].find(Boolean);
                return (
                    <OfflineWithFeedback key={first} pendingAction={pendingAction}>
                        <ApprovalWorkflowSection
                            workflow={workflow}
                            onPress={() => {
                                // The edit page shows its editor only for a draft with this first
                                // approver. Starting it here spares that page from having to begin
                                // one itself.
                                startEditingApprovalWorkflow(policyID, workflow);
                                Navigation.navigate(ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_EDIT.getRoute(policyID, first));
                            }}
                        />
                    </OfflineWithFeedback>
                );
            })}
            <Button
                small
                icon={icons.plus}
                style={[styles.alignSelfStart, styles.mt1]}
                text={translate('workflowsPage.addApprovalButton')}
                onPress={add}
            />
        </View>
    );
}

/**
 * Builds the three switches from a policy that is known to exist, so the defaults and handlers
 * below need not deal with a missing one. Each handler sends a complete new value to an action and
 * keeps nothing here.
 */
function Sections({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const words = useLocalize();
    const {translate} = words;
    const {ask} = useConfirmModal();
    const pictures = useMemoizedLazyIllustrations(['Stopwatch', 'Workflows', 'MoneyWings']);
    const {hasOpenBankAccount} = useWorkspaceBankAccount(policy);
    const {tallivoCards} = useWorkspaceCards(policy.id);
    // The defaults apply to a field that is undefined: a workspace that has never set them shows
    // approvals and payments as switched off.
    const {id: policyID, approvalMode = APPROVAL_MODE.OPTIONAL, reimbursementChoice = REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO} = policy;

    // Gives a row the marks of the fields it stands for, together with the way to dismiss their
    // errors. The frequency row passes two fields, as its value is made of both the frequency and
    // the day.
    const feedbackOf = (...fields: string[]) => ({
        ...getSettingMarks(policy, ...fields),
        // Clears the error of each field passed in. If one were left out, its message would remain
        // after the row had been closed.
        onClose: () => fields.forEach((field) => clearPolicyErrorField(policyID, field)),
    });

    const toggleApprovals = async (isOn: boolean) => {
        // Worded for switching off, as switching on is never asked about.
        const question = {
            title: translate('workflowsPage.addApprovalsTitle'),
            prompt: translate('workflowsPage.disableApprovalPromptDescription'),
            confirmText: translate('workflowsPage.disable'),
            danger: true,
        };
        // The order matters: with isOn true the question is skipped, and otherwise nothing is
        // written unless the answer is yes.
        if (isOn || (await ask(question))) {
            // Switching off writes OPTIONAL, while switching on lets the policy decide which mode
            // it gets. The default approver is passed along in both cases.
            setWorkspaceApprovalMode(policyID, getDefaultApprover(policy), isOn ? getModeOfNewApprovals(policy) : APPROVAL_MODE.OPTIONAL);
        }
    };

    const togglePayments = (isOn: boolean) => {
        // Payments run through the bank account if one is open, and are otherwise marked by hand.
        // This is worked out at the moment of switching, so with no open account, switching on
        // gives REIMBURSEMENT_MANUAL.
        const way = hasOpenBankAccount ? REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES : REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL;
        // The payer is sent even when payments are switched off, and is the owner as long as no
        // one else has been set. The payer page falls back in the same way, so keep the two alike.
        setWorkspaceReimbursement({
            policyID,
            reimbursementChoice: isOn ? way : REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO,
            reimburserEmail: policy.achAccount?.reimburser ?? policy.owner,
        });
    };

    // Also decides the lock below: a card with a smart limit prevents approvals from being
    // switched off, but never from being switched on.
    const hasApprovals = approvalMode !== APPROVAL_MODE.OPTIONAL;

    return (
        <>
            <View style={styles.pv3}>
                <SwitchRow
                    isHeading
                    icon={pictures.Stopwatch}
                    label={translate('workflowsPage.submissionFrequency')}
                    explanation={translate('workflowsPage.submissionFrequencyDescription')}
                    isOn={!!policy.autoReporting}
                    onToggle={(isOn) => setWorkspaceAutoHarvesting(policyID, isOn)}
                    {...feedbackOf('autoReporting')}
                    subMenuItems={
                        <SettingRow
                            label={translate('workflowsPage.frequency')}
                            value={describeSchedule(words, policy)}
                            route={ROUTES.WORKSPACE_WORKFLOWS_AUTOREPORTING_FREQUENCY.getRoute(policyID)}
                            {...feedbackOf('autoReportingFrequency', 'autoReportingOffset')}
                        />
                    }
                />
            </View>
            <View style={[styles.pv3, styles.borderTop]}>
                <SwitchRow
                    isHeading
                    icon={pictures.Workflows}
                    label={translate('workflowsPage.addApprovalsTitle')}
                    explanation={translate('workflowsPage.addApprovalsDescription')}
                    isOn={hasApprovals}
                    lockReason={
                        hasApprovals && tallivoCards.some(hasSmartLimit)
                            ? translate('workspace.moreFeatures.workflows.disableApprovalPrompt')
                            : undefined
                    }
                    onToggle={(isOn) => void toggleApprovals(isOn)}
                    {...feedbackOf('approvalMode')}
                    subMenuItems={<Approvals />}
                />
            </View>
            <View style={[styles.pv3, styles.borderTop]}>
                <SwitchRow
                    isHeading
                    icon={pictures.MoneyWings}
                    label={translate('workflowsPage.makeOrTrackPaymentsTitle')}
                    explanation={translate('workflowsPage.makeOrTrackPaymentsDescription')}
                    isOn={reimbursementChoice !== REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO}
                    onToggle={togglePayments}
                    {...feedbackOf('reimbursementChoice')}
                    subMenuItems={<PaymentRows policy={policy} payerFeedback={feedbackOf('reimburser')} />}
                />
            </View>
        </>
    );
}

/** When the expenses of a workspace are submitted, who approves them, and how they are paid. */
function WorkspaceWorkflowsPage() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const {isOffline} = useNetwork();
    const isFocused = useIsScreenFocused();

    // Runs on opening, for another workspace, and again when the connection returns, so a page
    // opened offline catches up by itself.
    useEffect(() => {
        if (!isOffline) {
            openPolicyWorkflowsPage(policyID);
        }
    }, [policyID, isOffline]);

    // The pane that has just closed shows the draft until it has slid away
    useEffect(() => {
        // Waits for the length of the transition after focus returns. Clearing at once would empty
        // the closing pane before the eyes of the user.
        const timer = isFocused ? setTimeout(clearApprovalWorkflow, CONST.ANIMATED_TRANSITION) : undefined;
        // Cancels the clearing if the page loses focus before the time is up. Otherwise a workflow
        // begun right after closing another would lose its new draft. Without a timer this does
        // nothing.
        return () => clearTimeout(timer);
    }, [isFocused]);

    return (
        <WorkspacePage
            testID="WorkspaceWorkflowsPage"
            title={translate('workspace.common.workflows')}
            featureName={WORKFLOWS_FEATURE}
            shouldUseScrollView
        >
            {policy && <Sections policy={policy} />}
        </WorkspacePage>
    );
}

/**
 * The guard wraps the whole page, so the effects above belong to what it wraps.
 */
export default withAccountGuard(WorkspaceWorkflowsPage);
