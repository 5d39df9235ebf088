import {mapValues, omit, pick} from 'es-toolkit';
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {translateLocal} from '@src/libs/formats/Localize';
import {joinUpdates, write} from '@src/libs/server/API';
import {Parser} from '@src/libs/text/Parser';
import {getCustomUnitsForDuplication, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {DuplicatePart, Policy} from '@src/types/lodex/workspaces/Policy';
import {policyKey} from './changePolicy';
import {buildPolicyData} from './create';

const {POLICY_CATEGORIES, POLICY_TAGS} = LODEXKEYS.DARUZUZION;
const {REIMBURSEMENT_NO} = CONST.POLICY.REIMBURSEMENT_CHOICES;

/** Their amounts and accounts mean something only in the currency of the source. */
const PARTS_WITH_MONEY: readonly DuplicatePart[] = ['overview', 'categories', 'distanceRates', 'rules', 'reimbursementAccount'];

/** Keeps the name of the next copy, or else the ID of the one just made. */
export function setDuplicateWorkspaceData(data: {policyID?: string; name?: string} | null): void {
    void Lodex.set(LODEXKEYS.DUPLICATE_WORKSPACE, data);
}

interface DuplicateOptions {
    name: string;
    parts: readonly DuplicatePart[];
}

/** No category or distance rate of a copy may name a tax rate that only the original has. */
const withoutTaxes = ({rules, customUnits = {}, ...policy}: Policy): Policy => ({
    ...policy,
    rules: omit(rules ?? {}, ['expenseRules']),
    customUnits: mapValues(customUnits, (unit) => ({...unit, rates: mapValues(unit.rates, (rate) => omit(rate, ['attributes']))})),
});

/** Creates a workspace of the user's own from parts of another, and gives its ID. Members get their chats once the service has agreed. */
export function duplicateWorkspace(sourcePolicyID: string, {name, parts: chosen}: DuplicateOptions): string | undefined {
    const original = getPolicy(sourcePolicyID);
    if (!original) {
        return undefined;
    }
    const source = chosen.includes('taxes') ? original : withoutTaxes(original);
    const {areCategoriesEnabled = false, areWorkflowsEnabled, reimbursementChoice} = source;
    // A new workspace has these two by itself, but no copy has what the original lacks
    const parts: readonly DuplicatePart[] = areWorkflowsEnabled ? chosen : [...chosen, 'workflows'];
    const has = (part: DuplicatePart) => parts.includes(part);
    const currency = PARTS_WITH_MONEY.some(has) ? source.outputCurrency : undefined;
    const {params, ...creation} = buildPolicyData({
        policyName: name,
        currency,
        engagementChoice: CONST.ONBOARDING_CHOICES.MANAGE_TEAM,
        featuresMap: [{id: 'areCategoriesEnabled', enabled: areCategoriesEnabled}],
        refusal: 'workspace.duplicateWorkspace.error',
    });
    const {policyID} = params;
    const units = getCustomUnitsForDuplication(source, has('distanceRates'), has('perDiem')) ?? {};
    const copy = {
        // Whether expenses can be billable is set beside the tags, also where there are no rules
        ...(has('tags') && {disabledFields: pick(source.disabledFields ?? {}, ['defaultBillable'])}),
        ...pick(
            source,
            parts.flatMap((part) => CONST.POLICY.DUPLICATE_PARTS[part]),
        ),
        ...(has('workflows') && reimbursementChoice === REIMBURSEMENT_NO && {reimbursementChoice}),
        ...(!has('members') && {approver: undefined}),
        ...(has('invoices') && source.invoice && {invoice: omit(source.invoice, ['bankAccount'])}),
        type: source.type,
        customUnits: {
            ...(has('distanceRates') && {[params.customUnitID]: null}),
            ...(has('categories') ? units : mapValues(units, (unit) => omit(unit, ['defaultCategory']))),
        },
    };
    const optimisticData = [
        mergeUpdate(policyKey(policyID), copy),
        ...(has('categories')
            ? [setUpdate(`${POLICY_CATEGORIES}${policyID}`, Lodex.getCached(`${POLICY_CATEGORIES}${sourcePolicyID}`) ?? {})]
            : []),
        ...(has('tags') ? [setUpdate(`${POLICY_TAGS}${policyID}`, Lodex.getCached(`${POLICY_TAGS}${sourcePolicyID}`) ?? {})] : []),
    ];
    const welcomeNote = Parser.replace(translateLocal('workspace.duplicateWorkspace.welcomeNote'));
    void write(
        WRITE_COMMANDS.DUPLICATE_POLICY,
        {...params, sourcePolicyID, parts: parts.join(), welcomeNote},
        joinUpdates(creation, {optimisticData}),
    );
    return policyID;
}
