/*
 * Says, for each kind of record, how a property's text is read back and how it is checked. Small
 * builders wrap the validators of ./checks into Property values, and the tables combine these by
 * name. getProperty is the way in: it tries the constant groups first and then the table of other
 * properties. A name found in neither gives undefined, which callers take as no check at all. The
 * tables are built once on load and shared, so they must not be changed afterwards.
 */
import CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {validateArray, validateBoolean, validateConstantEnum, validateDate, validateNumber, validateObject} from './checks';
import type {Group, Shape} from './checks';
import {parseJSON} from './text';
import type {Kind} from './text';

/** What the properties of the four kinds of record hold. One that is not named here may hold anything. */

export type DebugFormType = ValueOf<typeof CONST.DEBUG.FORMS>;

export interface Property {
    kind: Kind;
    /**
     * Takes the text and not the parsed value. It throws when the text does not fit; returning
     * means that it passed.
     */
    check?: (text: string) => void;
}

const {REPORT, TRANSACTION} = CONST;

/** The fields whose value is picked from a list. Categories and tags have none of their own: theirs is the workspace's. */
export const DETAILS_CONSTANT_FIELDS: Record<DebugFormType, Readonly<Partial<Record<string, Group | null>>>> = {
    report: {
        chatType: REPORT.CHAT_TYPE,
        currency: CONST.CURRENCY,
        notificationPreference: REPORT.NOTIFICATION_PREFERENCE,
        type: REPORT.TYPE,
        lastActionType: REPORT.ACTIONS.TYPE,
        writeCapability: REPORT.WRITE_CAPABILITIES,
        visibility: REPORT.VISIBILITY,
        stateNum: REPORT.STATE_NUM,
        statusNum: REPORT.STATUS_NUM,
    },
    reportAction: {
        actionName: REPORT.ACTIONS.TYPE,
        childStatusNum: REPORT.STATUS_NUM,
        childStateNum: REPORT.STATE_NUM,
        childReportNotificationPreference: REPORT.NOTIFICATION_PREFERENCE,
    },
    transaction: {
        iouRequestType: CONST.IOU.REQUEST_TYPE,
        modifiedCurrency: CONST.CURRENCY,
        currency: CONST.CURRENCY,
        originalCurrency: CONST.CURRENCY,
        status: TRANSACTION.STATUS,
        mccGroup: CONST.MCC_GROUPS,
        modifiedMCCGroup: CONST.MCC_GROUPS,
        category: null,
        tag: null,
    },
    transactionViolation: {name: CONST.VIOLATIONS, type: CONST.VIOLATION_TYPES},
};

/**
 * A name in this list gets the date check wherever COMMON is spread, and getFields puts it in the
 * dateTime group for any form. Names such as `submitted` have the check alone, so their group is
 * text.
 */
export const DETAILS_DATETIME_FIELDS = [
    'created',
    'lastModified',
    'lastReadTime',
    'lastVisibleActionCreated',
    'lastVisibleActionLastModified',
    'modifiedCreated',
];

/**
 * Matched by name alone, whatever the form: `reportID` is marked as disabled on a transaction as
 * well as on a report.
 */
export const DETAILS_DISABLED_FIELDS = ['reportActionID', 'reportID', 'policyID', 'transactionID'];

/**
 * Read for two rules: a whole record must have these names, and an edited field among them may not
 * be blank. The order counts, since the first absent name is the one reported: an empty
 * reportAction record gives `reportActionID`.
 */
export const REQUIRED_PROPERTIES: Record<DebugFormType, readonly string[]> = {
    report: ['reportID'],
    reportAction: ['reportActionID', 'created', 'actionName'],
    transaction: ['transactionID', 'amount', 'created', 'currency'],
    transactionViolation: ['type', 'name'],
};

/**
 * Gives several names the same value: each(DATE, 'a', 'b') is {a: DATE, b: DATE}. The value is
 * shared and not copied.
 */
const each = <Value>(value: Value, ...names: string[]) => Object.fromEntries(names.map((name) => [name, value]));

/**
 * The check alone accepts the stored text "12", because it sees no quotes. The kind is what lets
 * validation.ts insist on a real number.
 */
const NUMBER: Property = {kind: 'number', check: validateNumber};
/**
 * The kind also makes getFields show an absent value as 'false' instead of an empty text.
 */
const BOOLEAN: Property = {kind: 'boolean', check: validateBoolean};
const DATE: Property = {kind: 'string', check: validateDate};
const record = (shape?: Shape, keyType?: 'string' | 'number'): Property => ({
    kind: 'object',
    check: (text) => validateObject(text, shape, keyType),
});
/**
 * The kind is 'object' for lists too, since that is the kind whose text is read back as JSON.
 */
const list = (itemShape: Parameters<typeof validateArray>[1]): Property => ({
    kind: 'object',
    check: (text) => validateArray(text, itemShape),
});
/**
 * The first value decides the kind for the whole group, so a group must not mix numbers and texts.
 * With STATE_NUM the kind is number, and the picked text '2' is stored as 2; a group that starts
 * with a nested group counts as text.
 */
const oneOf = (group: Group): Property => ({
    kind: typeof Object.values(group)[0] === 'number' ? 'number' : 'string',
    check: (text) => validateConstantEnum(text, group),
});

/** A list of pieces, or a single one. */
const MESSAGE: Property = {
    kind: 'object',
    // The trim comes first because parseJSON throws on a blank text, whereas validateObject lets
    // it pass. '[{"html":"Hi"}]' is checked as a list, '{"html":"Hi"}' as a record, and '["Hi"]'
    // fails as its item is no record.
    check: (text) => (text.trim() && Array.isArray(parseJSON(text)) ? validateArray(text, 'object') : validateObject(text)),
};

/**
 * Parts of a shape, not Property values like those in COMMON. They are for records nested in a
 * property, where a name left out of the shape is a mismatch.
 */
const MARKS = {pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION, pendingFields: 'object', errors: 'object'} as const;

const COMMON = {
    ...each(DATE, ...DETAILS_DATETIME_FIELDS),
    ...each(record(), 'errors', 'errorFields', 'pendingFields'),
    pendingAction: oneOf(CONST.RED_BRICK_ROAD_PENDING_ACTION),
};

/**
 * The shape is closed: {colour: 'red'} fails since `colour` is not named. A new property of the
 * data has to be added here before records with it pass.
 */
const VIOLATION_DATA = {
    ...each('string' as const, 'rejectedBy', 'rejectReason', 'formattedLimit', 'tagName', 'category', 'email', 'member', 'taxName'),
    ...each('string' as const, 'tagListName', 'pendingPattern', 'tooltip', 'message', 'field', 'prohibitedExpenseRule', 'comment'),
    ...each('number' as const, 'surcharge', 'invoiceMarkup', 'maxAge', 'tagListIndex', 'displayPercentVariance'),
    ...each('boolean' as const, 'brokenBankConnection', 'isAdmin', 'isTransactionOlderThan7Days'),
    ...each('array' as const, 'errorIndexes', 'duplicates'),
    type: CONST.MODIFIED_AMOUNT_VIOLATION_DATA,
    rterType: CONST.RTER_VIOLATION_TYPES,
};

/**
 * Names with a constant group are left out, because getProperty finds those first; that is why
 * `type` and `name` of a violation do not appear. An unnamed property passes at this level, unlike
 * one inside a shape.
 */
const PROPERTIES: Record<DebugFormType, Partial<Record<string, Property>>> = {
    report: {
        ...COMMON,
        ...each(NUMBER, 'ownerAccountID', 'managerID', 'lastActorAccountID', 'transactionCount'),
        ...each(NUMBER, 'total', 'unheldTotal', 'nonReimbursableTotal', 'unheldNonReimbursableTotal'),
        ...each(BOOLEAN, 'isPinned', 'isOwnPolicyExpenseChat', 'isWaitingOnBankAccount', 'isCancelledIOU', 'isDeletedParentAction'),
        ...each(BOOLEAN, 'hasParentAccess', 'hasOutstandingChildRequest', 'hasOutstandingChildTask'),
        ...each(BOOLEAN, 'hasReportBeenReopened', 'hasReportBeenRetracted'),
        ...each(DATE, 'submitted', 'approved', 'lastMentionedTime'),
        ...each(record(), 'nextStep', 'tripData'),
        permissions: list(REPORT.PERMISSIONS),
        participants: record(
            {...MARKS, notificationPreference: REPORT.NOTIFICATION_PREFERENCE, role: REPORT.ROLE, permissions: 'array'},
            'number',
        ),
        privateNotes: record({...MARKS, note: 'string'}, 'number'),
        invoiceReceiver: record({type: 'string', accountID: 'number', policyID: 'string'}),
        fieldList: record(undefined, 'string'),
    },
    reportAction: {
        ...COMMON,
        ...each(NUMBER, 'sequenceNumber', 'accountID', 'actorAccountID', 'delegateAccountID', 'adminAccountID'),
        ...each(NUMBER, 'childOwnerAccountID', 'childManagerAccountID', 'childLastActorAccountID'),
        ...each(NUMBER, 'childMoneyRequestCount', 'childVisibleActionCount', 'childCommenterCount'),
        ...each(BOOLEAN, 'automatic', 'isAttachmentOnly', 'isAttachmentWithText', 'shouldShow', 'isFirstItem', 'isOptimisticAction'),
        ...each(MESSAGE, 'message', 'previousMessage'),
        ...each(record(), 'originalMessage', 'childRecentReceiptTransactionIDs'),
        childLastVisibleActionCreated: DATE,
        childType: oneOf(REPORT.TYPE),
        person: list({type: 'string', style: 'string', text: 'string'}),
        linkMetadata: list('object'),
    },
    transaction: {
        ...COMMON,
        ...each(NUMBER, 'amount', 'modifiedAmount', 'originalAmount', 'convertedAmount', 'taxAmount', 'cardID'),
        ...each(BOOLEAN, 'billable', 'reimbursable', 'hasEReceipt', 'managedCard', 'shouldShowOriginalAmount'),
        ...each(BOOLEAN, 'isLoading', 'isFromGlobalCreate', 'participantsAutoAssigned'),
        ...each(record(), 'comment', 'receipt', 'linkedTrackedExpenseReportAction'),
        modifiedWaypoints: record(undefined, 'string'),
        routes: record({distance: 'number', geometry: 'object'}, 'string'),
        splitShares: record({amount: 'number', isModified: 'boolean'}, 'number'),
        accountant: record({accountID: 'number', login: 'string'}),
        participants: list('object'),
    },
    transactionViolation: {data: record(VIOLATION_DATA), showInReview: BOOLEAN},
};

/**
 * Names come from edited records, so one like 'constructor' must not reach what the table inherits
 * from Object.prototype.
 */
const getOwn = <Value>(table: Partial<Record<string, Value>>, name: string) => (Object.hasOwn(table, name) ? table[name] : undefined);

/** The list that a field is picked from: null for one of the workspace, nothing for a field that is not picked. */
export const getConstantGroup = (formType: DebugFormType, name: string) => getOwn(DETAILS_CONSTANT_FIELDS[formType], name);

export function getProperty(formType: DebugFormType, name: string): Property | undefined {
    const group = getConstantGroup(formType, name);
    // A null group falls through as an absent one does: `category` has no entry in PROPERTIES
    // either, so it gets no check.
    return group ? oneOf(group) : getOwn(PROPERTIES[formType], name);
}
