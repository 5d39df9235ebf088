/*
 * Gathers a signer's answers from the draft into the details and files to send. Texts, the joined
 * address and the consent flag are collected first, then stripped of what is empty, and the email
 * is added from outside the draft.
 */
import {pickBy} from 'es-toolkit';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import {getFirstFiles, joinTexts, readText} from './values';
import type {Values} from './values';

const IDS = REIMBURSEMENT_ACCOUNT_INPUT_IDS.ADDITIONAL_DATA.CORPAY;

/** A director as the provider wants them: the address in one line, and no country. */
export function getSignerDetailsAndSignerFiles(draft: Values, signerEmail: string) {
    const details = {
        [IDS.SIGNER_FULL_NAME]: readText(draft, IDS.SIGNER_FULL_NAME),
        [IDS.SIGNER_JOB_TITLE]: readText(draft, IDS.SIGNER_JOB_TITLE),
        [IDS.SIGNER_DATE_OF_BIRTH]: readText(draft, IDS.SIGNER_DATE_OF_BIRTH),
        signerCompleteResidentialAddress: joinTexts(
            draft,
            [IDS.SIGNER_STREET, IDS.SIGNER_CITY, IDS.SIGNER_STATE, IDS.SIGNER_ZIP_CODE],
            ', ',
        ),
        [IDS.DOWNLOADED_PDS_AND_FSG]: draft?.[IDS.DOWNLOADED_PDS_AND_FSG] === true,
    };
    // The email is added after the filter, so it is sent even when empty. A consent that is not
    // exactly true becomes false and is dropped with the empty texts.
    return {
        signerDetails: {...pickBy(details, Boolean), signerEmail},
        signerFiles: getFirstFiles(draft, [
            IDS.PROOF_OF_DIRECTORS,
            IDS.SIGNER_ADDRESS_PROOF,
            IDS.SIGNER_COPY_OF_ID,
            IDS.SIGNER_CODICE_FISCALE,
        ]),
    };
}
