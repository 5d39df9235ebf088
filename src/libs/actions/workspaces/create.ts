/*
 * Builds new workspaces on the client, as drafts or as full records that can be used while the
 * command to create them is under way. `buildNewWorkspace` makes the policy and its chats and
 * collects their IDs into parameters, so that the service creates everything under the IDs already
 * shown. `buildPolicyData` turns these into the updates for showing, success and failure, and
 * `createWorkspace` sends them. The draft functions only write to the store; their records are
 * cleared when a workspace with the same IDs is created.
 */
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {TranslationPath} from '@src/languages/types';
import {optimisticMerge, write} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getKeptFileKey, keepFile} from '@src/libs/files/FileUtils/keptFiles';
import {GoogleTagManager} from '@src/libs/diagnostics/Telemetry/GoogleTagManager';
import {buildFirstWorkspaceSetup} from '@src/libs/onboarding/guidedSetup';
import {buildOptimisticWorkspaceChats, getCurrentUserAccountID, getCurrentUserEmail} from '@src/libs/reports/ReportUtils';
import {getActiveAdminWorkspaces} from '@src/libs/workspaces/PolicyUtils';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {OnboardingPurpose} from '@src/types/lodex/Onboarding';
import type {Policy, SwitchedFeature} from '@src/types/lodex/workspaces/Policy';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {LastPaymentMethod} from '@src/types/lodex/payments/Wallet';
import {buildOptimisticMccGroup} from './lists/categories';
import {forAll} from './changePolicy';
import {buildNewPolicy} from './newPolicy';
import type {NewWorkspaceOptions} from './newPolicy';

const {
    POLICY,
    POLICY_DRAFTS,
    POLICY_CATEGORIES,
    POLICY_CATEGORIES_DRAFT,
    POLICY_TAGS,
    REPORT,
    REPORT_ACTIONS,
    REPORT_DRAFT,
    REPORT_METADATA,
} = LODEXKEYS.DARUZUZION;

/** What the service needs in order to create the same workspace as this client has shown. */
export interface WorkspaceCreationParams {
    policyID: string;
    /**
     * The two chats and their first actions are sent by ID as well, because the client shows them
     * before the service has made them.
     */
    adminsChatReportID: string;
    adminsCreatedReportActionID: string;
    expenseChatReportID: string;
    expenseCreatedReportActionID: string;
    /**
     * Empty when the options name no owner.
     */
    ownerEmail: string;
    makeMeAdmin: boolean;
    policyName: string;
    type: string;
    customUnitID: string;
    customUnitRateID: string;
    currency: string;
    /**
     * Present only when an avatar was chosen.
     */
    file?: File;
}

/**
 * Built anew for each call. The entries carry no pending mark of their own, because the creation
 * of the workspace covers them.
 */
const buildDefaultCategories = (): PolicyCategories =>
    Object.fromEntries(Object.values(CONST.POLICY.DEFAULT_CATEGORIES).map((name) => [name, {name, enabled: true, errors: null}]));

/**
 * A given `expenseChatReportID` is handed to the builder of the chats, so that a chat already
 * drafted can keep its ID.
 */
function buildNewWorkspace(options: NewWorkspaceOptions, expenseChatReportID?: string) {
    const {policyOwnerEmail = '', makeMeAdmin = false, file} = options;
    const {policy, units} = buildNewPolicy(options);
    const chats = buildOptimisticWorkspaceChats(policy.id, policy.name, expenseChatReportID);
    // Name, type, IDs and currency are taken from what was built, not from the options, so that
    // values filled in on the way are sent exactly as they are shown.
    const params: WorkspaceCreationParams = {
        policyID: policy.id,
        adminsChatReportID: chats.adminsChatReportID,
        adminsCreatedReportActionID: chats.adminsCreatedReportActionID,
        expenseChatReportID: chats.expenseChatReportID,
        expenseCreatedReportActionID: chats.expenseCreatedReportActionID,
        ownerEmail: policyOwnerEmail,
        makeMeAdmin,
        policyName: policy.name,
        type: policy.type,
        customUnitID: units.customUnitID,
        customUnitRateID: units.customUnitRateID,
        currency: units.outputCurrency,
        ...(file && {file: file.file}),
    };
    return {policy, chats, params};
}

/** Gives the pages of a workspace something to show before it is created. */
export function createDraftInitialWorkspace(options: NewWorkspaceOptions): void {
    const {file, makeMeAdmin = false} = options;
    // Only the policy is needed here. No chats are built and no parameters are returned, so
    // nothing from this call can be sent later.
    const {policy} = buildNewPolicy(options);
    // `approvalMode` comes after the spread and so replaces the one that `buildNewPolicy` chose.
    void Lodex.set(`${POLICY_DRAFTS}${policy.id}`, {
        ...policy,
        makeMeAdmin,
        approvalMode: CONST.POLICY.APPROVAL_MODE.OPTIONAL,
        ...(file && {avatarURL: file.uri, originalFileName: file.name}),
    });
}

/** Prepares a workspace that will be created together with the first expense in it. */
export function createDraftWorkspace(options: NewWorkspaceOptions): WorkspaceCreationParams {
    // Sends nothing. The caller gets the parameters and has to pass their IDs on with the expense,
    // or the workspace created then would not match this draft.
    const {policy, chats, params} = buildNewWorkspace(options);
    // Policy, expense chat and categories are written in one update, so that a page doesn't find
    // one without the others. The admins room is only linked, and only for somebody who becomes an
    // admin; no draft of it is stored.
    void Lodex.update([
        setUpdate(`${POLICY_DRAFTS}${policy.id}`, {
            ...policy,
            ...(options.makeMeAdmin && {chatReportIDAdmins: Number(chats.adminsChatReportID)}),
        }),
        setUpdate(`${REPORT_DRAFT}${chats.expenseChatReportID}`, chats.expenseChatData),
        setUpdate(`${POLICY_CATEGORIES_DRAFT}${policy.id}`, buildDefaultCategories()),
    ]);
    return params;
}

/**
 * The two omitted options are worked out in `buildPolicyData`, from `engagementChoice` and
 * `featuresMap`, so a caller can't contradict these.
 */
export interface CreateWorkspaceOptions extends Omit<NewWorkspaceOptions, 'introSelected' | 'declinesWorkflows'> {
    /** What the user came for; it decides how the workspace pays and approves. */
    engagementChoice?: OnboardingPurpose;
    /** The ID that the user's expense chat had in the workspace's draft. */
    draftChatReportID?: string;
    /** Gives somebody who came for something else the first steps of a workspace, in its admins room. */
    shouldAddOnboardingTasks?: boolean;
    companySize?: string;
    userReportedIntegration?: string;
    /** The features that the user asked for or declined, by their names in `MORE_FEATURES`. */
    featuresMap?: ReadonlyArray<{id: SwitchedFeature; enabled: boolean}>;
    /** How the user will first be offered to pay here. */
    lastUsedPaymentMethod?: LastPaymentMethod[string];
    /** What the workspace says when the service refuses it. */
    refusal?: TranslationPath;
}

/** What a new workspace has of the chosen features. */
function switchFeatures(featuresMap: CreateWorkspaceOptions['featuresMap'] = []): Partial<Policy> {
    // Most features are a plain flag under their own ID; taxes and receipt partners are stored in
    // another shape and are handled first.
    const {ARE_TAXES_ENABLED, ARE_RECEIPT_PARTNERS_ENABLED} = CONST.POLICY.MORE_FEATURES;
    const changes = featuresMap.map(({id, enabled}) => {
        if (id === ARE_TAXES_ENABLED) {
            // Taxes that are off give false, which `Object.assign` skips. So tags on and taxes off
            // come out as `{areTagsEnabled: true}`, with no tax fields at all.
            return enabled && {tax: {trackingEnabled: true}, taxRates: CONST.DEFAULT_TAX};
        }
        if (id === ARE_RECEIPT_PARTNERS_ENABLED) {
            return {receiptPartners: {enabled}};
        }
        return {[id]: enabled};
    });
    // Without any chosen features this is an empty object. When a feature is listed twice, the
    // later entry wins.
    return Object.assign({}, ...changes);
}

/** The lists and parameters with which a workspace appears, with its admins room and the user's own expense chat. */
export function buildPolicyData({
    engagementChoice,
    companySize,
    userReportedIntegration,
    featuresMap,
    lastUsedPaymentMethod,
    draftChatReportID,
    shouldAddOnboardingTasks = false,
    refusal = 'workspace.editor.genericFailureMessage',
    ...options
}: CreateWorkspaceOptions) {
    // True only if workflows are listed and switched off. Leaving them out of the list, or having
    // no list, doesn't count as declining.
    const declinesWorkflows = featuresMap?.some(({id, enabled}) => id === CONST.POLICY.MORE_FEATURES.ARE_WORKFLOWS_ENABLED && !enabled);
    const {policy, chats, params} = buildNewWorkspace(
        {...options, introSelected: {choice: engagementChoice}, declinesWorkflows},
        draftChatReportID,
    );
    const {adminsChatReportID, expenseChatReportID, pendingChatMembers} = chats;
    const features = switchFeatures(featuresMap);
    const groups = buildOptimisticMccGroup();
    // Stored under the new workspace's ID in a record shared by all workspaces, hence a merge. It
    // stays undefined without a payment method, and then the lists below leave it out.
    const payment = lastUsedPaymentMethod && optimisticMerge(LODEXKEYS.NVP_LAST_PAYMENT_METHOD, {[policy.id]: lastUsedPaymentMethod});
    // Both chats go through the same steps on showing, success and failure, so the lists below
    // loop over this pair.
    const rooms = [
        {reportID: adminsChatReportID, report: chats.adminsChatData, actions: chats.adminsReportActionData},
        {reportID: expenseChatReportID, report: chats.expenseChatData, actions: chats.expenseReportActionData},
    ];
    // Later spreads win: chosen features replace what the new policy has by default. The records
    // are set whole, but the metadata is merged. Drafts under the same IDs are cleared in the same
    // step, including the chat's draft when its ID was reused, so that a workspace is never there
    // both as a draft and for real.
    const optimisticData: LodexUpdate[] = [
        setUpdate(`${POLICY}${policy.id}`, {
            ...policy,
            ...features,
            ...groups.optimisticData,
            chatReportIDAdmins: Number(adminsChatReportID),
            ...(options.file && {avatarURL: options.file.uri, originalFileName: options.file.name}),
        }),
        setUpdate(`${POLICY_CATEGORIES}${policy.id}`, buildDefaultCategories()),
        ...(features.areTagsEnabled ? [setUpdate(`${POLICY_TAGS}${policy.id}`, CONST.POLICY.DEFAULT_TAG_LIST)] : []),
        ...(payment ? payment.optimisticData : []),
        setUpdate(`${POLICY_DRAFTS}${policy.id}`, null),
        setUpdate(`${POLICY_CATEGORIES_DRAFT}${policy.id}`, null),
        ...rooms.flatMap(({reportID, report, actions}) => [
            setUpdate(`${REPORT}${reportID}`, {...report, pendingFields: {addWorkspaceRoom: 'add'}}),
            setUpdate(`${REPORT_ACTIONS}${reportID}`, actions),
            mergeUpdate(`${REPORT_METADATA}${reportID}`, {isOptimisticReport: true, pendingChatMembers}),
            setUpdate(`${REPORT_DRAFT}${reportID}`, null),
        ]),
    ];
    // Success takes off pending marks and errors and leaves the shown values alone. The kept copy
    // of the avatar is dropped here, as the upload no longer needs it. The keys of the groups and
    // actions come from what was shown, so each mark that was set there is found again.
    const successData: LodexUpdate[] = [
        ...(options.file ? [setUpdate(getKeptFileKey(options.file.uri), null)] : []),
        mergeUpdate(`${POLICY}${policy.id}`, {
            mccGroup: forAll(Object.keys(groups.successData.mccGroup), {pendingAction: null}),
            pendingAction: null,
            errors: null,
            pendingFields: {autoReporting: null, approvalMode: null, reimbursementChoice: null},
            fieldList: {[CONST.POLICY.FIELDS.FIELD_LIST_TITLE]: {pendingFields: {defaultValue: null, deletable: null}}},
        }),
        ...rooms.flatMap(({reportID, actions}) => [
            mergeUpdate(`${REPORT}${reportID}`, {pendingFields: {addWorkspaceRoom: null}}),
            mergeUpdate(`${REPORT_ACTIONS}${reportID}`, Object.fromEntries(Object.keys(actions).map((id) => [id, {pendingAction: null}]))),
            mergeUpdate(`${REPORT_METADATA}${reportID}`, {isOptimisticReport: false, pendingChatMembers: null}),
        ]),
    ];
    // The workspace stays with its error until the user puts it away; its chats would only lead nowhere.
    const failureData: LodexUpdate[] = [
        mergeUpdate(`${POLICY}${policy.id}`, {
            pendingAction: 'add',
            errors: errorWithTranslationKey(refusal),
        }),
        ...(payment ? payment.failureData : []),
        ...rooms.flatMap(({reportID}) => [
            setUpdate(`${REPORT}${reportID}`, null),
            setUpdate(`${REPORT_ACTIONS}${reportID}`, null),
            setUpdate(`${REPORT_METADATA}${reportID}`, null),
        ]),
    ];
    // No owner given means the current user. For a workspace made for somebody else no first steps
    // are built, even when they are asked for.
    const isOwn = !options.policyOwnerEmail || options.policyOwnerEmail === getCurrentUserEmail();
    // The builder gets the policy with the chosen features already applied, so the steps can fit
    // the workspace as it will be shown.
    const setup =
        shouldAddOnboardingTasks && isOwn
            ? buildFirstWorkspaceSetup({...policy, ...features}, adminsChatReportID, engagementChoice)
            : undefined;
    // The order matters. On showing, the setup follows the rooms, because setting a room whole
    // would wipe out what the setup had put there. On failure it comes first, so that the nulls
    // for the rooms have the last word and no remains of the setup bring a room back. Optional
    // parameters are left out when they are empty, and lists and objects travel as JSON text.
    return {
        optimisticData: [...optimisticData, ...(setup?.optimisticData ?? [])],
        successData: [...successData, ...(setup?.successData ?? [])],
        failureData: [...(setup?.failureData ?? []), ...failureData],
        params: {
            ...params,
            ...(setup && {guidedSetupData: JSON.stringify(setup.guidedSetupData)}),
            ...(engagementChoice && {engagementChoice}),
            ...(companySize && {companySize}),
            ...(userReportedIntegration && {userReportedIntegration}),
            ...(featuresMap && {features: JSON.stringify(featuresMap)}),
            ...(lastUsedPaymentMethod && {lastUsedPaymentMethod: JSON.stringify(lastUsedPaymentMethod)}),
        },
    };
}

/** Tells analytics when a user who looks after no workspace creates one. Call it before the new one is in the store. */
function announceFirstWorkspace(): void {
    // Nothing is published without an account ID, or when the user already is an admin of an
    // active workspace.
    const accountID = getCurrentUserAccountID();
    if (accountID && getActiveAdminWorkspaces(Lodex.getCached(POLICY), getCurrentUserEmail()).length === 0) {
        GoogleTagManager.publishEvent(CONST.ANALYTICS.EVENT.WORKSPACE_CREATED, accountID);
    }
}

/** Creates a workspace. It can be opened at once. */
export function createWorkspace(options: CreateWorkspaceOptions = {}): WorkspaceCreationParams {
    // Kept before the request is written, under the URI of the file. Success clears the same key,
    // so the URI must not change in between.
    if (options.file) {
        keepFile(options.file.uri, options.file.file);
    }
    // The options come last, so a caller can replace both defaults. A key passed explicitly as
    // undefined also replaces its default: `engagementChoice: undefined` means no choice, not
    // MANAGE_TEAM.
    const {params, ...updates} = buildPolicyData({
        engagementChoice: CONST.ONBOARDING_CHOICES.MANAGE_TEAM,
        shouldAddOnboardingTasks: true,
        ...options,
    });
    announceFirstWorkspace();
    // Not awaited. The caller gets the IDs right away and can open the workspace before the
    // service has answered; a refusal shows up later as an error on the policy.
    void write(WRITE_COMMANDS.CREATE_WORKSPACE, params, updates);
    return params;
}
