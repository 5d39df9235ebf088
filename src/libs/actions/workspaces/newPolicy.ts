/*
 * Puts together the starting state of a workspace on the client, without storing or sending it.
 * Blank options are filled from the signed-in user, from generators or from defaults. The distance
 * units are built first, because the currency settled there becomes that of the whole policy. One
 * yes-or-no answer, whether the workspace is for a team, then sets submission, approval and
 * workflows together.
 */
import CONST from '@src/constants/CONST';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {generateCustomUnitID, generateDefaultWorkspaceName, generatePolicyID} from '@src/libs/workspaces/PolicyUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@src/libs/reports/ReportUtils';
import type {IntroSelected} from '@src/types/lodex/Onboarding';
import type {CustomUnit, Policy} from '@src/types/lodex/workspaces/Policy';

const {ONBOARDING_CHOICES, POLICY} = CONST;

/** A picture chosen for a workspace. */
export interface WorkspacePicture {
    /** Where this client shows it from until the service has it. */
    uri: string;
    name: string;
    file: File;
}

export interface NewWorkspaceOptions {
    /** Whoever will own the workspace, when that isn't the signed-in user. */
    policyOwnerEmail?: string;
    policyName?: string;
    /**
     * A caller that has already used an ID elsewhere passes it here to keep it; when left blank, a
     * new one is generated.
     */
    policyID?: string;
    makeMeAdmin?: boolean;
    currency?: string;
    file?: WorkspacePicture;
    introSelected?: IntroSelected;
    /** The user needs nobody to approve here, whatever they came for. */
    declinesWorkflows?: boolean;
}

/**
 * The IDs stand beside the units so that a caller can name the first unit and its rate without
 * searching the nested records.
 */
interface DistanceRateUnits {
    customUnits: Record<string, CustomUnit>;
    customUnitID: string;
    customUnitRateID: string;
    outputCurrency: string;
}

function buildOptimisticDistanceRateCustomUnits(currency = ''): DistanceRateUnits {
    // An empty string falls through just as a missing value does. With no currency given and a
    // local currency of EUR the result is EUR; if the user has none either, it is USD.
    const outputCurrency = currency || personalDetailsForLogin(getCurrentUserEmail())?.localCurrencyCode || CONST.CURRENCY.USD;
    const customUnitID = generateCustomUnitID();
    const customUnitRateID = generateCustomUnitID();
    const {rate, unit} = DistanceRequestUtils.getFirstRate(outputCurrency);
    const first = {customUnitRateID, name: CONST.CUSTOM_UNITS.DEFAULT_RATE, rate, enabled: true, currency: outputCurrency};
    // Unit and rate are each stored under the ID they also hold inside, and the two must stay
    // equal for lookups by key to work.
    const distance = {
        customUnitID,
        name: CONST.CUSTOM_UNITS.NAME_DISTANCE,
        attributes: {unit},
        rates: {[customUnitRateID]: first},
    };
    return {customUnits: {[customUnitID]: distance}, customUnitID, customUnitRateID, outputCurrency};
}

/** Whoever came to track only their own spending gets a workspace that submits by itself. */
const isTeamManaging = ({choice}: IntroSelected = {}) =>
    !choice || choice === ONBOARDING_CHOICES.MANAGE_TEAM || choice === ONBOARDING_CHOICES.LOOKING_AROUND;

/** A workspace as it begins: its user alone in it, as its admin. */
export function buildNewPolicy({
    policyOwnerEmail = '',
    policyName = '',
    policyID = '',
    currency = '',
    introSelected,
    declinesWorkflows = false,
}: NewWorkspaceOptions): {policy: Policy; units: DistanceRateUnits} {
    const login = getCurrentUserEmail();
    // Without a stated choice the workspace counts as a team's. MANAGE_TEAM together with
    // declinesWorkflows gives false, and so INSTANT reporting, harvesting on, OPTIONAL approval
    // and workflows off. Those four settings follow this one value and should be changed together.
    const isForTeam = isTeamManaging(introSelected) && !declinesWorkflows;
    const units = buildOptimisticDistanceRateCustomUnits(currency);
    const policy: Policy = {
        id: policyID || generatePolicyID(),
        type: POLICY.TYPE.TEAM,
        name: policyName || generateDefaultWorkspaceName(policyOwnerEmail),
        role: POLICY.ROLE.ADMIN,
        owner: login,
        ownerAccountID: getCurrentUserAccountID(),
        isPolicyExpenseChatEnabled: true,
        outputCurrency: units.outputCurrency,
        pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD,
        autoReporting: true,
        approver: login,
        autoReportingFrequency: isForTeam ? POLICY.AUTO_REPORTING_FREQUENCIES.IMMEDIATE : POLICY.AUTO_REPORTING_FREQUENCIES.INSTANT,
        harvesting: {enabled: !isForTeam},
        approvalMode: isForTeam ? POLICY.APPROVAL_MODE.BASIC : POLICY.APPROVAL_MODE.OPTIONAL,
        reimbursementChoice: POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL,
        customUnits: units.customUnits,
        areCategoriesEnabled: true,
        areWorkflowsEnabled: isForTeam,
        areCompanyCardsEnabled: true,
        areTagsEnabled: false,
        areDistanceRatesEnabled: false,
        areReportFieldsEnabled: false,
        areConnectionsEnabled: false,
        areTallivoCardsEnabled: false,
        employeeList: {[login]: {submitsTo: login, email: login, role: POLICY.ROLE.ADMIN, errors: {}}},
        pendingFields: {autoReporting: 'add', approvalMode: 'add', reimbursementChoice: 'add'},
        defaultBillable: false,
        disabledFields: {defaultBillable: true, reimbursable: false},
        requiresCategory: true,
        defaultReimbursable: true,
        fieldList: {
            [POLICY.FIELDS.FIELD_LIST_TITLE]: {
                ...POLICY.DEFAULT_TITLE_FIELD,
                pendingFields: {defaultValue: 'add', deletable: 'add'},
            },
        },
    };
    // The policy holds the very same customUnits object as the units, so changing it through one
    // shows in the other.
    return {policy, units};
}
