/*
 * Builds a new workspace with its chats and members, lays chosen parts of another one over it, or
 * takes one apart. A copy runs the whole of an ordinary creation first and then overwrites what
 * the original should supply, so a change to creation also reaches copies. Ending a workspace goes
 * the other way round: whatever reports and expenses need from it is written down while the record
 * can still be read, and only then is the record removed, from the shared data first and from the
 * members' own data after that.
 */
import {randomInt} from 'node:crypto';
import {mapValues, omit, pick} from 'es-toolkit';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {mileageRates} from '@src/constants/const/mileageRates';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {expensesOf, reportsOfChat, settingsKey, settleReport, takeFieldsAlong, taxNameOf, turnOf, writeNextStep} from '../../books';
import type {NewWorkspace} from '@src/types/commands/workspaces';
import type {DuplicatePart} from '@src/types/lodex/workspaces/Policy';
import type {PolicyEmployee} from '@src/types/lodex/workspaces/PolicyEmployee';
import {adminOf, allow, ALREADY_EXISTS, noLimitedDelegate, ownerOf, refuse, signedIn, unusedIDs, when} from '../../access';
import {newID} from '../../chats/chats';
import {timeNow} from '../../store/clock';
import {fateAsIn, setFate, startSync} from '../accounting/syncing';
import {closeCardsOfOthers} from '../cards/own/closeCard';
import type {Call, CallOf, Handlers} from '../../Command';
import {fieldsAt, isFields, listOf, setUpdate, textOf} from '../../store/records';
import {keepPaymentsOf} from '../expenses/deciding/paying';
import {endSetup} from '../payments/setup';
import {postGuidedSetup} from '../onboarding/guidedSetup';
import {keepCodes} from '../expenses/exporting/bookings';
import {bankAccountsOf} from '../payments/accounts';
import {categoriesOf, changeCategories} from './categories';
import {switchFeature} from './features';
import {copyImportNotes} from './importNotes';
import {accountFor, welcome} from './members';
import {addMembers, archive, chooseDefaultWorkspace, handAdminDutiesToOwner, handApprovalsToOwner, openRoom, shutOut} from './membership';
import {repriceCategories, repriceSettings} from './repricing';
import {currencyOf, flag, nameOf, oneOf} from './values';
import {
    allReports,
    reportsOf,
    roomOf,
    roomsBilling,
    namedWorkspace,
    showOnReports,
    workspaceOf,
    type StoredPolicy,
    type Workspace,
} from './workspace';

/** A workspace is created, copied and deleted. */

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS, REPORT, SECURITY_GROUP, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {ROLE, TYPE, APPROVAL_MODE, AUTO_REPORTING_FREQUENCIES, DUPLICATE_PARTS, MORE_FEATURES} = CONST.POLICY;
const {NAME_DISTANCE, NAME_PER_DIEM_INTERNATIONAL, DEFAULT_RATE, MILEAGE_IRS_RATE} = CONST.CUSTOM_UNITS;
const {REIMBURSEMENT_NO} = CONST.POLICY.REIMBURSEMENT_CHOICES;
const TEAM_CHOICES: readonly string[] = ['', CONST.ONBOARDING_CHOICES.MANAGE_TEAM, CONST.ONBOARDING_CHOICES.LOOKING_AROUND];

/**
 * Builds the record, while storing it, opening its chats and adding people is left to
 * createWorkspace. It has no employee list yet; that comes with addMembers. A picture is the
 * exception, as it is added to the files right here.
 */
function newPolicy({service, text, json, file}: Call<keyof NewWorkspace>, ownerAccountID: number): StoredPolicy {
    const owner = service.accounts.loginOf(ownerAccountID);
    const [currency, picture] = [currencyOf(text('currency') || CONST.CURRENCY.USD), file('file')];
    // IDs sent with the command are used as they come, and new ones are made only where they are
    // blank.
    const [customUnitID, customUnitRateID] = [nameOf(text('customUnitID') || newID()), nameOf(text('customUnitRateID') || newID())];
    // A currency without a mileage rate of its own gets the default rate, scaled by the base
    // offset, per mile.
    const {rate, unit} = mileageRates[currency] ?? {
        rate: MILEAGE_IRS_RATE * CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET,
        unit: 'mi',
    };
    const rates = {[customUnitRateID]: {customUnitRateID, name: DEFAULT_RATE, rate, enabled: true, currency}};
    // Only an entry that names workflows and turns them off counts as declining. A feature list
    // that doesn't mention them leaves the decision to the engagement choice.
    const declinesWorkflows = listOf(json('features')).some(
        ({id, enabled}) => id === MORE_FEATURES.ARE_WORKFLOWS_ENABLED && !flag(enabled),
    );
    // Whoever came to track only their own spending needs nobody to approve it
    const isForTeam = TEAM_CHOICES.includes(text('engagementChoice')) && !declinesWorkflows;
    // Several fields hang on isForTeam and have to agree. A team gets basic approval, immediate
    // reporting, workflows on and harvesting off; otherwise approval is optional, reporting
    // instant, workflows off and harvesting on. The upper bound of randomInt is exclusive, so
    // workspaceAccountID lies between 100,000,000 and 999,999,999 and has nine digits.
    return {
        id: nameOf(text('policyID')),
        name: nameOf(text('policyName')),
        type: oneOf(text('type') || TYPE.TEAM, {team: TYPE.TEAM, corporate: TYPE.CORPORATE}),
        owner,
        ownerAccountID,
        workspaceAccountID: randomInt(100_000_000, 1_000_000_000),
        outputCurrency: currency,
        created: timeNow(),
        ...(picture && {avatarURL: service.files.add(picture), originalFileName: picture.name}),
        isPolicyExpenseChatEnabled: true,
        approvalMode: isForTeam ? APPROVAL_MODE.BASIC : APPROVAL_MODE.OPTIONAL,
        approver: owner,
        autoReporting: true,
        autoReportingFrequency: isForTeam ? AUTO_REPORTING_FREQUENCIES.IMMEDIATE : AUTO_REPORTING_FREQUENCIES.INSTANT,
        harvesting: {enabled: !isForTeam},
        reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL,
        areWorkflowsEnabled: isForTeam,
        areCategoriesEnabled: true,
        areCompanyCardsEnabled: true,
        requiresCategory: true,
        defaultReimbursable: true,
        defaultBillable: false,
        disabledFields: {defaultBillable: true, reimbursable: false},
        fieldList: {[CONST.POLICY.FIELDS.FIELD_LIST_TITLE]: CONST.POLICY.DEFAULT_TITLE_FIELD},
        mccGroup: Object.fromEntries(
            Object.entries(CONST.POLICY.DEFAULT_MCC_GROUPS).map(([groupID, category]) => [groupID, {groupID, category}]),
        ),
        customUnits: {[customUnitID]: {customUnitID, name: NAME_DISTANCE, attributes: {unit}, rates}},
    };
}

/** How somebody last paid what; an older form is a bare name. */
function readLastMethod(sent: unknown) {
    if (!isFields(sent)) {
        return nameOf(sent);
    }
    const methods = ['iou', 'expense', 'invoice', 'lastUsed'].map((kind) => [kind, fieldsAt(sent, kind)] as const);
    // A kind without a name is left out of the result. An account ID of '12' becomes 12, while
    // 'abc' gives NaN and a missing one NaN too, and both end as null, as does zero.
    return Object.fromEntries(
        methods.flatMap(([kind, {name, bankAccountID}]) =>
            textOf(name) ? [[kind, {name: nameOf(name), bankAccountID: Number(bankAccountID) || null}]] : [],
        ),
    );
}

/** Creates the workspace that a command's creation parameters describe, with its admins' room and the sender's expense chat. */
function createWorkspace(call: Call<keyof NewWorkspace>): Workspace {
    const {change, accountID, text, json} = call;
    // The owner can be somebody other than the sender, and an address that nobody has yet gets an
    // account through accountFor.
    const ownerID = text('ownerEmail') ? accountFor(call, text('ownerEmail')) : accountID;
    const policy = newPolicy(call, ownerID);
    change.claimIDs(policy.id);
    // The chats of a deleted workspace still name it, and those of none name a made-up one: both would get an admin
    if (policy.id === CONST.POLICY.ID_FAKE || allReports(call).some(({policyID}) => policyID === policy.id)) {
        refuse(ALREADY_EXISTS);
    }
    // The record has to be stored before namedWorkspace is called below, because that finds the
    // workspace by the command, and the room, the members and the features all build on what it
    // returns.
    change.set(`${POLICY}${policy.id}`, policy);
    change.set(
        `${POLICY_CATEGORIES}${policy.id}`,
        Object.fromEntries(Object.values(CONST.POLICY.DEFAULT_CATEGORIES).map((name) => [name, {name, enabled: true}])),
    );

    const workspace = namedWorkspace(call);
    const ids = {reportID: text('adminsChatReportID'), reportActionID: text('adminsCreatedReportActionID')};
    const room = openRoom(workspace, CONST.REPORT.CHAT_TYPE.POLICY_ADMINS, [ownerID], ids, {reportName: '#admins'});
    change.mergeOwn(ownerID, `${REPORT}${room}`, {isPinned: true});
    // The field holds a number, so a room ID of anything but digits refuses the command. Without
    // the pattern, Number would turn '1e3' into 1000 and 'abc' into NaN.
    workspace.update({chatReportIDAdmins: /^\d+$/.test(room) ? Number(room) : refuse('Not an ID')});
    // When the owner is the sender, the same account stands here twice, both times as admin, so
    // neither entry can lower the role. Somebody who creates for another becomes a plain user
    // unless makeMeAdmin is set. The chat IDs from the command belong to the sender's entry alone.
    addMembers(workspace, [
        {accountID: ownerID, role: ROLE.ADMIN},
        {
            accountID,
            role: ownerID === accountID || text('makeMeAdmin') === 'true' ? ROLE.ADMIN : ROLE.USER,
            chat: {reportID: text('expenseChatReportID'), reportActionID: text('expenseCreatedReportActionID')},
        },
    ]);
    // IDs that match no known feature are skipped. Categories and company cards start switched on,
    // so an entry that turns them off has to be carried out; a refusal of workflows has been
    // heeded by newPolicy already. For the rest, an entry that isn't enabled needs no action.
    for (const {id, enabled} of listOf(json('features'))) {
        const feature = Object.values(MORE_FEATURES).find((name) => name === id);
        if (
            feature &&
            (flag(enabled) || feature === MORE_FEATURES.ARE_CATEGORIES_ENABLED || feature === MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED)
        ) {
            switchFeature(workspace, feature, flag(enabled));
        }
    }
    if (json('lastUsedPaymentMethod')) {
        // Merged under this policy's ID, so the methods remembered for other workspaces stay.
        change.mergeOwn(accountID, LODEXKEYS.NVP_LAST_PAYMENT_METHOD, {[policy.id]: readLastMethod(json('lastUsedPaymentMethod'))});
    }
    postGuidedSetup(call);
    return workspace;
}

function create(call: Call<keyof NewWorkspace>) {
    createWorkspace(call);
    // Somebody who creates a workspace for another is not in its admins' room, which their client has drawn already
    const room = `${REPORT}${call.text('adminsChatReportID')}` as const;
    return {lodexData: call.service.world.canSee(call.accountID, room) ? [] : [setUpdate(room, null)]};
}

/** No category or distance rate of a copy may name a tax rate that only the original has. */
const withoutTaxes = ({rules, customUnits = {}, ...policy}: StoredPolicy): StoredPolicy => ({
    ...policy,
    rules: omit(rules ?? {}, ['expenseRules']),
    customUnits: mapValues(customUnits, (unit) => ({...unit, rates: mapValues(unit.rates, (rate) => omit(rate, ['attributes']))})),
});

/**
 * The order of the steps matters, since later ones work on what earlier ones wrote: settings come
 * first, then units, categories and tags, then people and their details, and connections last.
 * Prices are converted and tax references dropped before anything is picked from the original.
 */
function duplicate(call: CallOf<'DuplicatePolicy'>) {
    const {service, change, text, list} = call;
    const original = workspaceOf(call, text('sourcePolicyID')).policy;
    // The owner of an account would have no say in a copy that pays from it
    const isOwnAccount =
        noLimitedDelegate.holds(call) &&
        Object.hasOwn(bankAccountsOf(service.world, call.accountID), original.achAccount?.bankAccountID ?? '');
    // The copy has the original's currency if the overview is copied or if the command names the
    // same one, with USD assumed where it names none. The bank account depends on this.
    const hasItsCurrency = list('parts').includes('overview') || (text('currency') || CONST.CURRENCY.USD) === original.outputCurrency;
    // Going through the known parts, not the sent list, drops unknown names and repeated ones. A
    // bank account that the sender doesn't hold, or that goes with another currency, is left out
    // quietly and the rest is still copied.
    const parts = Object.keys(DUPLICATE_PARTS).filter(
        (part): part is DuplicatePart =>
            list('parts').includes(part) && (part !== 'reimbursementAccount' || (isOwnAccount && hasItsCurrency)),
    );
    // A personal workspace can't be copied, nor can a copy be made for another owner. The test
    // precedes createWorkspace, so a refusal comes before anything of the copy exists, and the
    // copy belongs to the sender.
    const workspace = original.type === TYPE.PERSONAL || text('ownerEmail') ? refuse() : createWorkspace(call);
    const {outputCurrency} = parts.includes('overview') ? original : workspace.policy;
    const priced = {...original, ...repriceSettings(original, outputCurrency)};
    const source = parts.includes('taxes') ? priced : withoutTaxes(priced);
    // The employee list is kept apart from the other settings. Written along with them, it would
    // list people whom addMembers has not yet brought in.
    const {employeeList = {}, ...settings} = pick(
        source,
        parts.flatMap((part) => DUPLICATE_PARTS[part]),
    );
    // Settings follow the picked disabledFields, so a part that brings this field itself replaces
    // them. The type is taken over whichever parts were chosen, and invoice settings come without
    // their bank account.
    workspace.update({
        // Whether expenses can be billable is set beside the tags, also where there are no rules
        ...(parts.includes('tags') && {disabledFields: pick(source.disabledFields ?? {}, ['defaultBillable'])}),
        ...settings,
        type: source.type,
        ...(settings.invoice && {invoice: omit(settings.invoice, ['bankAccount'])}),
    });
    showOnReports(workspace);
    // Here the workflows part carries over only the choice not to reimburse; any other choice
    // leaves the copy with the one it has.
    if (parts.includes('workflows') && source.reimbursementChoice === REIMBURSEMENT_NO) {
        workspace.update({reimbursementChoice: REIMBURSEMENT_NO});
    }

    for (const [part, name] of [
        ['distanceRates', NAME_DISTANCE],
        ['perDiem', NAME_PER_DIEM_INTERNATIONAL],
    ] as const) {
        const unitOf = ({customUnits = {}}: StoredPolicy) => Object.values(customUnits).find((unit) => unit.name === name);
        const [own, unit] = [unitOf(workspace.policy), unitOf(source)];
        if (parts.includes(part) && unit) {
            const copied = parts.includes('categories') ? unit : omit(unit, ['defaultCategory']);
            // The unit that createWorkspace made is nulled in the same update that brings the
            // original's, or two of the same name would remain. Should both have the same ID, the
            // second key wins and the unit stays.
            workspace.update({customUnits: {...(own && {[own.customUnitID]: null}), [unit.customUnitID]: copied}});
        }
    }
    for (const [part, family] of [
        ['categories', POLICY_CATEGORIES],
        ['tags', POLICY_TAGS],
    ] as const) {
        if (parts.includes(part)) {
            // This replaces the whole family, so the default categories stored by createWorkspace
            // don't mix with copied ones. The repricing further down therefore has to wait until
            // this has run.
            change.set(`${family}${workspace.policyID}`, service.world.shared(`${family}${source.id}`));
        }
    }
    copyImportNotes(workspace, source);
    changeCategories(workspace, repriceCategories(categoriesOf(workspace), original.outputCurrency, outputCurrency));

    // Unlike accountFor, find creates nobody, so a login without an account is missing from the
    // copy.
    const members = Object.entries(employeeList).flatMap(([login, {role = ROLE.USER}]) => {
        const accountID = service.accounts.find(login);
        return accountID ? [{accountID, role}] : [];
    });
    welcome(call, addMembers(workspace, members).values());
    // Details are written only for people who really are in the copy by now. Otherwise somebody
    // left out above would return as an entry without a role.
    const copied = Object.entries(employeeList).filter(([login]) => workspace.policy.employeeList?.[login]);
    // What accounting knows of people stays theirs, and whom they submit to belongs to the workflows
    const fieldsOf = ({role: _role, ...member}: PolicyEmployee) =>
        parts.includes('workflows') ? member : pick(member, Object.values(CONST.CUSTOM_FIELD_KEYS));
    // The role is taken out of what is written, because addMembers has dealt with it. Without the
    // workflows part only the custom fields remain.
    workspace.update({employeeList: Object.fromEntries(copied.map(([login, member]) => [login, fieldsOf(member)]))});
    // Both handovers follow the member details, which can bring approvers with them, and so work
    // on the finished list.
    handApprovalsToOwner(workspace);
    handAdminDutiesToOwner(workspace);
    // A new policy starts without connections, so one is found here only if a chosen part brought
    // it.
    for (const connection of Object.values(CONST.POLICY.CONNECTIONS.NAME)) {
        // It brings what has not been copied
        if (workspace.policy.connections?.[connection]) {
            setFate(workspace, fateAsIn(workspace, source.id));
            startSync(workspace, connection);
        }
    }
}

/** What was said and spent in a workspace can still be read. */
export function endWorkspace(call: Call, policyID: string) {
    const workspace = workspaceOf(call, policyID);
    const {service, change} = workspace;
    // The three refusals stand before the first change. A balance that is missing or zero is falsy
    // and lets the deletion go on; any other amount stops it.
    if (workspace.policy.type === TYPE.PERSONAL) {
        refuse('A personal workspace stays');
    }
    if (workspace.policy.invoice?.bankAccount?.stripeConnectAccountBalance) {
        refuse('The invoice balance would be lost');
    }
    if (service.world.shared(settingsKey(workspace.policy.workspaceAccountID ?? 0)).currentBalance) {
        refuse('The workspace owes the balance of its cards');
    }
    keepPaymentsOf(call, policyID);
    endSetup(call, policyID);
    // Looked up while the workspace still exists, since the loop at the end needs to know whose
    // own data to clear.
    const members = service.world.index.accountsSeeing(`policy_${policyID}`);
    closeCardsOfOthers(call, workspace.policy.workspaceAccountID, new Set());
    const {CHAT, TASK} = CONST.REPORT.TYPE;
    // Tasks are archived, and so are chats that have a chat type. A plain chat, or a report of any
    // other type, isn't passed on.
    archive(
        workspace,
        reportsOf(workspace).filter(({type, chatType}) => type === TASK || (type === CHAT && !!chatType)),
        CONST.REPORT.ARCHIVE_REASON.POLICY_DELETED,
        () => call.accountID,
    );
    // Reports that still wait for somebody are picked out under the present state. Their next step
    // is written only after the deletion, so that it describes a report whose workspace is gone.
    const unfinished = reportsOf(workspace).filter((report) => turnOf(service.world, report));
    // The policy, its categories and its tags are deleted right after this loop, so whatever a
    // report or an expense still needs from them has to be written onto it here.
    for (const report of reportsOf(workspace)) {
        if (workspace.policy.areReportFieldsEnabled) {
            takeFieldsAlong(call, report);
        }
        for (const expense of expensesOf(service.world, report.reportID)) {
            keepCodes(call, expense, report);
            const taxRate = taxNameOf(service.world, policyID, expense);
            // Nobody could mend them any more, and no admin is left without whom what the company answers for goes to no other workspace
            change.set(`${TRANSACTION_VIOLATIONS}${expense.transactionID}`, []);
            // Expenses without a liability whose tax name is unchanged are spared a write. A tax
            // rate that has no name is written as null, which clears it.
            if (expense.comment?.liabilityType || taxRate !== expense.taxRate) {
                change.merge(`${TRANSACTION}${expense.transactionID}`, {taxRate: taxRate ?? null, comment: {liabilityType: null}});
            }
        }
    }
    for (const family of [POLICY_CATEGORIES, POLICY_TAGS, POLICY]) {
        change.set(`${family}${policyID}`, null);
    }
    for (const report of unfinished) {
        writeNextStep(call, report);
    }
    const adminsRoom = roomOf(workspace, CONST.REPORT.CHAT_TYPE.POLICY_ADMINS);
    for (const accountID of members) {
        // Nobody can leave it, and it came with its pin
        if (adminsRoom && fieldsAt(service.world.view(accountID, `${REPORT}${adminsRoom.reportID}`)).isPinned) {
            change.mergeOwn(accountID, `${REPORT}${adminsRoom.reportID}`, {isPinned: false});
        }
        for (const family of [POLICY_CATEGORIES, POLICY_TAGS, POLICY]) {
            // Removing the shared record doesn't reach what was merged into a member's own, such
            // as the logins that invite notes there, so these are cleared one by one.
            change.setOwn(accountID, `${family}${policyID}`, null);
        }
        chooseDefaultWorkspace(call, accountID);
    }
}

/** Whoever had the workspace pays in person what others have billed it, and what they will be billed there is nobody else's business. */
function deleteWorkspace(call: CallOf<'DeleteWorkspace'>) {
    const {service, change, accountID} = call;
    const workspace = namedWorkspace(call);
    // Rooms and colleagues are both collected before endWorkspace removes the record they are
    // found through. The sender is left out of the colleagues, so only the others are shut out,
    // and the rooms are still needed afterwards.
    const rooms = roomsBilling(workspace);
    const colleagues = [...service.world.index.accountsSeeing(`policy_${workspace.policyID}`)].filter((id) => id !== accountID);
    shutOut(workspace, colleagues, (chat) => rooms.some(({reportID}) => reportID === chat.reportID));
    endWorkspace(call, workspace.policyID);
    for (const {reportID} of rooms) {
        // The null is deliberate: this object is merged, and without it the receiver would keep
        // the ID of the deleted workspace.
        const invoiceReceiver = {type: CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL, accountID, policyID: null};
        change.merge(`${REPORT}${reportID}`, {invoiceReceiver});
        // Only invoices that still wait for somebody pass to the former owner; finished ones keep
        // their manager. The new manager is written before the report is settled, so that settling
        // sees it.
        for (const invoice of reportsOfChat(service.world, reportID).filter((report) => turnOf(service.world, report))) {
            change.merge(`${REPORT}${invoice.reportID}`, {managerID: accountID});
            settleReport(call, invoice.reportID);
        }
    }
}

/**
 * These IDs are chosen by the client, and creating and copying both need them to be unused.
 */
const newIDs = unusedIDs('policyID', 'adminsChatReportID', 'expenseChatReportID');

/** A company may keep its people from making workspaces. */
const allowedByCompany = when(({service: {accounts, world}, accountID}) => {
    const groups = fieldsAt(world.view(accountID, LODEXKEYS.MY_DOMAIN_SECURITY_GROUPS));
    // The groups are keyed by domain, so the part of the main login after the @ is looked up.
    // Secondary logins play no role.
    const groupID = textOf(groups[accounts.loginOf(accountID).split('@')[1] ?? '']);
    // Only an explicit true forbids new workspaces; with no group, or a group without this
    // setting, they are allowed.
    return fieldsAt(world.view(accountID, `${SECURITY_GROUP}${groupID}`)).enableRestrictedPolicyCreation !== true;
}, 'The company allows no new workspaces');

/**
 * In a copy command policyID names the workspace to be made, so the admin check is pointed at
 * sourcePolicyID instead. Deleting asks for more than an admin: it has to be the owner, and not
 * through a limited delegate.
 */
export const lifecycleHandlers: Handlers = {
    [WRITE_COMMANDS.CREATE_WORKSPACE]: allow(signedIn, allowedByCompany, newIDs, create),
    [WRITE_COMMANDS.DUPLICATE_POLICY]: allow(adminOf('sourcePolicyID'), allowedByCompany, newIDs, duplicate),
    [WRITE_COMMANDS.DELETE_WORKSPACE]: allow(ownerOf(), noLimitedDelegate, deleteWorkspace),
};
