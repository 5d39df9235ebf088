/*
 * Turns the features of a workspace on and off and carries out what follows for its categories,
 * tags, rates, taxes, workflows and rules. A command is looked up in SWITCHES, checked for access
 * and, when turning off, against USES; then switchFeature writes the switch and runs the matching
 * entry of CONSEQUENCES. Entries that go off with their feature are remembered by switchEntries in
 * a service note, so that turning the feature on again can bring them back.
 */
import {keyBy, mapValues} from 'es-toolkit';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import type {PolicyFeatureName} from '@src/types/lodex/workspaces/Policy';
import {refuse} from '../../access';
import {suggestedAmount} from '../../books';
import type {Fields} from '../../store/records';
import {feedsOf} from '../cards/feedRecords';
import {needsApprovals, ownCardsInUse} from '../cards/records';
import {categoriesOf, changeCategories} from './categories';
import {changeUnit} from './distanceRates';
import {perDiemUnitOf} from './perDiem';
import {changeTagLists, changeTags, tagListsOf} from './tags';
import {fillTaxes} from './taxes';
import {flag, standingEntries} from './values';
import {renameDrafts} from './workflows';
import {checkFullAccess, forAdmins, turned, upgrade, type Workspace} from './workspace';

/** The switches of a workspace's features, with what follows from each. */

const {POLICY, TALLIVO_CARD, DISABLED_MAX_EXPENSE_VALUE: NO_LIMIT} = CONST;

/**
 * Disables a feature's entries while it is off, and remembers which were enabled so that they come back with it. It tells how all of them
 * stand: the sender may not have heard which of them somebody else has enabled or disabled.
 */
export function switchEntries(
    {service, change, policyID}: Workspace,
    kind: string,
    isOn: boolean,
    entries: Record<string, {enabled?: boolean}>,
): Fields {
    // One note for each kind and workspace, so switching tags does not touch what is remembered of
    // categories.
    const note = `switchedOff_${kind}_${policyID}`;
    const noted = service.world.vault.read('service', note);
    // Names that have since been deleted or renamed are dropped, as only entries that exist can
    // come back.
    const before = new Set(Array.isArray(noted) ? noted.map(String).filter((name) => Object.hasOwn(entries, name)) : []);
    const enabled = Object.keys(entries).filter((name) => entries[name]?.enabled);
    // Joined with the earlier names, because a second switching off finds everything disabled and
    // would otherwise wipe the memory. Switching on uses the note up.
    change.note(note, isOn ? null : [...new Set([...before, ...enabled])]);
    // With A enabled and B disabled, switching off notes A and disables both; switching on enables
    // A again and leaves B disabled. The caller still has to write the returned fields.
    return mapValues(entries, (entry, name) => ({enabled: isOn && (entry.enabled || before.has(name))}));
}

/** What a feature begins with, as it stands by now: the sender's client shows it as new if it has not heard of another admin who was first. */
const standingDefaults = (entries: Record<string, object>, defaults: object) => standingEntries(entries, Object.keys(defaults));

/**
 * Runs after the switch itself has been written. A feature without an entry here has nothing but
 * its switch.
 */
const CONSEQUENCES: Partial<Record<PolicyFeatureName, (workspace: Workspace, isOn: boolean) => void>> = {
    // Names each category with its new state, also those that do not change.
    areCategoriesEnabled: (workspace, isOn) =>
        changeCategories(workspace, switchEntries(workspace, 'categories', isOn, categoriesOf(workspace))),
    areTagsEnabled: (workspace, isOn) => {
        const lists = tagListsOf(workspace);
        // Only the tags of the first list are switched. If there is no list, the default one is
        // created below, and it has no earlier tags to remember.
        const [list] = lists;
        const known = keyBy(lists, ({name}) => name);
        changeTagLists(workspace, list ? standingDefaults(known, POLICY.DEFAULT_TAG_LIST) : POLICY.DEFAULT_TAG_LIST);
        if (list) {
            changeTags(workspace, list, switchEntries(workspace, 'tags', isOn, list.tags));
        }
        // The lists remember whether they are required, and say so again as soon as they show
        workspace.update({requiresTag: isOn && tagListsOf(workspace).some(({required}) => required)});
    },
    areDistanceRatesEnabled: (workspace, isOn) => {
        const unit = Object.values(workspace.policy.customUnits ?? {}).find(({name}) => name === CONST.CUSTOM_UNITS.NAME_DISTANCE);
        const all = Object.entries(unit?.rates ?? {});
        // The rate that stays usable: the first enabled one or, if none is, the first of all. With
        // A disabled and B and C enabled it is B, so switching off disables and notes only C. If
        // all are disabled, switching off enables the first, and it stays enabled when the feature
        // returns.
        const first = all.find(([, {enabled}]) => enabled) ?? all[0];
        // Without a distance unit, or with one that has no rates, there is nothing to switch.
        if (unit && first) {
            const others = all.filter((one) => one !== first);
            // Distance can still be filed, at the first rate that is in use
            const rates = {
                ...switchEntries(workspace, 'rates', isOn, Object.fromEntries(others)),
                [first[0]]: {enabled: !isOn || first[1].enabled},
            };
            workspace.update({customUnits: {[unit.customUnitID]: {rates}}});
        }
    },
    // The per diem unit has a switch of its own, which has to follow the feature's. Its rates are
    // left alone.
    arePerDiemRatesEnabled: (workspace, isOn) => changeUnit(workspace, perDiemUnitOf(workspace), {enabled: isOn}),
    tax: (workspace, isOn) => {
        const {taxRates} = workspace.policy;
        // Switching off leaves the tax rates in place. Switching on brings in the default set only
        // if the workspace has none; otherwise its own set is kept.
        if (isOn) {
            const {DEFAULT_TAX} = CONST;
            workspace.update({
                taxRates: taxRates ? {...taxRates, taxes: standingDefaults(taxRates.taxes, DEFAULT_TAX.taxes)} : DEFAULT_TAX,
            });
            fillTaxes(workspace);
        }
    },
    areWorkflowsEnabled: (workspace, isOn) => {
        // Switching off resets these settings without noting the old ones, so switching on again
        // starts from the reset values.
        if (!isOn) {
            workspace.update({
                approvalMode: POLICY.APPROVAL_MODE.OPTIONAL,
                autoReporting: false,
                autoReportingFrequency: POLICY.AUTO_REPORTING_FREQUENCIES.INSTANT,
                harvesting: {enabled: false},
                reimbursementChoice: POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO,
            });
            renameDrafts(workspace);
        }
    },
    areRulesEnabled: (workspace, isOn) => {
        const {policy, update} = workspace;
        if (!isOn) {
            // Writes "no limit" instead of removing the fields, which matters when rules are
            // switched on again: these then count as values already set.
            update({preventSelfApproval: false, maxExpenseAmountNoReceipt: NO_LIMIT, maxExpenseAmount: NO_LIMIT, maxExpenseAge: NO_LIMIT});
            // Their switches go with the page, and money must not move by a rule that nobody can see
            if (policy.autoApproval ?? policy.autoReimbursement) {
                // Only for a workspace that has one of the two settings, so that others do not
                // gain them by switching rules off. Zero limits are written along with the hidden
                // switches.
                update({shouldShowAutoApprovalOptions: false, autoApproval: {limit: 0, auditRate: 0}});
                update({shouldShowAutoReimbursementLimitOption: false, autoReimbursement: {limit: 0}});
            }
            return;
        }
        // Fills only what is missing. A stored 0 or "no limit" is kept, and suggestions are made
        // in the workspace's own currency, such as 400_000 in JPY where USD has 2500.
        update({
            maxExpenseAmountNoReceipt:
                policy.maxExpenseAmountNoReceipt ?? suggestedAmount(POLICY.DEFAULT_MAX_AMOUNT_NO_RECEIPT, policy.outputCurrency),
            maxExpenseAmount: policy.maxExpenseAmount ?? suggestedAmount(POLICY.DEFAULT_MAX_EXPENSE_AMOUNT, policy.outputCurrency),
            maxExpenseAge: policy.maxExpenseAge ?? POLICY.DEFAULT_MAX_EXPENSE_AGE,
            ...(policy.type === POLICY.TYPE.CORPORATE && policy.outputCurrency === CONST.CURRENCY.USD && {eReceipts: true}),
        });
        upgrade(workspace);
    },
};

/**
 * Makes no check of access or use; those are in featureHandlers, and any other caller must see to
 * them itself.
 */
export function switchFeature(workspace: Workspace, feature: PolicyFeatureName, isOn: boolean) {
    // These two features are stored as objects with the switch inside. The rest are plain
    // booleans, which the fallback in the next line covers.
    const switches: Fields = {tax: {trackingEnabled: isOn}, receiptPartners: {enabled: isOn}};
    workspace.update({[feature]: switches[feature] ?? isOn});
    CONSEQUENCES[feature]?.(workspace, isOn);
}

/** What still runs on a feature, which therefore has to stay on. */
const USES: Partial<Record<PolicyFeatureName, (workspace: Workspace) => boolean>> = {
    areTallivoCardsEnabled: ({service, policy}) => ownCardsInUse(service.world, policy.workspaceAccountID).length > 0,
    // The feed of the workspace's own cards does not count here, since those cards hold their own
    // feature on through the entry above.
    areCompanyCardsEnabled: ({service, policy}) =>
        Object.keys(feedsOf(service.world, policy.workspaceAccountID ?? 0).companyCards ?? {}).some((feed) => feed !== TALLIVO_CARD.BANK),
    areWorkflowsEnabled: ({service, policy}) => needsApprovals(service.world, policy.workspaceAccountID),
    // A connection counts by being there, whatever its state.
    areConnectionsEnabled: ({policy}) => Object.keys(policy.connections ?? {}).length > 0,
    receiptPartners: ({policy}) => !!policy.receiptPartners?.uber?.enabled,
};

/**
 * For each command, the feature it switches and the words for it in the log. A command added here
 * gets its handler below without further code.
 */
const SWITCHES: Record<string, [PolicyFeatureName, name: string]> = {
    [WRITE_COMMANDS.ENABLE_POLICY_CATEGORIES]: ['areCategoriesEnabled', 'categories'],
    [WRITE_COMMANDS.ENABLE_POLICY_TAGS]: ['areTagsEnabled', 'tags'],
    [WRITE_COMMANDS.ENABLE_POLICY_TAXES]: ['tax', 'taxes'],
    [WRITE_COMMANDS.ENABLE_POLICY_DISTANCE_RATES]: ['areDistanceRatesEnabled', 'distance rates'],
    [WRITE_COMMANDS.TOGGLE_POLICY_PER_DIEM]: ['arePerDiemRatesEnabled', 'per diem'],
    [WRITE_COMMANDS.ENABLE_POLICY_WORKFLOWS]: ['areWorkflowsEnabled', 'workflows'],
    [WRITE_COMMANDS.SET_POLICY_RULES_ENABLED]: ['areRulesEnabled', 'rules'],
    [WRITE_COMMANDS.ENABLE_POLICY_REPORT_FIELDS]: ['areReportFieldsEnabled', 'report fields'],
    [WRITE_COMMANDS.ENABLE_POLICY_CONNECTIONS]: ['areConnectionsEnabled', 'accounting'],
    [WRITE_COMMANDS.ENABLE_POLICY_INVOICING]: ['areInvoicesEnabled', 'invoices'],
    [WRITE_COMMANDS.ENABLE_POLICY_COMPANY_CARDS]: ['areCompanyCardsEnabled', 'company cards'],
    [WRITE_COMMANDS.ENABLE_POLICY_TALLIVO_CARDS]: ['areTallivoCardsEnabled', 'the Tallivo Card'],
    [WRITE_COMMANDS.TOGGLE_RECEIPT_PARTNERS]: ['receiptPartners', 'receipt partners'],
};

export const featureHandlers = forAdmins(
    Object.fromEntries(
        Object.entries(SWITCHES).map(([command, [feature, name]]) => [
            command,
            (workspace: Workspace<'enabled'>) => {
                const isOn = flag(workspace.text('enabled'));
                // Workflows and rules ask for more than the admin check that the other features
                // get by with.
                if (feature === 'areWorkflowsEnabled' || feature === 'areRulesEnabled') {
                    checkFullAccess(workspace);
                }
                // Asked only when switching off, and before anything is written.
                if (!isOn && USES[feature]?.(workspace)) {
                    refuse('The feature is in use');
                }
                switchFeature(workspace, feature, isOn);
                workspace.log('UPDATE_FIELD', `${turned(isOn)} ${name}`);
            },
        ]),
    ),
);
