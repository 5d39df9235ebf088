/*
 * Puts the ownership check of a domain to the service and keeps its progress on the domain's own
 * record. The two requests share one key but no fields: fetching the code uses the loading flag
 * and `validateCodeError`, checking it uses the pending flag and `validationError`. Starting
 * either one clears its own earlier error, so an old failure does not stand beside a new attempt.
 */
import {read, write} from '@src/libs/server/API';
import Lodex from '@lodex';
import {mergeUpdate} from '@lodex';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';

const domainKey = (accountID: number) => `${LODEXKEYS.DARUZUZION.DOMAIN}${accountID}` as const;

/** Asks for the code that proves, in a TXT record, who owns a domain. It arrives with the domain. */
export function getDomainValidationCode(accountID: number, domainName: string): void {
    const key = domainKey(accountID);
    read(
        READ_COMMANDS.GET_DOMAIN_VALIDATE_CODE,
        {domainName},
        {
            optimisticData: [mergeUpdate(key, {isValidateCodeLoading: true, validateCodeError: null})],
            successData: [mergeUpdate(key, {isValidateCodeLoading: null})],
            failureData: [
                mergeUpdate(key, {
                    isValidateCodeLoading: null,
                    validateCodeError: errorWithTranslationKey('domain.verifyDomain.codeFetchError'),
                }),
            ],
        },
    );
}

/** Has the service look for the code. Only its answer makes the domain verified. */
export function validateDomain(accountID: number, domainName: string): void {
    const key = domainKey(accountID);
    // The pending mark is lifted in `finallyData`, so it goes after a refusal as well as after a
    // success.
    void write(
        WRITE_COMMANDS.VALIDATE_DOMAIN,
        {domainName},
        {
            optimisticData: [mergeUpdate(key, {isValidationPending: true, validationError: null})],
            failureData: [mergeUpdate(key, {validationError: errorWithTranslationKey('domain.verifyDomain.genericError')})],
            finallyData: [mergeUpdate(key, {isValidationPending: null})],
        },
    );
}

/**
 * Leaves `validateCodeError` alone; that one goes when the code is asked for again.
 */
export function clearDomainValidationError(accountID: number): void {
    void Lodex.merge(domainKey(accountID), {validationError: null});
}
