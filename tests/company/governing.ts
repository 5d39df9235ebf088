/*
 * Draws up what somebody may change in one of their workspaces, as named steps that do nothing
 * until they are called. `govern` picks a workspace and then one kind of change, so the result
 * holds steps of that kind alone, or none. What the steps rest on is read from the client's cache
 * while they are drawn up, so steps kept over a later change can refer to members, rates or
 * workflows that are gone. `goOnVacation` concerns the person instead and needs no workspace.
 */
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {happens, oneOf, upTo} from './chance';
import type {Member, Steps} from './openMember';
import {isThere, workspacesOf} from './spending';

/**
 * The first line of a sheet names the tag lists, and each column fills one. The sheets share lists
 * but not all tags: Project has Studio and Archive in the first, but Archive and Harbor in the
 * last, so one import after another brings different tags for the same list.
 */
const TAG_SHEETS = ['Project,City\nStudio,Oslo\nArchive,Bergen', 'City,Team\nOslo,Ink\nTurin,Paper', 'Project\nArchive\nHarbor'];

const accountOf = (member: Member, login: string) => member.personalDetailsForLogin(login)?.accountID ?? member.generateAccountID(login);

/** Whom the lists of a workspace let an admin choose. */
const isPresent = (policy: Policy, login: string) => {
    // An entry alone is not enough: one that is being removed or that has errors does not count,
    // while an empty `errors` object does no harm.
    const entry = policy.employeeList?.[login];
    return !!entry && entry.pendingAction !== 'delete' && Object.keys(entry.errors ?? {}).length === 0;
};

function changeMember(member: Member, policy: Policy, colleagues: readonly string[]): Steps {
    const login = oneOf(colleagues.filter((colleague) => colleague !== member.login && colleague !== policy.owner));
    const accountID = accountOf(member, login);
    const role = oneOf(['admin', 'user'] as const);
    if (!policy.employeeList?.[login]) {
        return {invite: () => member.addMembersToWorkspace({[login]: accountID}, '', policy.id, [], role)};
    }
    // Somebody whose entry is being removed or has errors ends up with no steps, being neither
    // missing, which would allow an invitation, nor present.
    return isPresent(policy, login)
        ? {
              remove: () => member.removeMembers(policy.id, [login]),
              ...(policy.employeeList[login].role !== role && {
                  role: () => member.updateWorkspaceMembersRole(policy.id, [login], [accountID], role),
              }),
          }
        : {};
}

function changeWorkflows(member: Member, policy: Policy): Steps {
    const {approvalWorkflows, availableMembers} = member.convertPolicyEmployeesToApprovalWorkflows(
        policy,
        member.Lodex.getCached('personalDetailsList'),
        (one, other) => one.localeCompare(other),
    );
    const others = approvalWorkflows.filter(({isDefault}) => !isDefault);
    const present = availableMembers.filter(({email}) => isPresent(policy, email) && isThere(member, email));
    // Both approvers are drawn from the same array, so the set merges them when the same person
    // comes up twice, and the workflow has one or two.
    const workflow = {
        members: [oneOf(present)],
        approvers: [...new Set([oneOf(present), oneOf(present)])],
        isDefault: false,
    };
    // Only creating is bound by this. Changing puts the same approvers into a workflow that
    // exists, even when the first of them is the default approver.
    const canCreate = workflow.approvers[0]?.email !== member.getDefaultApprover(policy);
    // This can be the default workflow too, which may be changed but is kept out of `others`, so
    // it is never the one removed.
    const original = oneOf(approvalWorkflows);
    return {
        ...(canCreate && {addWorkflow: () => member.createApprovalWorkflow(policy.id, workflow)}),
        changeWorkflow: () => member.updateApprovalWorkflow(policy.id, original, {...original, approvers: workflow.approvers}),
        ...(others.length > 0 && {removeWorkflow: () => member.removeApprovalWorkflow(policy.id, oneOf(others))}),
    };
}

function changeCodes(member: Member, {id, tax, taxRates}: Policy): Steps {
    const categories = Object.entries(member.Lodex.getCached(`policyCategories_${id}`) ?? {})
        .filter(([, category]) => category.pendingAction !== 'delete' && !category.errors)
        .map(([name]) => name);
    // The two default rates and those with a change under way are left out, so a workspace can
    // track taxes and still offer no `deleteTax`.
    const rates = Object.entries(taxRates?.taxes ?? {})
        .filter(([code, rate]) => code !== taxRates?.defaultExternalID && code !== taxRates?.foreignTaxDefault && !rate.pendingAction)
        .map(([code]) => code);
    const fileURI = `data:text/csv,${encodeURIComponent(oneOf(TAG_SHEETS))}`;
    return {
        addCategory: () => member.createPolicyCategory(id, `Kind ${upTo(1e6)}`),
        ...(categories.length > 1 && {
            deleteCategory: () => member.deleteWorkspaceCategories(id, [oneOf(categories)]),
            renameCategory: () => member.renamePolicyCategory(id, oneOf(categories), `Sort ${upTo(1e6)}`),
        }),
        importTags: () =>
            member.importMultiLevelTags(id, {
                fileURI,
                containsHeader: true,
                isImportingIndependentMultiLevelTags: true,
                isGLAdjacent: false,
            }),
        taxes: () => member.enablePolicyTaxes(id, !tax?.trackingEnabled),
        ...(tax?.trackingEnabled && {
            addTax: () => member.createPolicyTax(id, {name: `Tax ${upTo(1e6)}`, value: `${upTo(20)}%`, code: `id_TAX_${upTo(1e6)}`}),
            ...(rates.length > 0 && {deleteTax: () => member.deletePolicyTaxes(id, [oneOf(rates)])}),
        }),
    };
}

/** Who stands in for somebody who is away. That takes a connection. */
export function goOnVacation(member: Member, colleagues: readonly string[]): Steps {
    const vacation = member.Lodex.getCached('nvp_private_vacationDelegate');
    const delegate = oneOf(colleagues.filter((login) => login !== member.login && login !== vacation?.delegate));
    if (member.Lodex.getCached('network')?.isOffline) {
        return {};
    }
    return {
        vacation: () => member.setVacationDelegate(member.login, delegate, true, vacation?.delegate ?? undefined),
        ...(vacation?.delegate && {endVacation: () => member.deleteVacationDelegate(vacation)}),
    };
}

/** What those who look after a workspace change, and others leave. */
export function govern(member: Member, colleagues: readonly string[]): Steps {
    const workspaces = workspacesOf(member);
    if (workspaces.length === 0) {
        return {};
    }
    const policy = oneOf(workspaces);
    const isOwner = policy.owner === member.login;
    // The chance of 0.3 is drawn here, once per call. For an admin `leave` is also just one of six
    // kinds, so with even draws it comes up in at most 0.3 / 6, or 5%, of the calls.
    const leave: Steps =
        happens(0.3) && !isOwner && !member.isUserReimburserForPolicy(policy, member.login)
            ? {leave: () => member.leaveWorkspace(policy.id)}
            : {};
    if (!member.isPolicyAdmin(policy)) {
        return leave;
    }
    const {id, name} = policy;
    const settings: Steps = {
        ...(!policy.achAccount?.bankAccountID && {
            currency: () => member.updateGeneralSettings(id, name, oneOf(['USD', 'EUR', 'JPY'])),
        }),
        approvals: () => member.setWorkspaceApprovalMode(id, member.getDefaultApprover(policy), oneOf(['BASIC', 'OPTIONAL'])),
        harvesting: () => member.setWorkspaceAutoHarvesting(id, happens(0.5)),
        frequency: () =>
            member.setWorkspaceAutoReportingFrequency(id, oneOf(['instant', 'manual', 'immediate', 'weekly', 'monthly', 'trip'])),
        ...(policy.reimbursementChoice !== 'reimburseNo' && {
            autoPayment: () => member.enablePolicyAutoReimbursementLimit(id, !policy.shouldShowAutoReimbursementLimitOption),
        }),
        ...(policy.approvalMode !== 'OPTIONAL' && {
            selfApproval: () => member.setPolicyPreventSelfApproval(id, !policy.preventSelfApproval),
            autoApproval: () => {
                member.enableAutoApprovalOptions(id, !policy.shouldShowAutoApprovalOptions);
                // An audit would pick other reports at each run
                member.setPolicyAutomaticApprovalRate(id, '0');
            },
        }),
    };
    const end: Steps =
        isOwner && happens(0.3) && !member.findOpenBalance(policy) ? {deleteWorkspace: () => member.deleteWorkspace(id)} : {};
    // Only the drawn function runs, so a list that another kind would choose from may be empty
    // without harm. `leave` and `end` are often empty themselves, and then the call yields no
    // steps.
    return {
        ...oneOf([
            () => changeMember(member, policy, colleagues),
            () => changeWorkflows(member, policy),
            () => changeCodes(member, policy),
            () => settings,
            () => leave,
            () => end,
        ])(),
    };
}
