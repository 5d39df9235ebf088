/*
 * Gives each row of a fixed table an account that behaves in its own way at sign-in. The public
 * part of a row is merged into the shared list of personal details, and the private part is noted
 * under a key made from the account ID. Both go into the change that the caller hands in.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PrivateAccount} from '../Accounts';
import type {Change} from '../store/Change';

const phone = (number: string) => `${number}${CONST.SMS.DOMAIN}`;

/** People outside the company, one for each way in which signing in can go. */
const CASES: ReadonlyArray<[accountID: number, name: string, login: string, account: Partial<PrivateAccount>]> = [
    [5301, 'Rune Falk', phone('+4791234501'), {}],
    [5302, 'Silje Moe', phone('+4791234502'), {deliveryFailure: 'sms'}],
    [5303, 'Birk Aas', phone('+4791234503'), {deliveryFailure: 'smsBlocked'}],
    [5304, 'Ylva Strand', 'bounced@fjordpost.example', {deliveryFailure: 'email'}],
    [5305, 'Aksel Lie', 'offered@single-sign-on.example', {singleSignOn: 'offered'}],
    [5306, 'Tuva Eide', 'required@single-sign-on.example', {singleSignOn: 'required'}],
    [5309, 'Vilde Bakke', 'unvalidated@single-sign-on.example', {singleSignOn: 'required', validated: false}],
    [5307, 'Iver Hagen', 'primary@fjordpost.example', {secondaryLogins: ['secondary@fjordpost.example']}],
    [
        5308,
        'Selma Rød',
        'two-factor@fjordpost.example',
        {requiresTwoFactorAuth: true, twoFactorSecret: 'JBSWY3DPEHPK3PXPJBSWY3DPEHPK3PXP', recoveryCodes: ['a1b2c3d4', 'e5f6a7b8']},
    ],
];

export function plantSignInCases(change: Change) {
    for (const [accountID, displayName, login, account] of CASES) {
        // Only the first two words count: a third would be missing from lastName, though
        // displayName would still have it.
        const [firstName = '', lastName = ''] = displayName.split(' ');
        change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {accountID, login, displayName, firstName, lastName, avatar: ''}});
        // The row comes after the default and wins over it: 5301 ends up validated, while 5309
        // stays unvalidated.
        change.note(`account_${accountID}`, {validated: true, ...account});
    }
}
