import CONST from '@src/constants/CONST';
import {isAdminOf, refuse, when} from '../../../access';
import type {Call} from '../../../Command';
import {fieldsAt, textOf, type Fields} from '../../../store/records';
import {policyIDsWithSetup, setupOf} from '../setup';
import {PICKLISTS} from './picklists';

const MAX_DOCUMENT_BYTES = 5 * 1024 * 1024;
/** How a PDF, a PNG and a JPEG begin. */
const DOCUMENT_START = /^(25504446|89504e47|ffd8ff)/;

/** The set-up with the provider that a command names by its account. */
export function findApplication({service: {world}, text}: Call<'bankAccountID'>) {
    return policyIDsWithSetup(world)
        .map((policyID) => ({policyID, ...setupOf(world, policyID)}))
        .find(({achData}) => !!achData.corpay && achData.bankAccountID === Number(text('bankAccountID')));
}

export type Application = NonNullable<ReturnType<typeof findApplication>>;

/** What has been handed in can't be changed any more. */
export function openApplication(call: Call<'bankAccountID'>): Application {
    const application = findApplication(call);
    return application?.achData.state === CONST.BANK_ACCOUNT.STATE.SETUP ? application : refuse('This account is not being set up');
}

export const managesApplication = when<'bankAccountID'>((call) => isAdminOf(call, findApplication(call)?.policyID ?? ''));

export const inputsOf = (call: Call<'inputs'>) => fieldsAt(call.json('inputs'));

/** The named answers as texts. Refuses the command when one is missing. */
export function required(inputs: Fields, ...fields: string[]): Record<string, string> {
    return Object.fromEntries(fields.map((field) => [field, textOf(inputs[field]).trim() || refuse(`${field} is missing`)]));
}

/** Answers that must be items of the provider's lists. */
export function picked(inputs: Fields, lists: Record<string, keyof typeof PICKLISTS>): Record<string, string> {
    const answers = Object.entries(lists).map(([field, list]) => {
        const item = PICKLISTS[list].slice(1).find(({name}) => name === inputs[field]);
        return [field, item?.name ?? refuse(`${field} is not on the provider's list`)];
    });
    return Object.fromEntries(answers);
}

/** The trial provider makes sure that each document has come, and keeps none of them. */
export function requireDocuments({file}: Call<string>, needs: Record<string, boolean>) {
    for (const field of Object.keys(needs).filter((name) => needs[name])) {
        const bytes = file(field)?.bytes;
        if (!bytes || !DOCUMENT_START.test(bytes.toString('hex', 0, 4)) || bytes.length > MAX_DOCUMENT_BYTES) {
            refuse(`${field} is missing, or no document that the provider reads`);
        }
    }
}

export function requireAgreements(call: Call<string>, currency: string | undefined) {
    const inputs = inputsOf(call);
    const agreements = [
        'provideTruthfulInformation',
        'agreeToTermsAndConditions',
        'consentToPrivacyNotice',
        'authorizedToBindClientToAgreement',
    ];
    if (agreements.some((agreement) => inputs[agreement] !== true)) {
        refuse('Not everything was agreed to');
    }
    requireDocuments(call, {achAuthorizationForm: currency !== 'EUR' && currency !== 'GBP'});
}
