/*
 * Carries out the commands with which admins create, switch, rename, recode, reprice and delete a
 * workspace's tax rates and choose its defaults. A handler checks what was sent against the table
 * from tableOf, merges its change through workspace.update and logs it. A rate is keyed by its
 * code, which the two defaults, distance rates, expense rules and expenses repeat, so recode and
 * remove carry a change to those places too. followingDefaults and reckoningAnew wrap such a
 * handler to bring the default's value and the tax amounts into line. Old values have to be read
 * before the write that replaces them.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TaxRatesWithDefault} from '@src/types/lodex/workspaces/Policy';
import {refuse} from '../../access';
import {
    amountOf,
    currencyOf,
    expensesOf,
    forgetRenames,
    missingTax,
    noteRename,
    presentName,
    smallestStep,
    taxNameOf,
    taxWithin,
} from '../../books';
import {fieldsAt, listOf, textOf, type Fields} from '../../store/records';
import {taxOfDrive} from '../expenses/creating/measureDistance';
import {setting} from './settings';
import {entryOf, flag, moveEntry, nameOf, standingEntries} from './values';
import {
    changeExpenses,
    changeOpenExpenses,
    correctPolicy,
    forAdmins,
    reportsOf,
    turned,
    undecidedReportsOf,
    type Workspace,
    type WorkspaceWork,
} from './workspace';

/** The table of a workspace's taxes. A switch that was cancelled in a client's queue may have been meant to bring it. */
function tableOf(workspace: Workspace): TaxRatesWithDefault {
    // Later changes merge single entries into the table, so the default one has to be stored
    // first. Otherwise a rate added to a workspace without a table would stand there alone, with
    // no default code beside it.
    if (!workspace.policy.taxRates) {
        workspace.update({taxRates: CONST.DEFAULT_TAX});
    }
    return workspace.policy.taxRates ?? CONST.DEFAULT_TAX;
}

/** Refuses a change that somebody else has forestalled, and tells how the rates of these codes stand. */
const refuseRates = (workspace: Workspace, reason: string, codes: readonly string[]) =>
    refuse(reason, () => correctPolicy(workspace, {taxRates: {taxes: standingEntries(workspace.policy.taxRates?.taxes, codes)}}));

/**
 * Finds a rate by its code or refuses. A caller that changes several rates passes all their codes,
 * so that the correction tells the sender how each of them stands and not just the one that
 * failed.
 */
const rateOf = (workspace: Workspace, code: string, codes = [code]) =>
    entryOf(tableOf(workspace).taxes, code) ?? refuseRates(workspace, 'No such tax rate', codes);

/**
 * Gives the trimmed code if no rate has it. When one does, the correction carries that rate as it
 * stands, to replace what the client shows under the code it chose.
 */
function freeCode(workspace: Workspace, value: unknown): string {
    const code = nameOf(value);
    return entryOf(tableOf(workspace).taxes, code) ? refuseRates(workspace, 'The code is taken', [code]) : code;
}

/**
 * This merges: a code or a field that is left out stays as it is, and null under a code removes
 * the rate.
 */
const changeTaxes = ({update}: Workspace, taxes: Fields) => update({taxRates: {taxes}});

/**
 * Takes digits with at most one point and a closing percent sign, up to 100, and gives the text
 * back as it was sent. "5%", "7.25%" and ".5%" pass; "5", "-1%" and "100.5%" are refused.
 */
function percentage(value: unknown): string {
    const text = textOf(value);
    return /^(\d+\.?\d*|\.\d+)%$/.test(text) && Number.parseFloat(text) <= 100 ? text : refuse('Not a percentage');
}

/** Older clients delete rates by name, so no two may share one. */
function freeTaxName(workspace: Workspace, value: unknown, ownCode = ''): string {
    // Names are compared exactly once trimmed, so "Reduced" and "reduced" can stand side by side.
    // A rename passes the rate's own code, which lets a rate keep the name it has.
    const name = nameOf(value, CONST.TAX_RATES.NAME_MAX_LENGTH);
    return Object.entries(tableOf(workspace).taxes).some(([code, tax]) => code !== ownCode && tax.name === name)
        ? refuse('The name is taken')
        : name;
}

/** Points the distance rates and rules that name a tax to its new code, or frees them of it. */
function replaceCode({policy, update}: Workspace, oldCode: string, newCode: string | null) {
    // Only distance rates that name the old code are touched. With a new code their claimable
    // percentage stays; when the tax is deleted it is cleared together with the code.
    for (const {customUnitID, rates} of Object.values(policy.customUnits ?? {})) {
        for (const {customUnitRateID} of Object.values(rates).filter(({attributes}) => attributes?.taxRateExternalID === oldCode)) {
            const attributes = {taxRateExternalID: newCode, ...(!newCode && {taxClaimablePercentage: null})};
            update({customUnits: {[customUnitID]: {rates: {[customUnitRateID]: {attributes}}}}});
        }
    }
    // The rules are a list and not a map, so they are written back whole. Of rules for the codes
    // A, B, A, changing A to C gives C, B, C, and deleting A leaves just B. A workspace without
    // rules gives undefined, and then nothing is written.
    const expenseRules = policy.rules?.expenseRules?.flatMap((rule) => {
        if (rule.tax.field_id_TAX.externalID !== oldCode) {
            return [rule];
        }
        return newCode ? [{...rule, tax: {field_id_TAX: {externalID: newCode}}}] : [];
    });
    if (expenseRules) {
        update({rules: {expenseRules}});
    }
}

/** The rates that a command deletes. Older clients only give their names. */
function namedRates({service, policyID, fields, list}: Workspace<'taxCodes' | 'taxNames'>, taxes: TaxRatesWithDefault['taxes']) {
    // What is sent only selects entries of the table: a name that no rate has is passed over
    // without a refusal, and a code that comes twice still deletes its rate once.
    const codes = fields.has('taxCodes')
        ? list('taxCodes').map((code) => presentName(service.world, policyID, 'taxCode', taxes, code))
        : Object.keys(taxes).filter((code) => list('taxNames').includes(taxes[code]?.name ?? ''));
    return Object.entries(taxes).filter(([code]) => codes.includes(code));
}

function remove(workspace: Workspace<'taxCodes' | 'taxNames'>) {
    // Reading the defaults once is enough, since the default rate itself can't be deleted here and
    // so can stand in for a deleted foreign default. With A as the default and B as the foreign
    // one, deleting B leaves A in both places.
    const {taxes, defaultExternalID, foreignTaxDefault} = tableOf(workspace);
    for (const [code, {name}] of namedRates(workspace, taxes)) {
        if (code === defaultExternalID) {
            refuse("The default rate can't be deleted");
        }
        // Like a category or a tag, it still names what was filed with it
        changeExpenses(
            workspace,
            reportsOf(workspace),
            (expense) => expense.taxCode === code && {taxRate: taxNameOf(workspace.service.world, workspace.policyID, expense)},
        );
        // Has to follow the change of the expenses, which take the rate's name while the table
        // still holds it.
        workspace.update({taxRates: {taxes: {[code]: null}, ...(code === foreignTaxDefault && {foreignTaxDefault: defaultExternalID})}});
        replaceCode(workspace, code, null);
        forgetRenames(workspace, workspace.policyID, 'taxCode', [code]);
        workspace.log('DELETE_TAX', `removed the tax "${name}"`, {taxName: name});
    }
}

function recode(workspace: Workspace<'newTaxCode' | 'oldTaxCode'>) {
    const table = tableOf(workspace);
    const [oldCode, sentCode] = [workspace.text('oldTaxCode'), workspace.text('newTaxCode')];
    // Both checks run before anything moves. A missing old code restates both codes, because the
    // client already shows its copy under the new one. Sending the same code twice is refused, as
    // the rate itself holds it.
    const [rate, newCode] = [rateOf(workspace, oldCode, [oldCode, sentCode]), freeCode(workspace, sentCode)];
    // Found in the table as it was before the move. One rate may be both defaults, and then both
    // follow; if it is neither, the update of the defaults below is empty.
    const defaults = (['defaultExternalID', 'foreignTaxDefault'] as const).filter((field) => table[field] === oldCode);
    moveEntry((entries) => changeTaxes(workspace, entries), oldCode, newCode, {...rate, code: newCode, previousTaxCode: null});
    workspace.update({taxRates: Object.fromEntries(defaults.map((field) => [field, newCode]))});
    replaceCode(workspace, oldCode, newCode);
    noteRename(workspace, workspace.policyID, 'taxCode', oldCode, newCode);
    // Nobody sees the code, but it leads to what they do see, also where a report was approved or paid
    changeExpenses(workspace, reportsOf(workspace), ({taxCode}) => taxCode === oldCode && {taxCode: newCode});
    workspace.log('UPDATE_TAX', `changed the code of the tax "${rate.name}"`, {
        taxName: rate.name,
        updatedField: 'code',
        oldValue: oldCode,
        newValue: newCode,
    });
}

/**
 * Makes the handler for one text field of a rate. The rate is looked up first, so an unknown code
 * is refused before the new value is checked, and the log can still tell the old value. The log
 * has its own word for the field: "value" is told as "rate".
 */
const setField =
    <Name extends string>(
        field: 'name' | 'value',
        updatedField: string,
        valueOf: (workspace: Workspace<Name>, code: string) => string,
    ): WorkspaceWork<Name | 'taxCode'> =>
    (workspace) => {
        const code = workspace.text('taxCode');
        const [rate, newValue] = [rateOf(workspace, code), valueOf(workspace, code)];
        changeTaxes(workspace, {[code]: {[field]: newValue}});
        workspace.log('UPDATE_TAX', `changed the ${updatedField} of the tax "${rate.name}"`, {
            taxName: rate.name,
            updatedField,
            oldValue: rate[field],
            newValue,
        });
    };

const setDefault = (field: string, currency: string) =>
    setting({
        parameter: 'taxCode',
        path: ['taxRates', field],
        // A default is never a disabled rate. This keeps the rule when a default is chosen, and
        // the command that switches rates keeps it from the other side by refusing to disable one
        // that is a default.
        read: (code, workspace) => (rateOf(workspace, code).isDisabled ? refuse('The rate is disabled') : code),
        tell: () => ['UPDATE_FIELD', `changed the default tax rate for ${currency}`],
    });

/** Gives what was filed without taxes the rate that its page names. */
export function fillTaxes(workspace: Workspace) {
    const {service, change, policyID} = workspace;
    for (const expense of undecidedReportsOf(workspace).flatMap(({reportID}) => expensesOf(service.world, reportID))) {
        const tax = missingTax(service.world, policyID, expense);
        // A result without a code means that there is nothing to fill in, and the expense stays
        // untouched.
        if (tax.taxCode) {
            change.merge(`${LODEXKEYS.DARUZUZION.TRANSACTION}${expense.transactionID}`, tax);
        }
    }
}

/** The table repeats the value of its default rate, which what was filed without taxes names too. */
const followingDefaults =
    <Name extends string>(work: WorkspaceWork<Name>): WorkspaceWork<Name> =>
    (workspace) => {
        // The work comes first, because the rest reads what it leaves behind. When a default rate
        // goes from 20% to 19%, the table is read again and defaultValue becomes "19%"; when
        // another rate has changed, the same value is just written once more.
        work(workspace);
        workspace.update({taxRates: {defaultValue: rateOf(workspace, tableOf(workspace).defaultExternalID).value}});
        fillTaxes(workspace);
    };

/** The tax in an expense at the rate that it has. Of a drive only a part may be reclaimed. */
function taxIn({service: {world}, policyID}: Workspace, expense: Transaction): number | undefined {
    // The tax is reckoned on the amount without its sign and gets the sign back at the end: if
    // 1200 contains 200, then -1200 gives -200. Where no tax can be told the result is undefined,
    // which callers must keep apart from zero.
    const [amount, currency] = [amountOf(expense), currencyOf(expense)];
    const tax = expense.comment?.customUnit
        ? taxOfDrive(world, policyID, expense.taxCode, {...expense, amount: Math.abs(amount), currency})
        : taxWithin(world, policyID, expense.taxCode, Math.abs(amount), currency);
    return tax && Math.sign(amount) * tax;
}

/** What nobody has approved yet names the new percentage at once, so its tax follows. One that somebody has typed stays. */
const reckoningAnew =
    <Name extends string>(work: WorkspaceWork<Name | 'taxCode'>): WorkspaceWork<Name | 'taxCode'> =>
    (workspace) => {
        // Two passes enclose the work. The first has to run before it, while the old percentage
        // can still show which amounts were reckoned from it; the second reckons those again with
        // the new one.
        const code = workspace.text('taxCode');
        const reckoned = new Set<string>();
        changeOpenExpenses(workspace, (expense) => {
            // A missing tax amount counts as zero. If taxIn gives undefined, NaN makes the
            // comparison false and the expense is left alone. With 200 reckoned and a smallest
            // step of 1, a stored 199 still counts as reckoned, but 180 as typed.
            const {transactionID, taxCode, taxAmount = 0} = expense;
            // The share that a part of a split has may be rounded otherwise
            if (taxCode === code && Math.abs((taxIn(workspace, expense) ?? NaN) - taxAmount) <= smallestStep(currencyOf(expense))) {
                reckoned.add(transactionID);
            }
            // False changes nothing: this pass only visits the expenses to collect their IDs.
            return false;
        });
        work(workspace);
        changeOpenExpenses(workspace, (expense) => reckoned.has(expense.transactionID) && {taxAmount: taxIn(workspace, expense)});
    };

/**
 * For a new percentage the nesting matters: reckoningAnew sits directly around the change, and
 * followingDefaults fills in missing taxes only after the amounts have been reckoned.
 */
export const taxHandlers = forAdmins({
    [WRITE_COMMANDS.CREATE_POLICY_TAX]: (workspace) => {
        const sent = fieldsAt(workspace.json('taxFields'));
        // The percentage is checked too before changeTaxes is called, so a bad one refuses the
        // command before the rate is stored.
        const [code, name] = [freeCode(workspace, sent.taxCode), freeTaxName(workspace, sent.name)];
        changeTaxes(workspace, {[code]: {name, code, value: percentage(sent.value)}});
        workspace.log('ADD_TAX', `added the tax "${name}"`, {taxName: name});
    },
    [WRITE_COMMANDS.SET_POLICY_TAXES_ENABLED]: (workspace) => {
        // The whole list is read before the first rate changes. A switch that is neither on nor
        // off therefore refuses the command at once, and a missing rate can be answered with the
        // state of all the codes sent.
        const changes = listOf(workspace.json('taxFieldsArray')).map(({taxCode, enabled}) => ({
            code: textOf(taxCode),
            isOn: flag(enabled),
        }));
        const codes = changes.map(({code}) => code);
        const {defaultExternalID, foreignTaxDefault} = tableOf(workspace);
        for (const {code, isOn} of changes) {
            // A rate without isDisabled counts as enabled, so switching it off is logged as a
            // change from true to false.
            const {name, isDisabled} = rateOf(workspace, code, codes);
            if (!isOn && [defaultExternalID, foreignTaxDefault].includes(code)) {
                refuse('A default rate has to stay enabled');
            }
            changeTaxes(workspace, {[code]: {isDisabled: !isOn}});
            workspace.log('UPDATE_TAX', `${turned(isOn)} the tax "${name}"`, {
                taxName: name,
                updatedField: 'enabled',
                oldValue: !isDisabled,
                newValue: isOn,
            });
        }
    },
    [WRITE_COMMANDS.DELETE_POLICY_TAXES]: remove,
    [WRITE_COMMANDS.UPDATE_POLICY_TAX_CODE]: recode,
    [WRITE_COMMANDS.RENAME_POLICY_TAX]: setField('name', 'name', (workspace, code) =>
        freeTaxName(workspace, workspace.text('newName'), code),
    ),
    [WRITE_COMMANDS.UPDATE_POLICY_TAX_VALUE]: followingDefaults(
        reckoningAnew(setField('value', 'rate', ({text}) => percentage(text('taxRate')))),
    ),
    [WRITE_COMMANDS.SET_POLICY_TAXES_CURRENCY_DEFAULT]: followingDefaults(setDefault('defaultExternalID', "the workspace's currency")),
    [WRITE_COMMANDS.SET_POLICY_TAXES_FOREIGN_CURRENCY_DEFAULT]: followingDefaults(setDefault('foreignTaxDefault', 'foreign currencies')),
    [WRITE_COMMANDS.SET_POLICY_CUSTOM_TAX_NAME]: (workspace) => {
        const [old, name] = [tableOf(workspace).name, nameOf(workspace.text('customTaxName'), CONST.TAX_RATES.CUSTOM_NAME_MAX_LENGTH)];
        workspace.update({taxRates: {name}});
        workspace.log('UPDATE_FIELD', `changed the name of the tax to "${name}" (previously "${old}")`);
    },
});
