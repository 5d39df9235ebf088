/*
 * Makes three requests about trial banks and an identity check, all through one helper that picks
 * a single field out of the reply. The caller gets that field's value, or a rejected promise when
 * the reply has none.
 */
import {SIDE_EFFECT_REQUEST_COMMANDS} from '@src/constants/commands';
import {ES_ES_ONFIDO, LOCALES} from '@src/constants/locales';
import {IntlStore} from '@src/languages/IntlStore';
import {makeRequestWithSideEffects} from '@src/libs/server/API';
import type {ParametersOf, SentQuestion} from '@src/types/commands';
import type {Response} from '@src/types/lodex/Response';

const {OPEN_TRIAL_BANK_LOGIN, FINISH_TRIAL_BANK_LOGIN, FINISH_TRIAL_IDENTITY_CHECK} = SIDE_EFFECT_REQUEST_COMMANDS;

/** Rejects when the reply lacks what was asked for. */
async function ask<Name extends SentQuestion, Field extends keyof Response>(command: Name, parameters: ParametersOf<Name>, field: Field) {
    const response = await makeRequestWithSideEffects(command, parameters);
    const value = response?.[field];
    // Any falsy value counts as missing, so an empty string rejects too, while an empty list is
    // truthy and is returned.
    if (!value) {
        throw new Error(response?.message ?? `${command} gave no ${field}`);
    }
    return value;
}

export const listTrialBanks = (linkToken: string, receivedRedirectUri?: string) =>
    ask(OPEN_TRIAL_BANK_LOGIN, {linkToken, receivedRedirectUri}, 'institutions');

export const logInAtTrialBank = (linkToken: string, institutionID: string) =>
    ask(FINISH_TRIAL_BANK_LOGIN, {linkToken, institutionID}, 'publicToken');

export function finishTrialIdentityCheck(sdkToken: string, outcome: string) {
    const locale = IntlStore.getCurrentLocale();
    // Only the Spanish locale is swapped for a constant of its own. Any other goes out as the
    // store gives it.
    return ask(FINISH_TRIAL_IDENTITY_CHECK, {sdkToken, outcome, locale: locale === LOCALES.ES ? ES_ES_ONFIDO : locale}, 'checkID');
}
