/*
 * Defines the possible outcomes of a merge and the texts that go with them. An error from the
 * store passes through getRefusal, which reduces it to its latest message and keeps that only if
 * it is a known result. The result page then reads the result from its route with readResult,
 * looks it up in RESULT_TEXTS and asks isAboutEmail how to translate the description.
 */
import CONST from '@src/constants/CONST';
import type {PlainTranslationPath} from '@src/languages/types';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import type {Errors} from '@src/types/lodex/OfflineFeedback';

/**
 * The union follows the constants, so a result added there makes RESULT_TEXTS fail the type check
 * until it has an entry.
 */
export type MergeResult = ValueOf<typeof CONST.MERGE_ACCOUNT_RESULTS>;

const RESULTS = CONST.MERGE_ACCOUNT_RESULTS;

/**
 * Compares whole strings, so a sentence meant for the user, or undefined, gives undefined.
 * Searching the constants yields a typed result without a cast.
 */
export const readResult = (text: string | undefined): MergeResult | undefined => Object.values(RESULTS).find((result) => result === text);

/** Why two accounts can't become one, where the service says so in place of an error text. */
export const getRefusal = (errors: Errors | null | undefined) => readResult(getLatestErrorMessage(errors));

/**
 * Without a heading, the result page uses its general one for failures.
 */
interface ResultTexts {
    heading?: PlainTranslationPath;
    /** A text that names the other account, or one that does not. */
    description: PlainTranslationPath | DescriptionWithEmail;
}

type DescriptionWithEmail = (typeof DESCRIPTIONS_WITH_EMAIL)[number];
/**
 * A description whose text names the other login belongs in this list, because only listed paths
 * are translated with the email. The const assertion keeps the literal paths from which the type
 * above is made.
 */
const DESCRIPTIONS_WITH_EMAIL = [
    'mergeAccountsPage.mergeFailure2FA.description',
    'mergeAccountsPage.mergeFailureScanwisenerAccountDescription',
    'mergeAccountsPage.mergeFailureInvoicedAccountDescription',
    'mergeAccountsPage.mergeFailureSAMLAccountDescription',
    'mergeAccountsPage.mergeFailureSAMLDomainControlDescription',
    'mergeAccountsPage.mergeFailureAccountLockedDescription',
] as const;

/**
 * Uses some with a comparison because includes on this list would accept only its own literals,
 * not the wider type of the parameter.
 */
export const isAboutEmail = (path: ResultTexts['description']): path is DescriptionWithEmail =>
    DESCRIPTIONS_WITH_EMAIL.some((description) => description === path);

/** What the last page says. Success, and a login without an account, need more than the login and have texts of their own. */
export const RESULT_TEXTS: Record<Exclude<MergeResult, 'success' | 'err_no_exist'>, ResultTexts> = {
    [RESULTS.ERR_2FA]: {description: 'mergeAccountsPage.mergeFailure2FA.description'},
    [RESULTS.ERR_SCANWISE]: {description: 'mergeAccountsPage.mergeFailureScanwisenerAccountDescription'},
    [RESULTS.ERR_SCANWISENER]: {description: 'mergeAccountsPage.mergeFailureScanwisenerAccountDescription'},
    [RESULTS.ERR_INVOICING]: {description: 'mergeAccountsPage.mergeFailureInvoicedAccountDescription'},
    [RESULTS.ERR_SAML_PRIMARY_LOGIN]: {description: 'mergeAccountsPage.mergeFailureSAMLAccountDescription'},
    [RESULTS.ERR_SAML_DOMAIN_CONTROL]: {description: 'mergeAccountsPage.mergeFailureSAMLDomainControlDescription'},
    [RESULTS.ERR_SAML_NOT_SUPPORTED]: {
        heading: 'mergeAccountsPage.mergePendingSAML.weAreWorkingOnIt',
        description: 'mergeAccountsPage.mergePendingSAML.limitedSupport',
    },
    [RESULTS.ERR_ACCOUNT_LOCKED]: {description: 'mergeAccountsPage.mergeFailureAccountLockedDescription'},
    [RESULTS.ERR_MERGE_SELF]: {description: 'mergeAccountsPage.mergeFailureSelfMerge.description'},
    [RESULTS.TOO_MANY_ATTEMPTS]: {
        heading: 'mergeAccountsPage.mergeFailureTooManyAttempts.heading',
        description: 'mergeAccountsPage.mergeFailureTooManyAttempts.description',
    },
    [RESULTS.ACCOUNT_UNVALIDATED]: {description: 'mergeAccountsPage.mergeFailureUnvalidatedAccount.description'},
};
