/*
 * Handles the commands that create, change, leave and delete workspaces, with their members,
 * categories and tags. The table at the end ties commands to guarded handlers; small builders join
 * the admin check, the reading of the current record and the merge, so many entries just say which
 * fields change. Reading goes through world and writing through change, under keys made of a
 * prefix and the workspace's ID. Membership is spread over the employee list, people's own role
 * records and the participants of rooms, so adding, dropping or promoting somebody touches more
 * than one of these.
 */
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {adminOf, allow, ALREADY_EXISTS, memberOf, signedIn} from '../access';
import {createChat, newID} from '../chats';
import {timeNow} from '../clock';
import type {Answer, Call, Handler, Handlers} from '../Command';
import {fieldsAt, isFields, textOf, type Fields} from '../records';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS, REPORT, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;
const {CHAT_TYPE} = CONST.REPORT;
const {ROLE} = CONST.POLICY;
const REFUSED: Answer = {jsonCode: 403, message: 'Only an admin may change this workspace'};

/**
 * Anything but the exact text 'true' counts as false, an absent field included.
 */
const isTrue = (text: string) => text === 'true';
/**
 * The same key serves the shared record and a person's own part of it, where their role is kept.
 */
const keyOf = ({text}: Call) => `${POLICY}${text('policyID')}`;
/**
 * The lists come out of sent JSON or stored records of unknown shape: what is no array becomes an
 * empty list, and entries that are no records drop out.
 */
const listOf = (value: unknown): Fields[] => (Array.isArray(value) ? value.filter(isFields) : []);

/** What only admins may do. */
function adminOnly(work: (call: Call, policy: Fields) => Answer | void): Handler {
    return allow(adminOf(), (call) => work(call, call.service.world.shared(keyOf(call))));
}

/**
 * The fields are merged, so those not returned stay as they are, and an empty object leaves the
 * workspace unchanged. Null is how entries are taken out throughout.
 */
const changePolicy = (fieldsOf: (call: Call, policy: Fields) => Fields): Handler =>
    adminOnly((call, policy) => call.change.merge(keyOf(call), fieldsOf(call, policy)));

/**
 * Takes the IDs that the client sent, if there are some, and makes a new report ID otherwise. The
 * set keeps an owner who is also an admin from being listed twice.
 */
function addExpenseChat({service, change}: Call, policyID: string, owner: number, admins: number[], ids: Fields = {}) {
    const policyName = service.world.shared(`${POLICY}${policyID}`).name;
    const reportID = createChat(change, {
        reportID: textOf(ids.reportID) || newID(),
        people: [...new Set([owner, ...admins])],
        createdActionID: textOf(ids.reportActionID),
        fields: {chatType: CHAT_TYPE.POLICY_EXPENSE_CHAT, policyID, policyName, ownerAccountID: owner},
    });
    // Written to the owner's own part, because the chat is "own" for that person and not for the
    // admins in it.
    change.mergeOwn(owner, `${REPORT}${reportID}`, {isOwnPolicyExpenseChat: true});
}

function createWorkspace(call: Call): Answer | void {
    const {service, change, accountID, text, file} = call;
    const {world, accounts, files} = service;
    const policyID = text('policyID');
    // An empty ID, or one with characters other than letters, digits and underscores, gets the
    // same answer as an ID in use. This must come before the set below, which writes a whole new
    // workspace under the key.
    if (!/^\w+$/.test(policyID) || world.shared(keyOf(call)).id) {
        return ALREADY_EXISTS;
    }
    const login = accounts.loginOf(accountID);
    const [name, currency, picture] = [text('policyName'), text('currency') || 'USD', file('file')];
    // Settled before the write, because each ID is used twice: as the key of its record and as a
    // field inside it.
    const [customUnitID, customUnitRateID] = [text('customUnitID') || newID(), text('customUnitRateID') || newID()];
    // The creator is owner, approver and first admin at once, and submits to themselves.
    change.set(keyOf(call), {
        id: policyID,
        name,
        type: text('type') || CONST.POLICY.TYPE.TEAM,
        owner: login,
        ownerAccountID: accountID,
        outputCurrency: currency,
        created: timeNow(),
        avatarURL: picture ? files.add(picture) : '',
        isPolicyExpenseChatEnabled: true,
        approvalMode: CONST.POLICY.APPROVAL_MODE.BASIC,
        approver: login,
        autoReporting: true,
        autoReportingFrequency: CONST.POLICY.AUTO_REPORTING_FREQUENCIES.IMMEDIATE,
        harvesting: {enabled: false},
        areCategoriesEnabled: true,
        areWorkflowsEnabled: true,
        areCompanyCardsEnabled: true,
        requiresCategory: true,
        defaultReimbursable: true,
        defaultBillable: false,
        disabledFields: {defaultBillable: true, reimbursable: false},
        chatReportIDAdmins: Number(text('adminsChatReportID')),
        employeeList: {[login]: {email: login, role: ROLE.ADMIN, submitsTo: login}},
        customUnits: {
            [customUnitID]: {
                customUnitID,
                name: CONST.CUSTOM_UNITS.NAME_DISTANCE,
                attributes: {unit: 'mi'},
                rates: {[customUnitRateID]: {customUnitRateID, name: CONST.CUSTOM_UNITS.DEFAULT_RATE, rate: 70, enabled: true, currency}},
            },
        },
    });
    // The role stands in the employee list too; changeRoles and addMembers likewise write it in
    // both places.
    change.mergeOwn(accountID, keyOf(call), {role: ROLE.ADMIN});
    // Categories are keyed by name, which is how the later commands find, rename and delete them.
    const categories = Object.values(CONST.POLICY.DEFAULT_CATEGORIES);
    change.set(
        `${POLICY_CATEGORIES}${policyID}`,
        Object.fromEntries(categories.map((category) => [category, {name: category, enabled: true}])),
    );
    createChat(change, {
        reportID: text('adminsChatReportID') || newID(),
        people: [accountID],
        createdActionID: text('adminsCreatedReportActionID'),
        fields: {chatType: CHAT_TYPE.POLICY_ADMINS, policyID, policyName: name, reportName: '#admins'},
    });
    // No admins are passed: the creator, the one admin so far, is in the chat as its owner.
    addExpenseChat(call, policyID, accountID, [], {
        reportID: text('expenseChatReportID'),
        reportActionID: text('expenseCreatedReportActionID'),
    });
}

/**
 * Logins without an account drop out, so the result can be shorter than the input and mustn't be
 * matched to it by position.
 */
const accountsOf = ({service}: Call, logins: string[]) => logins.flatMap((login) => service.accounts.find(login) ?? []);

/** The workspace's own rooms of some kinds, and its members' expense chats. */
function chatsOf({service}: Call, policyID: string, chatTypes: readonly string[]): Fields[] {
    // Goes through the shared reports entry by entry, as no index by workspace is used. A chat
    // counts when both its workspace and its type match.
    return service.world.vault
        .entries('shared', REPORT)
        .flatMap(([, report]) =>
            isFields(report) && report.policyID === policyID && chatTypes.includes(textOf(report.chatType)) ? [report] : [],
        );
}

/**
 * A record as participant adds the accounts to each matching room, and null takes them out. Being
 * a merge, it leaves the other people of the room alone.
 */
function changeRooms(call: Call, chatTypes: readonly string[], accountIDs: readonly number[], participant: Fields | null) {
    for (const {reportID} of chatsOf(call, call.text('policyID'), chatTypes)) {
        call.change.merge(`${REPORT}${textOf(reportID)}`, {participants: Object.fromEntries(accountIDs.map((id) => [id, participant]))});
    }
}

/**
 * Closes the chats and stamps them, but keeps them. The workspace's name is stored along, since
 * deleteWorkspace removes the record it comes from.
 */
function archive({change}: Call, reports: readonly Fields[], oldPolicyName: unknown) {
    const closed = {stateNum: CONST.REPORT.STATE_NUM.APPROVED, statusNum: CONST.REPORT.STATUS_NUM.CLOSED, oldPolicyName};
    for (const {reportID} of reports) {
        change.merge(`${REPORT}${textOf(reportID)}`, closed);
        change.merge(`${REPORT_NAME_VALUE_PAIRS}${textOf(reportID)}`, {private_isArchived: timeNow()});
    }
}

const PARTICIPANT = {notificationPreference: 'always'};

function addMembers(call: Call, policy: Fields) {
    const {service, change, text, json} = call;
    const policyID = text('policyID');
    const chatIDs = fieldsAt(json('reportCreationData'));
    const members = fieldsAt(policy.employeeList);
    // Taken from the members before the invitation, so an admin invited now isn't put into the new
    // chats of others invited with them.
    const admins = accountsOf(
        call,
        Object.keys(members).filter((login) => fieldsAt(members[login]).role === ROLE.ADMIN),
    );
    // Opens an account for an email that has none. The login as sent is kept beside the account's
    // own, because reportCreationData is keyed by the sent form while the employee list uses the
    // account's. A missing role means an ordinary user.
    const invited = listOf(json('employees')).map(({email, role}) => {
        const accountID = service.accounts.find(textOf(email)) ?? service.accounts.create(change, textOf(email));
        return {sentLogin: textOf(email), login: service.accounts.loginOf(accountID), accountID, role: textOf(role) || ROLE.USER};
    });
    change.merge(keyOf(call), {
        employeeList: Object.fromEntries(
            invited.map(({login, role}) => [login, {email: login, role, submitsTo: policy.approver || policy.owner}]),
        ),
    });
    for (const {accountID, role, sentLogin} of invited) {
        change.mergeOwn(accountID, keyOf(call), {role});
        const ids = fieldsAt(chatIDs[sentLogin]);
        // The ID sent may be that of a chat from an earlier membership. It is reopened if it is an
        // expense chat of this workspace and belongs to this very person; the three checks go
        // together.
        const old = ids.reportID ? service.world.report(textOf(ids.reportID)) : undefined;
        if (old?.policyID === policyID && old.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && old.ownerAccountID === accountID) {
            // Undoes what archive did: both state numbers go back to 0 here and the stamp is
            // cleared below. The person is also put back among the participants.
            change.merge(`${REPORT}${textOf(old.reportID)}`, {stateNum: 0, statusNum: 0, participants: {[accountID]: PARTICIPANT}});
            change.merge(`${REPORT_NAME_VALUE_PAIRS}${textOf(old.reportID)}`, {private_isArchived: null});
        } else {
            addExpenseChat(call, policyID, accountID, admins, ids);
        }
    }
    const everybody = [...accountsOf(call, Object.keys(members)), ...invited.map(({accountID}) => accountID)];
    // The client sends this ID when the announce room is to be opened; without it no room is made.
    if (text('announceChatReportID')) {
        createChat(change, {
            reportID: text('announceChatReportID'),
            people: everybody,
            createdActionID: text('announceCreatedReportActionID'),
            fields: {
                chatType: CHAT_TYPE.POLICY_ANNOUNCE,
                policyID,
                policyName: policy.name,
                reportName: '#announce',
                writeCapability: 'admins',
            },
        });
    }
    const newIDs = invited.map(({accountID}) => accountID);
    // Brings the invited people into an announce room that was there before. One opened just above
    // has them among its people already.
    changeRooms(call, [CHAT_TYPE.POLICY_ANNOUNCE], newIDs, PARTICIPANT);
    // Whoever has a role other than that of ordinary user joins the admins' room, not admins
    // alone.
    const helpers = invited.filter(({role}) => role !== ROLE.USER).map(({accountID}) => accountID);
    changeRooms(call, [CHAT_TYPE.POLICY_ADMINS], helpers, PARTICIPANT);
}

/** Takes members out; whoever they approved for goes to the owner. */
function dropMembers(call: Call, logins: readonly string[]) {
    const {service, change, text} = call;
    const policy = service.world.shared(keyOf(call));
    // The owner is left out of the removal, so there is still somebody to take over the approvals
    // below.
    const removed = new Set(logins.filter((login) => login !== policy.owner));
    const accountIDs = accountsOf(call, [...removed]);
    // A removed member becomes null. One who stays gets just the fields that pointed to somebody
    // removed: if b goes, {submitsTo: b, forwardsTo: d} yields {submitsTo: owner}, and the merge
    // keeps forwardsTo. Without such fields the entry is empty and changes nothing.
    const employees = Object.entries(fieldsAt(policy.employeeList)).map(([login, employee]) => {
        const handedOver = ['submitsTo', 'forwardsTo', 'overLimitForwardsTo'].filter((field) =>
            removed.has(textOf(fieldsAt(employee)[field])),
        );
        return [login, removed.has(login) ? null : Object.fromEntries(handedOver.map((field) => [field, policy.owner]))];
    });
    // Expense chats of the removed are archived rather than emptied, so addMembers can reopen them
    // if the person comes back.
    const chats = chatsOf(call, text('policyID'), [CHAT_TYPE.POLICY_EXPENSE_CHAT]);
    archive(
        call,
        chats.filter(({ownerAccountID}) => accountIDs.includes(Number(ownerAccountID))),
        policy.name,
    );
    changeRooms(call, [CHAT_TYPE.POLICY_ANNOUNCE, CHAT_TYPE.POLICY_ADMINS, CHAT_TYPE.POLICY_ROOM], accountIDs, null);
    change.merge(keyOf(call), {
        employeeList: Object.fromEntries(employees),
        ...(removed.has(textOf(policy.approver)) ? {approver: policy.owner} : {}),
    });
}

function leave(call: Call): Answer | void {
    const login = call.service.accounts.loginOf(call.accountID);
    // dropMembers passes over the owner silently, so without this check an owner's request would
    // look as if it had worked.
    if (call.service.world.shared(keyOf(call)).owner === login) {
        return {jsonCode: 403, message: "The owner can't leave"};
    }
    dropMembers(call, [login]);
}

function deleteWorkspace(call: Call, policy: Fields): Answer | void {
    const {change, accountID, text} = call;
    // Narrower than the guard in the table, which lets in admins: deleting is for the owner's
    // account alone.
    if (policy.ownerAccountID !== accountID) {
        return REFUSED;
    }
    const policyID = text('policyID');
    // Chats of every type are archived, with the name taken from the record read before its
    // removal below.
    archive(call, chatsOf(call, policyID, Object.values(CHAT_TYPE)), policy.name);
    for (const prefix of [POLICY_CATEGORIES, POLICY_TAGS, POLICY]) {
        change.set(`${prefix}${policyID}`, null);
    }
}

function changeRoles(call: Call) {
    const employees = listOf(call.json('employees'));
    call.change.merge(keyOf(call), {employeeList: Object.fromEntries(employees.map(({email, role}) => [textOf(email), {role}]))});
    for (const {email, role} of employees) {
        const accountIDs = accountsOf(call, [textOf(email)]);
        // Turning into an ordinary user takes a person out of the admins' room; another role puts
        // them in, which changes little for one already there.
        changeRooms(call, [CHAT_TYPE.POLICY_ADMINS], accountIDs, role === ROLE.USER ? null : PARTICIPANT);
        for (const accountID of accountIDs) {
            call.change.mergeOwn(accountID, keyOf(call), {role});
        }
    }
}

/**
 * Hands the current categories to the callback and merges what it returns, so a callback names
 * just the entries it changes.
 */
const changeCategories = (categoriesOf: (call: Call, categories: Fields) => Fields): Handler =>
    adminOnly((call) => {
        const key = `${POLICY_CATEGORIES}${call.text('policyID')}`;
        call.change.merge(key, categoriesOf(call, call.service.world.shared(key)));
    });

const changeCategory = (fieldsOf: (call: Call) => Fields): Handler =>
    changeCategories((call, categories) => {
        const name = call.text('categoryName');
        // An unknown name changes nothing; merging anyway would create a category with a single
        // field and no name.
        return categories[name] ? {[name]: fieldsOf(call)} : {};
    });

/** Moves a record to its new name. */
function renamed(records: Fields, oldName: string, newName: string): Fields {
    const record = records[oldName];
    // Without such a record, or with an empty new name, nothing changes. The order of the two keys
    // matters when both names are equal: the later one wins, so the record survives instead of
    // being set to null.
    return isFields(record) && newName ? {[oldName]: null, [newName]: {...record, name: newName}} : {};
}

/** Changes the list of tags whose place the command names. */
const changeTagList = (listOfTags: (call: Call, list: Fields) => Fields): Handler =>
    adminOnly((call) => {
        const key = `${POLICY_TAGS}${call.text('policyID')}`;
        // The index sent counts the lists in the order of their weights, not in the order stored.
        // With weights 3 and 1, index 0 means the list of weight 1.
        const lists = Object.values(call.service.world.shared(key))
            .filter(isFields)
            .sort((one, other) => Number(one.orderWeight) - Number(other.orderWeight));
        const list = lists[Number(call.text('tagListIndex'))] ?? CONST.POLICY.DEFAULT_TAG_LIST.Tag;
        const isNew = lists.length === 0;
        // A workspace without tag lists gets the default one. Its own fields are written along
        // with the change, as a merge of the tags alone would leave a list without a name.
        call.change.merge(key, {[textOf(list.name)]: {...(isNew ? list : {}), ...listOfTags(call, list)}});
    });

/**
 * Changes the tags within the list and leaves its name, weight and other fields to the merge.
 */
const changeTags = (tagsOf: (call: Call, tags: Fields) => Fields): Handler =>
    changeTagList((call, list) => ({tags: tagsOf(call, fieldsAt(list.tags))}));

/**
 * A missing enabled counts as true, so creating and switching share this: {name: 'Food'} becomes
 * an enabled entry under the key 'Food'.
 */
const enabledOf = (entries: unknown) =>
    Object.fromEntries(listOf(entries).map(({name, enabled = true}) => [textOf(name), {name, enabled}]));

/** A person's rule for one category or tag; an empty approver ends it. */
const setApprover = (field: 'category' | 'tag', nameField: string): Handler =>
    changePolicy(({text}, policy) => {
        const value = text(nameField);
        const approver = text('approver');
        const rules = listOf(fieldsAt(policy.rules).approvalRules);
        // Drops each rule with a condition on this field and value and keeps the rest, so setting
        // an approver twice replaces the rule instead of adding a second one.
        const others = rules.filter(({applyWhen}) => !listOf(applyWhen).some((rule) => rule.field === field && rule.value === value));
        const rule = {id: newID(), approver, applyWhen: [{condition: 'matches', field, value}]};
        // The text 'null' ends a rule just as an empty approver does. The full list is returned,
        // the kept rules included, and not just the new one.
        return {rules: {approvalRules: approver && approver !== 'null' ? [...others, rule] : others}};
    });

/**
 * Each entry pairs a command with its guard: creating needs a signed-in person, leaving a member,
 * and the rest an admin. Entries that return {} when something is missing rely on the merge doing
 * nothing.
 */
export const workspaceHandlers: Handlers = {
    [WRITE_COMMANDS.CREATE_WORKSPACE]: allow(signedIn, createWorkspace),
    [WRITE_COMMANDS.DELETE_WORKSPACE]: adminOnly(deleteWorkspace),
    [WRITE_COMMANDS.LEAVE_POLICY]: allow(memberOf(), leave),
    [WRITE_COMMANDS.UPDATE_WORKSPACE_DESCRIPTION]: changePolicy(({text}) => ({description: text('description')})),
    [WRITE_COMMANDS.UPDATE_POLICY_ADDRESS]: changePolicy(({text}) => ({
        address: Object.fromEntries(
            ['addressStreet', 'city', 'state', 'zipCode', 'country'].map((field) => [field, text(`data[${field}]`)]),
        ),
    })),
    [WRITE_COMMANDS.UPDATE_WORKSPACE_AVATAR]: changePolicy(({service, file}) => {
        // Without a picture the old avatar stays; removing it is a command of its own.
        const picture = file('file');
        return picture ? {avatarURL: service.files.add(picture), originalFileName: picture.name} : {};
    }),
    [WRITE_COMMANDS.DELETE_WORKSPACE_AVATAR]: changePolicy(() => ({avatarURL: '', originalFileName: null})),

    [WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE]: adminOnly(addMembers),
    [WRITE_COMMANDS.DELETE_MEMBERS_FROM_WORKSPACE]: adminOnly((call) => dropMembers(call, call.list('emailList'))),
    [WRITE_COMMANDS.UPDATE_WORKSPACE_MEMBERS_ROLE]: adminOnly(changeRoles),
    [WRITE_COMMANDS.UPDATE_POLICY_MEMBERS_CUSTOM_FIELDS]: changePolicy(({json}) => ({
        employeeList: Object.fromEntries(listOf(json('employees')).map(({email, ...fields}) => [textOf(email), fields])),
    })),

    [WRITE_COMMANDS.CREATE_WORKSPACE_CATEGORIES]: changeCategories(({json}) => enabledOf(json('categories'))),
    [WRITE_COMMANDS.SET_WORKSPACE_CATEGORIES_ENABLED]: changeCategories(({json}) => enabledOf(json('categories'))),
    [WRITE_COMMANDS.DELETE_WORKSPACE_CATEGORIES]: changeCategories(({list}) =>
        Object.fromEntries(list('categories').map((name) => [name, null])),
    ),
    [WRITE_COMMANDS.RENAME_WORKSPACE_CATEGORY]: changeCategories(({json}, categories) => {
        // Reads the first pair of an object such as {"Old": "New"}. An empty object falls back to
        // two empty names, which renamed turns into no change.
        const [[oldName, newName] = ['', '']] = Object.entries(fieldsAt(json('categories')));
        return renamed(categories, oldName, textOf(newName));
    }),
    [WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_GL_CODE]: changeCategory(({text}) => ({'GL Code': text('glCode')})),
    [WRITE_COMMANDS.SET_POLICY_CATEGORY_DESCRIPTION_REQUIRED]: changeCategory(({text}) => ({
        areCommentsRequired: isTrue(text('areCommentsRequired')),
    })),
    [WRITE_COMMANDS.SET_POLICY_CATEGORY_APPROVER]: setApprover('category', 'categoryName'),
    [WRITE_COMMANDS.SET_WORKSPACE_REQUIRES_CATEGORY]: changePolicy(({text}) => ({requiresCategory: isTrue(text('requiresCategory'))})),

    [WRITE_COMMANDS.CREATE_POLICY_TAG]: changeTags(({json}) => enabledOf(json('tags'))),
    [WRITE_COMMANDS.SET_POLICY_TAGS_ENABLED]: changeTags(({json}) => enabledOf(json('tags'))),
    [WRITE_COMMANDS.DELETE_POLICY_TAGS]: changeTags(({list}) => Object.fromEntries(list('tags').map((name) => [name, null]))),
    [WRITE_COMMANDS.RENAME_POLICY_TAG]: changeTags(({text}, tags) => renamed(tags, text('oldName'), text('newName'))),
    [WRITE_COMMANDS.UPDATE_POLICY_TAG_GL_CODE]: changeTags(({text}) => ({[text('tagName')]: {'GL Code': text('glCode')}})),
    [WRITE_COMMANDS.SET_POLICY_TAG_APPROVER]: setApprover('tag', 'tagName'),
    [WRITE_COMMANDS.RENAME_POLICY_TAG_LIST]: adminOnly(({service, change, text}) => {
        // The lists themselves are keyed by name like the tags inside them, so the same helper
        // moves a whole list with its tags.
        const key = `${POLICY_TAGS}${text('policyID')}`;
        change.merge(key, renamed(service.world.shared(key), text('oldName'), text('newName')));
    }),
    [WRITE_COMMANDS.SET_POLICY_REQUIRES_TAG]: adminOnly((call) => {
        const key = `${POLICY_TAGS}${call.text('policyID')}`;
        const required = isTrue(call.text('requiresTag'));
        // The demand is kept twice, once on the workspace and once on each tag list, so both are
        // written in the same command.
        call.change.merge(keyOf(call), {requiresTag: required});
        const names = Object.keys(call.service.world.shared(key));
        call.change.merge(key, Object.fromEntries(names.map((name) => [name, {required}])));
    }),
    [WRITE_COMMANDS.SET_POLICY_TAG_LISTS_REQUIRED]: adminOnly(({service, change, text, list}) => {
        const key = `${POLICY_TAGS}${text('policyID')}`;
        // Here the numbers sent are compared with the weights themselves, unlike in changeTagList,
        // where the index is a position after sorting. Indexes 0 and 2 pick the lists whose weight
        // is 0 or 2, and the others keep their setting.
        const weights = new Set(list('tagListIndexes').map(Number));
        const chosen = Object.entries(service.world.shared(key)).filter(([, entry]) => weights.has(Number(fieldsAt(entry).orderWeight)));
        change.merge(key, Object.fromEntries(chosen.map(([name]) => [name, {required: isTrue(text('isRequired'))}])));
    }),
};
