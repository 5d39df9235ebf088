/*
 * Lets the user pick what a copied workspace takes over, then starts the copying. OFFERS is
 * filtered by what the source workspace really has, giving the rows; the rows without those in
 * leftOut give the parts that are sent. On confirming, duplicate asks about the members if they
 * are among the parts, starts the copy, records the new policy's ID in the draft and closes the
 * modal. The name comes from the draft that the page before this one filled in.
 */
import {use, useState} from 'react';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MultiSelectListItem, SelectionList} from '@src/components/lists/SelectionList';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import type CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useRestrictedPrimaryPolicy} from '@src/hooks/workspaces/useRestrictedPrimaryPolicy';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import type {PlainTranslationPath} from '@src/languages/types';
import {duplicateWorkspace, setDuplicateWorkspaceData} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getMemberLogins, hasAccountingConnection} from '@src/libs/workspaces/PolicyUtils';
import type {BankAccountList} from '@src/types/lodex/payments/BankAccount';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/**
 * Tied to the keys of DUPLICATE_PARTS, so an offer with a part that isn't listed there fails to
 * compile.
 */
type Part = keyof typeof CONST.POLICY.DUPLICATE_PARTS;

interface Offer {
    part: Part;
    label: PlainTranslationPath;

    /** Whether the workspace has such a thing to copy. */
    isThere: (policy: Policy, ownAccounts: BankAccountList | undefined) => unknown;
}

/**
 * The order here is the order of the rows. The result of isThere counts by being truthy, so an
 * absent setting such as policy.tax hides its row just as false does. Members are offered from two
 * logins up: with one login there is nobody else to bring along.
 */
const OFFERS: readonly Offer[] = [
    {part: 'overview', label: 'workspace.common.profile', isThere: () => true},
    {part: 'members', label: 'workspace.common.members', isThere: (policy) => getMemberLogins(policy).length > 1},
    // With how reports are named, which every workspace says
    {part: 'reportFields', label: 'workspace.common.reports', isThere: () => true},
    {part: 'categories', label: 'workspace.common.categories', isThere: (policy) => policy.areCategoriesEnabled},
    {part: 'tags', label: 'workspace.common.tags', isThere: (policy) => policy.areTagsEnabled},
    {part: 'taxes', label: 'workspace.common.taxes', isThere: (policy) => policy.tax?.trackingEnabled},
    {part: 'workflows', label: 'workspace.common.workflows', isThere: (policy) => policy.areWorkflowsEnabled},
    {
        part: 'reimbursementAccount',
        label: 'workflowsPayerPage.paymentAccount',
        // Looks the workspace's paying account up among the user's own bank accounts. An account
        // that belongs to someone else isn't found and so isn't offered, and the same goes for a
        // delegate with restricted access, for whom the page passes no accounts.
        isThere: ({achAccount}, own) => own?.[achAccount?.bankAccountID ?? ''],
    },
    {part: 'rules', label: 'workspace.common.rules', isThere: (policy) => policy.areRulesEnabled},
    {part: 'distanceRates', label: 'workspace.common.distanceRates', isThere: (policy) => policy.areDistanceRatesEnabled},
    {part: 'perDiem', label: 'workspace.moreFeatures.perDiem.title', isThere: (policy) => policy.arePerDiemRatesEnabled},
    {part: 'invoices', label: 'workspace.common.invoices', isThere: (policy) => policy.areInvoicesEnabled},
    {part: 'accounting', label: 'workspace.common.accounting', isThere: (policy) => hasAccountingConnection(policy)},
];

/** Which parts of a workspace its copy gets. Members are told of the copy, so taking them along is asked first. */
export default function WorkspaceDuplicateSelectFeaturesPage() {
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    const {policyID, policy} = useWorkspace();
    const {isRestrictedPolicyCreation} = useRestrictedPrimaryPolicy();
    const [draft] = useLodex(LODEXKEYS.DUPLICATE_WORKSPACE);
    const {isDelegateAccessRestricted} = use(DelegateNoAccessContext);
    const [ownAccounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    // Keeps the parts that were unticked, not the ticked ones. Everything is thus selected at
    // first, and a row that turns up later, for example once the bank accounts have loaded, starts
    // out selected too. With rows overview, members and tags and leftOut holding tags, the copy
    // gets overview and members.
    const [leftOut, setLeftOut] = useState<readonly Part[]>([]);
    const [isDone, setIsDone] = useState(false);

    // An empty name in the draft falls back to the proposed one as well, which is why this tests
    // with || and not ??. That covers opening this page without going through the name step.
    const name = draft?.name || translate('workspace.duplicateWorkspace.proposedName', {name: policy?.name ?? ''});
    // Until the policy has loaded there are no rows. Delegates with restricted access are treated
    // as having no bank accounts.
    const rows = OFFERS.filter(({isThere}) => policy && isThere(policy, isDelegateAccessRestricted ? undefined : ownAccounts)).map(
        ({part, label}) => ({
            part,
            keyForList: part,
            text: translate(label),
            isSelected: !leftOut.includes(part),
        }),
    );
    // Built from the rows, so a part whose row has disappeared isn't sent even though it was never
    // unticked. When leftOut is empty this holds every row, which is what the select-all handler
    // relies on to untick them all.
    const parts = rows.filter(({isSelected}) => isSelected).map(({part}) => part);

    // The question comes before any change, so declining it leaves the page as it was, with the
    // same selection. Without the members part there is no question, and the copy starts at once.
    const duplicate = async () => {
        const title = translate('workspace.common.duplicateWorkspace');
        const prompt =
            translate('workspace.duplicateWorkspace.confirmTitle', {newWorkspaceName: name, totalMembers: getMemberLogins(policy).length}) +
            translate('workspace.duplicateWorkspace.confirmDuplicate');
        if (parts.includes('members') && !(await ask({title, prompt, confirmText: translate('common.continue')}))) {
            return;
        }
        // Disables the confirm button before the copy starts, so a second press can't create
        // another workspace. It is never set back, as the modal is closed right after.
        setIsDone(true);
        // duplicateWorkspace returns the ID straight away, without being awaited, and the ID is
        // put into the draft before the modal goes.
        setDuplicateWorkspaceData({policyID: duplicateWorkspace(policyID, {name, parts})});
        Navigation.dismissModal();
    };

    return (
        <WorkspacePane
            testID="WorkspaceDuplicateSelectFeaturesPage"
            title={translate('workspace.duplicateWorkspace.selectFeatures')}
            description={translate('workspace.duplicateWorkspace.whichFeatures')}
            shouldBeBlocked={isRestrictedPolicyCreation}
            backButtonRoute={ROUTES.WORKSPACE_DUPLICATE.getRoute(policyID)}
        >
            <SelectionList
                data={rows}
                ListItem={MultiSelectListItem}
                canSelectMultiple
                onSelectAll={() => setLeftOut(leftOut.length === 0 ? parts : [])}
                onSelectRow={({part, isSelected}) =>
                    setLeftOut(isSelected ? [...leftOut, part] : leftOut.filter((other) => other !== part))
                }
                confirmButtonConfig={{
                    showButton: true,
                    text: translate('workspace.common.duplicateWorkspace'),
                    isDisabled: isDone,
                    isDecisive: true,
                    // The handler doesn't wait for the promise, which may stay open as long as the
                    // question about members does.
                    onConfirm: () => void duplicate(),
                }}
                addBottomSafeAreaPadding
            />
        </WorkspacePane>
    );
}
