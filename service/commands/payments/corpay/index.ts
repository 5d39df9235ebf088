/*
 * Ties the commands and the one page for bank accounts outside the United States to the functions
 * that carry them out, each behind its access rules. The two read commands ask only for a
 * signed-in caller and return form fields and picklists. Creation branches on `policyID`: with
 * one, the caller must be its admin and a workspace's account is begun; without one, the account
 * is personal. The later steps share the guards in `step`.
 */
import {READ_COMMANDS, TRIAL_PAGES, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {adminOf, allow, either, ifSent, noLimitedDelegate, notLocked, signedIn, validated} from '../../../access';
import type {Handlers, Pages, Work} from '../../../Command';
import {setUpdate} from '../../../store/records';
import {ownsBankAccount} from '../accounts';
import {managesApplication} from './application';
import {bankFieldsFor} from './bankFields';
import {createBusinessAccount, createPersonalAccount} from './createAccount';
import {enableGlobalReimbursements, finishOnboarding, saveCompany, saveOwners} from './onboarding';
import {PICKLISTS} from './picklists';
import {signForm} from './signature';
import {askForSigners, remindSigners, saveSigner, wasAskedToSign} from './signers';

export {startAccountReviews} from './review';

/**
 * Puts the right to the account first, then the two general guards, then the work. The default
 * right is to manage the application; signer details also accept somebody who was asked to sign,
 * and global reimbursements ask for ownership of the account instead.
 */
const step = <Name extends string>(work: Work<Name | 'bankAccountID'>, right = managesApplication) =>
    allow<Name | 'bankAccountID'>(right, noLimitedDelegate, notLocked, work);

/**
 * The signature page is tied to no bank account, so it has no right to check here.
 */
export const corpayPages: Pages = {[TRIAL_PAGES.SIGNATURE]: allow(noLimitedDelegate, signForm)};

/** The service plays the payment provider for accounts outside the United States. */
export const corpayHandlers: Handlers = {
    [READ_COMMANDS.GET_CORPAY_BANK_ACCOUNT_FIELDS]: allow(signedIn, ({text}) => {
        // Values arrive as text, so only the exact word 'true' selects the business form.
        const fields = bankFieldsFor(text('countryISO'), text('currency'), text('isBusinessBankAccount') === 'true');
        return {lodexData: [setUpdate(LODEXKEYS.CORPAY_FIELDS, fields)]};
    }),
    [READ_COMMANDS.GET_CORPAY_ONBOARDING_FIELDS]: allow(signedIn, () => ({
        lodexData: [setUpdate(LODEXKEYS.CORPAY_ONBOARDING_FIELDS, {picklists: PICKLISTS})],
    })),
    [WRITE_COMMANDS.BANK_ACCOUNT_CREATE_CORPAY]: allow(noLimitedDelegate, notLocked, validated, ifSent('policyID', adminOf), (call) =>
        call.text('policyID') ? createBusinessAccount(call) : createPersonalAccount(call),
    ),
    [WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_COMPANY_DETAILS]: step(saveCompany),
    [WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_BENEFICIAL_OWNER]: step(saveOwners),
    [WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_DIRECTOR_INFORMATION]: step(saveSigner, either(managesApplication, wasAskedToSign)),
    [WRITE_COMMANDS.ASK_FOR_CORPAY_SIGNER_INFORMATION]: step(askForSigners),
    [WRITE_COMMANDS.SEND_REMINDER_FOR_CORPAY_SINGER_INFORMATION]: step(remindSigners),
    [WRITE_COMMANDS.FINISH_CORPAY_BANK_ACCOUNT_ONBOARDING]: step(finishOnboarding),
    [WRITE_COMMANDS.ENABLE_GLOBAL_REIMBURSEMENTS_FOR_USD_BANK_ACCOUNT]: step(enableGlobalReimbursements, ownsBankAccount()),
};
