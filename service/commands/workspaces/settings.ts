/*
 * Carries out the commands that change a workspace's name, currency, picture, invoice details and
 * rules. Most single values are described as data and run by `setting`, which reads the text that
 * was sent, stores it at its path and logs it if it differs. Commands that touch several fields,
 * or whose effects go beyond the policy, have their own functions. A new name or currency also
 * reaches rooms, categories and unpaid reports, so there the order of the steps matters.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {refuse} from '../../access';
import {convert, formatAmount, restateReport, suggestedAmount} from '../../books';
import {plainText} from '../../chats/chats';
import {fieldsAt, textOf} from '../../store/records';
import {endUnfinishedSetup} from '../payments/setup';
import {categoriesOf, categoryNamed, changeCategories} from './categories';
import {readLimit, repriceCategories, repriceSettings} from './repricing';
import {currencyOf, entryOf, flag, fraction, nameOf, wholeNumber} from './values';
import {
    forAdmins,
    reportsOf,
    roomsBilling,
    showOnReports,
    turned,
    withFullAccess,
    type LogLine,
    type Workspace,
    type WorkspaceWork,
} from './workspace';

/** What a workspace is called, what it prints on invoices, and the rules for its expenses and reports. */

const {POLICY, DISABLED_MAX_EXPENSE_VALUE: NO_LIMIT} = CONST;
const {REPORT} = LODEXKEYS.DARUZUZION;
const {STATUS_NUM, TYPE} = CONST.REPORT;
const TITLE = POLICY.FIELDS.FIELD_LIST_TITLE;

/**
 * One command as data: which parameter it sends, where the value goes, how it is read and how the
 * log tells of it.
 */
interface Setting<Name extends string, Value> {
    parameter: Name;
    /** From the workspace to the field. */
    path: readonly [...string[], string];
    /**
     * Turns the text into the value to store, or refuses it. The workspace is there for values
     * that depend on more than their own text, such as limits with a currency.
     */
    read: (text: string, workspace: Workspace<Name>) => Value;
    /**
     * The old value is unknown because it comes straight from the record and may be missing.
     * Amounts are told in the workspace's currency.
     */
    tell: (value: Value, old: unknown, currency: string) => LogLine;
}

/** The work of a command that sets one field. */
export function setting<Name extends string, Value>({parameter, path, read, tell}: Setting<Name, Value>): WorkspaceWork<Name> {
    return (workspace) => {
        const {policy, text, update, log} = workspace;
        const value = read(text(parameter), workspace);
        // The old value is read before the update. For the path invoice, companyName this takes
        // the fields at invoice, then companyName from them.
        const old = fieldsAt(policy, ...path.slice(0, -1))[path.at(-1) ?? ''];
        // Builds the nested change from the inside out: 5000 at autoApproval, limit becomes
        // {autoApproval: {limit: 5000}}, which names no other field of autoApproval.
        update(fieldsAt(path.reduceRight<unknown>((inner, field) => ({[field]: inner}), value)));
        // Sending the same value again still updates, but leaves no line in the log.
        if (value !== old) {
            log(...tell(value, old, policy.outputCurrency));
        }
    };
}

const limitText = (amount: number, currency: string) => (amount === NO_LIMIT ? 'no limit' : formatAmount(amount, currency));
/**
 * False for a missing old value as well as for no limit, so that the log gives old and new numbers
 * only when both exist.
 */
const isLimit = (value: unknown) => typeof value === 'number' && value !== NO_LIMIT;

function changeGeneralSettings(workspace: Workspace<'changed' | 'currency' | 'workspaceName'>) {
    // The steps below count on `policy` staying as it was before the updates: the log names the
    // old values from it, amounts are converted from its currency, and the last step compares with
    // it again.
    const {policy, text, list, update, log, change} = workspace;
    // Both are sent, but somebody else may have changed the other one since the sender saw it
    const isMeant = (field: string) => !text('changed') || list('changed').includes(field);
    // An empty name counts as not sent. If `changed` lists only the name, a currency that comes
    // along is ignored, and the other way round.
    const name = isMeant('name') && text('workspaceName') ? nameOf(text('workspaceName')) : policy.name;
    const currency = isMeant('outputCurrency') && text('currency') ? currencyOf(text('currency')) : policy.outputCurrency;
    if (name !== policy.name) {
        update({name});
        showOnReports(workspace);
        // Whoever sends it invoices knows it only by the name of their room
        for (const {reportID} of roomsBilling(workspace)) {
            change.merge(`${REPORT}${reportID}`, {reportName: name});
        }
        log('UPDATE_NAME', `updated the name of this workspace to "${name}" (previously "${policy.name}")`, {
            oldName: policy.name,
            newName: name,
        });
    }
    if (currency !== policy.outputCurrency) {
        // This check stands before every step that converts something, so a refused currency
        // leaves the limits and categories alone.
        if (policy.achAccount?.state === CONST.BANK_ACCOUNT.STATE.OPEN) {
            refuse('The currency must stay that of the open bank account');
        }
        // An account that was begun in the old currency can't be finished
        endUnfinishedSetup(workspace, workspace.policyID);
        // Categories are changed by a call of their own, as `repriceSettings` doesn't cover them.
        // Both convert from the old currency.
        changeCategories(workspace, repriceCategories(categoriesOf(workspace), policy.outputCurrency, currency));
        // The currency and the converted limits go in one update, so that no limit stands beside a
        // currency in which it wasn't meant.
        update({outputCurrency: currency, ...repriceSettings(policy, currency)});
        // A balance is converted plainly, without the smallest step that limits are raised to. A
        // missing or zero balance needs no change.
        const balance = policy.invoice?.bankAccount?.stripeConnectAccountBalance;
        if (balance) {
            update({invoice: {bankAccount: {stripeConnectAccountBalance: convert(balance, policy.outputCurrency, currency)}}});
        }
        log('UPDATE_CURRENCY', `updated the default currency to ${currency} (previously ${policy.outputCurrency})`, {
            oldCurrency: policy.outputCurrency,
            newCurrency: currency,
        });
    }
    // Comes after both changes, so a report is restated once even if name and currency change
    // together. Reimbursed reports are left as they are.
    if (name !== policy.name || currency !== policy.outputCurrency) {
        const isUnpaid = ({type, statusNum}: Report) => type === TYPE.EXPENSE && statusNum !== STATUS_NUM.REIMBURSED;
        for (const report of reportsOf(workspace).filter(isUnpaid)) {
            restateReport(workspace, report);
        }
    }
}

/** A workspace from before there were titles gets the whole field with its first change. */
const withTitle =
    <Name extends string>(work: WorkspaceWork<Name>): WorkspaceWork<Name> =>
    (workspace) => {
        // Has to happen before the work, which writes a single property of the field and would
        // otherwise leave a title field without its other ones.
        if (!workspace.policy.fieldList?.[TITLE]) {
            workspace.update({fieldList: {[TITLE]: POLICY.DEFAULT_TITLE_FIELD}});
        }
        work(workspace);
    };

export const settingHandlers = forAdmins({
    [WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS]: changeGeneralSettings,
    [WRITE_COMMANDS.UPDATE_WORKSPACE_DESCRIPTION]: setting({
        parameter: 'description',
        path: ['description'],
        read: textOf,
        // The sentence shows the description as plain text, while the payload keeps the markup of
        // both versions.
        tell: (html, old) => [
            'UPDATE_DESCRIPTION',
            `set the description of this workspace to "${plainText(html)}"`,
            {oldDescription: textOf(old), newDescription: html},
        ],
    }),
    [WRITE_COMMANDS.UPDATE_POLICY_ADDRESS]: ({text, update, log}) => {
        // A form sends every line break as two characters
        update({
            address: Object.fromEntries(
                ['addressStreet', 'city', 'state', 'zipCode', 'country'].map((field) => [
                    field,
                    text(`data[${field}]`).replaceAll('\r\n', '\n'),
                ]),
            ),
        });
        log('UPDATE_FIELD', 'updated the company address');
    },
    [WRITE_COMMANDS.UPDATE_WORKSPACE_AVATAR]: (workspace) => {
        // Refusing here means that nothing is added to the files or changed in the policy when no
        // picture came.
        const picture = workspace.file('file') ?? refuse('No picture');
        workspace.update({avatarURL: workspace.service.files.add(picture), originalFileName: picture.name});
        showOnReports(workspace);
    },
    [WRITE_COMMANDS.DELETE_WORKSPACE_AVATAR]: (workspace) => {
        workspace.update({avatarURL: '', originalFileName: null});
        showOnReports(workspace);
    },
    [WRITE_COMMANDS.UPDATE_INVOICE_COMPANY_NAME]: setting({
        parameter: 'companyName',
        path: ['invoice', 'companyName'],
        // Passing `nameOf` itself would hand it the workspace as its second argument, and it does
        // take one.
        read: (text) => nameOf(text),
        tell: (name) => ['UPDATE_FIELD', `set the company name on invoices to "${name}"`],
    }),
    [WRITE_COMMANDS.UPDATE_INVOICE_COMPANY_WEBSITE]: setting({
        parameter: 'companyWebsite',
        path: ['invoice', 'companyWebsite'],
        // Both tests are needed. The pattern keeps out other schemes, which `URL.canParse` would
        // accept, and `canParse` refuses a scheme with no host after it.
        read: (text) => (/^https?:\/\//i.test(text) && URL.canParse(text) ? text : refuse('Not a website')),
        tell: (website) => ['UPDATE_FIELD', `set the company website on invoices to ${website}`],
    }),

    [WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AMOUNT_NO_RECEIPT]: setting({
        parameter: 'maxExpenseAmountNoReceipt',
        path: ['maxExpenseAmountNoReceipt'],
        read: readLimit,
        // The payload is empty when either side is no limit or missing, so a first limit is told
        // by the sentence alone.
        tell: (value, old, currency) => [
            'UPDATE_MAX_EXPENSE_AMOUNT_NO_RECEIPT',
            `set the amount above which receipts are required to ${limitText(value, currency)}`,
            isLimit(value) && isLimit(old) ? {oldMaxExpenseAmountNoReceipt: old, newMaxExpenseAmountNoReceipt: value, currency} : {},
        ],
    }),
    [WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AMOUNT]: setting({
        parameter: 'maxExpenseAmount',
        path: ['maxExpenseAmount'],
        read: readLimit,
        // Zero is told as no limit here, unlike the amount for receipts above, where zero is told
        // as an amount.
        tell: (value, _old, currency) => [
            'UPDATE_MAX_EXPENSE_AMOUNT',
            `set the maximum expense amount to ${limitText(value || NO_LIMIT, currency)}`,
        ],
    }),
    [WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AGE]: setting({
        parameter: 'maxExpenseAge',
        path: ['maxExpenseAge'],
        read: (text) => wholeNumber(text),
        // The payload holds the days as text, unlike the amounts above, which stay numbers.
        tell: (days, old) => [
            'UPDATE_FIELD',
            `set the maximum expense age to ${isLimit(days) ? `${days} days` : 'no limit'}`,
            isLimit(days) && isLimit(old) ? {updatedField: 'maxExpenseAge', oldValue: textOf(old), newValue: textOf(days)} : {},
        ],
    }),
    [WRITE_COMMANDS.UPDATE_CUSTOM_RULES]: setting({
        parameter: 'description',
        path: ['customRules'],
        read: textOf,
        tell: () => ['UPDATE_FIELD', 'updated the expense policy'],
    }),
    [WRITE_COMMANDS.SET_WORKSPACE_ERECEIPTS_ENABLED]: setting({
        parameter: 'enabled',
        path: ['eReceipts'],
        read: flag,
        tell: (isOn) => ['UPDATE_FIELD', `${turned(isOn)} eReceipts`],
    }),
    [WRITE_COMMANDS.SET_POLICY_ATTENDEE_TRACKING_ENABLED]: setting({
        parameter: 'enabled',
        path: ['isAttendeeTrackingEnabled'],
        read: flag,
        tell: (isOn) => ['UPDATE_FIELD', `${turned(isOn)} attendee tracking`],
    }),
    [WRITE_COMMANDS.SET_POLICY_PREVENT_SELF_APPROVAL]: withFullAccess(
        setting({
            parameter: 'preventSelfApproval',
            path: ['preventSelfApproval'],
            read: flag,
            // This runs only when the value has changed, so the old value of a stored boolean is
            // simply the opposite of the new one.
            tell: (isOn) => [
                'UPDATE_FIELD',
                `${isOn ? 'forbade' : 'allowed'} self-approval`,
                {updatedField: 'preventSelfApproval', oldValue: String(!isOn), newValue: String(isOn)},
            ],
        }),
    ),
    [WRITE_COMMANDS.SET_POLICY_DEFAULT_REPORT_TITLE]: withTitle(
        setting({
            parameter: 'value',
            path: ['fieldList', TITLE, 'defaultValue'],
            read: textOf,
            tell: (title) => ['UPDATE_DEFAULT_TITLE', `set the default report title to "${title}"`],
        }),
    ),
    [WRITE_COMMANDS.SET_POLICY_PREVENT_MEMBER_CREATED_TITLE]: withTitle(
        setting({
            parameter: 'enforced',
            path: ['fieldList', TITLE, 'deletable'],
            // The field stores the reverse of what is sent: enforced titles are ones that can't be
            // deleted. The log turns it round again, so enforcing gives `deletable` false and a
            // logged value of true.
            read: (text) => !flag(text),
            tell: (isFree) => [
                'UPDATE_DEFAULT_TITLE_ENFORCED',
                `${isFree ? 'allowed' : 'forbade'} members to change report titles`,
                {value: !isFree},
            ],
        }),
    ),
    [WRITE_COMMANDS.SET_POLICY_AUTOMATIC_APPROVAL_LIMIT]: withFullAccess(
        setting({
            parameter: 'limit',
            path: ['autoApproval', 'limit'],
            read: readLimit,
            tell: (limit, _old, currency) => [
                'UPDATE_MANUAL_APPROVAL_THRESHOLD',
                `set reports under ${limitText(limit, currency)} to be approved automatically`,
            ],
        }),
    ),
    [WRITE_COMMANDS.SET_POLICY_AUTOMATIC_APPROVAL_RATE]: withFullAccess(
        setting({
            parameter: 'auditRate',
            path: ['autoApproval', 'auditRate'],
            read: fraction,
            // The rate is stored as a fraction and rounded only for the log: 0.05 is told as 5%.
            tell: (rate) => [
                'UPDATE_AUDIT_RATE',
                `set the rate of reports randomly routed for manual approval to ${Math.round(rate * 100)}%`,
            ],
        }),
    ),
    [WRITE_COMMANDS.SET_POLICY_AUTO_REIMBURSEMENT_LIMIT]: withFullAccess(
        setting<'limit' | 'currency', number>({
            parameter: 'limit',
            path: ['autoReimbursement', 'limit'],
            // The highest limit is fixed in US cents, so it is converted first and both sides of
            // the comparison are in the workspace's currency. A limit of exactly that amount
            // passes.
            read: (text, workspace) => {
                const most = convert(POLICY.AUTO_REIMBURSEMENT_MAX_LIMIT_CENTS, CONST.CURRENCY.USD, workspace.policy.outputCurrency);
                const limit = readLimit(text, workspace);
                return limit <= most ? limit : refuse('More than may be paid automatically');
            },
            tell: (limit, _old, currency) => [
                'UPDATE_AUTO_REIMBURSEMENT',
                `set reports under ${limitText(limit, currency)} to be paid automatically`,
            ],
        }),
    ),
    [WRITE_COMMANDS.ENABLE_POLICY_AUTO_APPROVAL_OPTIONS]: withFullAccess(({policy, text, update, log}) => {
        const isOn = flag(text('enabled'));
        const limit = suggestedAmount(POLICY.AUTO_APPROVE_REPORTS_UNDER_SUGGESTED_CENTS, policy.outputCurrency);
        const suggested = {limit, auditRate: POLICY.RANDOM_AUDIT_SUGGESTED_PERCENTAGE};
        // Switching on starts from the suggested values, even if other ones were set before, and
        // switching off sets both to zero. Earlier choices don't come back.
        update({shouldShowAutoApprovalOptions: isOn, autoApproval: isOn ? suggested : {limit: 0, auditRate: 0}});
        log('UPDATE_MANUAL_APPROVAL_THRESHOLD', `${turned(isOn)} automatic approval`);
    }),
    [WRITE_COMMANDS.ENABLE_POLICY_AUTO_REIMBURSEMENT_LIMIT]: withFullAccess(({policy, text, update, log}) => {
        // Works like automatic approval above: the suggested limit when on, zero when off,
        // whatever was set before.
        const isOn = flag(text('enabled'));
        update({
            shouldShowAutoReimbursementLimitOption: isOn,
            autoReimbursement: {
                limit: isOn ? suggestedAmount(POLICY.AUTO_REIMBURSEMENT_LIMIT_SUGGESTED_CENTS, policy.outputCurrency) : 0,
            },
        });
        log('SET_AUTO_REIMBURSEMENT', `${turned(isOn)} automatic payment`);
    }),
    [WRITE_COMMANDS.SET_POLICY_PROHIBITED_EXPENSES]: ({json, update, log}) => {
        const sent = fieldsAt(json('prohibitedExpenses'));
        // Starts from the known kinds, so unknown keys in the request are ignored. A kind that
        // wasn't sent isn't part of the update.
        const kinds = Object.values(POLICY.PROHIBITED_EXPENSES).filter((kind) => kind in sent);
        update({prohibitedExpenses: Object.fromEntries(kinds.map((kind) => [kind, flag(sent[kind])]))});
        log('UPDATE_PROHIBITED_EXPENSES', 'updated the prohibited expenses');
    },
    [WRITE_COMMANDS.SET_POLICY_BILLABLE_MODE]: ({text, update, log}) => {
        const defaultBillable = flag(text('defaultBillable'));
        // Choosing a default also switches billable expenses back on, as the flag in
        // `disabledFields` is true when they are off.
        update({defaultBillable, disabledFields: {defaultBillable: false}});
        log('UPDATE_DEFAULT_BILLABLE', `set expenses to be ${defaultBillable ? 'billable' : 'non-billable'} by default`);
    },
    [WRITE_COMMANDS.DISABLE_POLICY_BILLABLE_MODE]: ({update, log}) => {
        // Only the flag changes. The default chosen earlier stays in the policy.
        update({disabledFields: {defaultBillable: true}});
        log('UPDATE_DISABLED_FIELDS', 'disabled billable expenses');
    },
    [WRITE_COMMANDS.SET_POLICY_REIMBURSABLE_MODE]: ({text, json, update, log}) => {
        // The two values come differently, one as a text parameter and the other inside a JSON
        // record. If the second is true, the log says "always" instead of "by default".
        const [defaultReimbursable, isFixed] = [flag(text('defaultReimbursable')), flag(fieldsAt(json('disabledFields')).reimbursable)];
        update({defaultReimbursable, disabledFields: {reimbursable: isFixed}});
        log(
            'UPDATE_DEFAULT_REIMBURSABLE',
            `set cash expenses to be ${defaultReimbursable ? 'reimbursable' : 'non-reimbursable'} ${isFixed ? 'always' : 'by default'}`,
        );
    },
    [WRITE_COMMANDS.SET_WORKSPACE_DEFAULT_SPEND_CATEGORY]: (workspace) => {
        const {text, update, log} = workspace;
        // The ID becomes a key in the policy below, so it must be one of the known groups.
        const groupID = entryOf(POLICY.DEFAULT_MCC_GROUPS, text('groupID')) ? text('groupID') : refuse('No such group of merchants');
        // What gets stored is the name from the category that was found, not the text that was
        // sent.
        const category = categoryNamed(workspace, text('category')).name;
        update({mccGroup: {[groupID]: {groupID, category}}});
        log('UPDATE_FIELD', `set the default category for ${groupID} to "${category}"`);
    },
});
