import {mapValues} from 'es-toolkit';
import Lodex, {setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {dismissError, joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getAuthToken} from '@src/libs/server/Network/NetworkStore';
import {getAll, rewrite} from '@src/libs/server/Network/PersistedRequests';
import {getKeptFileKey, keepFile} from '@src/libs/files/FileUtils/keptFiles';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {getParsedComment} from '@src/libs/reports/ReportUtils';
import type {ValueCarrier} from '@src/types/commands';
import type {CompanyAddress, Policy} from '@src/types/lodex/workspaces/Policy';
import type {Request} from '@src/types/lodex/Request';
import {carryValue, changePolicy} from './changePolicy';
import type {WorkspacePicture} from './newPolicy';
import {repriceCategories, repriceSettings} from './repricing';

/** What a workspace is called, where it is, and what it counts in. */

const {POLICY, POLICY_CATEGORIES} = LODEXKEYS.DARUZUZION;
const FAILURE = 'workspace.editor.genericFailureMessage';

/** The units of a new workspace as they are in another currency, which may count in the other unit. */
function beginAnew(customUnits: Policy['customUnits'], currency: string): Policy['customUnits'] {
    const {rate, unit} = DistanceRequestUtils.getFirstRate(currency);
    return mapValues(customUnits ?? {}, (distance) => ({
        ...distance,
        attributes: {unit},
        rates: mapValues(distance.rates, (first) => ({...first, rate, currency})),
    }));
}

/** Changes the name and the currency. The old ones come back when the service refuses. */
export function updateGeneralSettings(policyID: string, name: string, currency: string): void {
    const policy = getPolicy(policyID);
    if (!policy) {
        return;
    }
    const outputCurrency = currency || policy.outputCurrency || CONST.CURRENCY.USD;
    const hasNewName = name !== policy.name;
    const hasNewCurrency = outputCurrency !== policy.outputCurrency;
    if (!hasNewName && !hasNewCurrency) {
        return;
    }
    const key = `${POLICY}${policyID}` as const;

    // A workspace that the service hasn't heard of is created with the new name right away
    const isItsCreation = ({command, data, isRollback}: Request) =>
        command === WRITE_COMMANDS.CREATE_WORKSPACE && data?.policyID === policyID && !isRollback;
    const waiting = getAll().filter(({data}) => data?.policyID === policyID);
    // Amounts that were set since then were meant in the old currency
    if (waiting.some(isItsCreation) && (!hasNewCurrency || waiting.length === 1)) {
        const changeCreation = (request: Request) =>
            isItsCreation(request) ? {...request, data: {...request.data, policyName: name, currency: outputCurrency}} : request;
        void Promise.all([
            rewrite(changeCreation),
            Lodex.merge(key, {name, outputCurrency, ...(hasNewCurrency && {customUnits: beginAnew(policy.customUnits, outputCurrency)})}),
        ]);
        return;
    }
    const pendingFields = [...(hasNewName ? ['name'] : []), ...(hasNewCurrency ? ['outputCurrency'] : [])];
    const change = {...(hasNewName && {name}), ...(hasNewCurrency && {outputCurrency, ...repriceSettings(policy, outputCurrency)})};
    const categoriesKey = `${POLICY_CATEGORIES}${policyID}` as const;
    const categories = hasNewCurrency && Lodex.getCached(categoriesKey);
    void write(
        WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS,
        {policyID, workspaceName: name, currency: outputCurrency, changed: pendingFields.join()},
        joinUpdates(
            optimisticMerge(key, change, {pendingFields, errorFields: pendingFields.slice(0, 1), error: FAILURE}),
            categories ? optimisticMerge(categoriesKey, repriceCategories(categories, policy.outputCurrency, outputCurrency)) : {},
        ),
    );
}

/** Keeps what members should know of the workspace, written in markdown. */
export function updateWorkspaceDescription(policyID: string, text: string, currentDescription = ''): void {
    const description = getParsedComment(text, {policyID});
    if (description === currentDescription) {
        return;
    }
    const updates = optimisticMerge(`${POLICY}${policyID}`, {description}, {pendingFields: ['description'], error: FAILURE});
    void write(WRITE_COMMANDS.UPDATE_WORKSPACE_DESCRIPTION, {policyID, description}, updates);
}

export function updateAddress(policyID: string, address: CompanyAddress): void {
    const fields = Object.fromEntries(Object.entries(address).map(([name, value]) => [`data[${name}]`, value]));
    const updates = optimisticMerge(`${POLICY}${policyID}`, {address}, {pendingFields: ['address'], error: FAILURE});
    void write(WRITE_COMMANDS.UPDATE_POLICY_ADDRESS, {policyID, ...fields}, updates);
}

export function updateWorkspaceAvatar(policyID: string, {uri, name, file}: WorkspacePicture): void {
    keepFile(uri, file);
    const change = {avatarURL: uri, originalFileName: name};
    const error = 'workspace.editor.avatarUploadFailureMessage';
    const updates = optimisticMerge(`${POLICY}${policyID}`, change, {pendingFields: ['avatarURL'], error});
    const forgetFile = {finallyData: [setUpdate(getKeptFileKey(uri), null)]};
    void write(WRITE_COMMANDS.UPDATE_WORKSPACE_AVATAR, {policyID, file}, joinUpdates(updates, forgetFile));
}

export function deleteWorkspaceAvatar(policyID: string): void {
    const change = {avatarURL: '', originalFileName: null};
    const error = 'avatarWithImagePicker.deleteWorkspaceError';
    const updates = optimisticMerge(`${POLICY}${policyID}`, change, {pendingFields: ['avatarURL'], error});
    void write(WRITE_COMMANDS.DELETE_WORKSPACE_AVATAR, {policyID}, updates);
}

/** Keeps one of a member's two custom fields. */
export function updateMemberCustomField(
    policyID: string,
    login: string,
    customFieldType: keyof typeof CONST.CUSTOM_FIELD_KEYS,
    value: string,
): void {
    const field = CONST.CUSTOM_FIELD_KEYS[customFieldType];
    if (value === (getPolicy(policyID)?.employeeList?.[login]?.[field] ?? '')) {
        return;
    }
    const change = {employeeList: {[login]: {[field]: value, pendingFields: {[field]: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}}}};
    void write(
        WRITE_COMMANDS.UPDATE_POLICY_MEMBERS_CUSTOM_FIELDS,
        {policyID, employees: JSON.stringify([{email: login, [customFieldType]: value}])},
        optimisticMerge(`${POLICY}${policyID}`, change),
    );
}

/** Makes the action for what a workspace prints on its invoices. */
const createInvoiceSetter =
    (carrier: Extract<ValueCarrier, {parameter: 'companyName' | 'companyWebsite'}>) =>
    (policyID: string, text: string): void => {
        if (getAuthToken()) {
            const {command, parameter: field} = carrier;
            const parameters = carryValue(carrier, policyID, text);
            changePolicy(command, parameters, {invoice: {[field]: text}}, {path: ['invoice'], pendingFields: [field]});
        }
    };

export const updateInvoiceCompanyName = createInvoiceSetter({
    command: WRITE_COMMANDS.UPDATE_INVOICE_COMPANY_NAME,
    parameter: 'companyName',
});
export const updateInvoiceCompanyWebsite = createInvoiceSetter({
    command: WRITE_COMMANDS.UPDATE_INVOICE_COMPANY_WEBSITE,
    parameter: 'companyWebsite',
});

/** Puts away the error that a field of the workspace shows. */
export function clearPolicyErrorField(policyID: string, field: string): void {
    void Lodex.merge(`${POLICY}${policyID}`, {errorFields: {[field]: null}});
}

/** Puts away errors of a record inside a workspace: those of the given fields, or else its own. */
export function clearPolicyErrorsAt(policyID: string, path: readonly string[], fields?: readonly string[]): void {
    dismissError(`${POLICY}${policyID}`, {path, fields});
}

export function clearBankAccountErrors(): void {
    dismissError(LODEXKEYS.REIMBURSEMENT_ACCOUNT);
}

/** Chooses the currency in the form of a workspace that is about to be created. */
export function setDraftCurrency(currency: string): void {
    void Lodex.merge(LODEXKEYS.FORMS.WORKSPACE_CONFIRMATION_FORM_DRAFT, {currency});
}

/** Notes that the currency is being changed for the sake of a bank account, whose set-up then follows. */
export function setIsForcedToChangeCurrency(isForced: boolean): void {
    void Lodex.set(LODEXKEYS.IS_FORCED_TO_CHANGE_CURRENCY, isForced);
}
