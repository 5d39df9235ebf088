import {NavigationRouteContext} from '@react-navigation/core';
import {use} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {FormID} from '@src/types/lodex/Form';

const {FORMS} = LODEXKEYS;

/** Passwords, card and account numbers and proofs of identity are typed here. Only what their flows keep by themselves may outlive the page. */
const SECRET_FORMS = new Set<FormID>([
    FORMS.ADD_NEW_CARD_FEED_FORM,
    FORMS.ADD_PAYMENT_CARD_FORM,
    FORMS.ENABLE_GLOBAL_REIMBURSEMENTS,
    FORMS.ENTER_SINGER_INFO_FORM,
    FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM,
    FORMS.NETSUITE_TOKEN_INPUT_FORM,
    FORMS.PERSONAL_BANK_ACCOUNT_FORM,
    FORMS.PERSONAL_DETAILS_FORM,
    FORMS.REIMBURSEMENT_ACCOUNT_FORM,
    FORMS.SAGE_INTACCT_CREDENTIALS_FORM,
    FORMS.WALLET_ADDITIONAL_DETAILS,
]);

/**
 * Names the records that a form is about, or else the screen around it with what its address says, so that what is typed there shows up
 * nowhere else.
 */
export function useFormPlaces(formID: FormID, recordIDs?: readonly string[]): readonly string[] {
    const route = use(NavigationRouteContext);
    if (SECRET_FORMS.has(formID)) {
        return [];
    }
    if (recordIDs) {
        return recordIDs;
    }
    const params = Object.entries(route?.params ?? {}).flatMap(([name, value]) =>
        name === 'backTo' || value === undefined ? [] : `${name}=${String(value)}`,
    );
    return [[route?.name ?? 'window', ...params.toSorted()].join(' ')];
}
