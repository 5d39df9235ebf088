/*
 * Writes an unverified domain and the admin access to it into Ilse's own records, both under one
 * domain account ID, or nothing if she is not among the people.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Change} from '../store/Change';
import {people} from './people';

const {DOMAIN, SHARED_NVP_PRIVATE_ADMIN_ACCESS} = LODEXKEYS.DARUZUZION;
const DOMAIN_ACCOUNT_ID = 5900;

/** The studio's domain, which its owner has yet to verify. */
export function plantDomain(change: Change) {
    if (people.ilse) {
        const {accountID, login} = people.ilse;
        // The address keeps only the login's domain, behind a plus sign.
        change.setOwn(accountID, `${DOMAIN}${DOMAIN_ACCOUNT_ID}`, {
            accountID: DOMAIN_ACCOUNT_ID,
            email: `+@${login.split('@')[1]}`,
            validated: false,
        });
        change.setOwn(accountID, `${SHARED_NVP_PRIVATE_ADMIN_ACCESS}${DOMAIN_ACCOUNT_ID}`, true);
    }
}
