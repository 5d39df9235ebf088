/*
 * Builds the six questions of one owner's form. The input IDs contain the owner's key, so several
 * owners fit in one draft, and the same key decides whether the wording addresses the user or
 * speaks of someone else. The owner's country settles if the digits of the social security number
 * are asked and which documents are needed. Those rules are applied first to the given draft and
 * again to the new values after an address edit, to find the question to go to.
 */
import {askBirthday, askName, askText, textOf} from '@src/components/forms/Questions';
import type {Answers, Question} from '@src/components/forms/Questions';
import CONST from '@src/constants/CONST';
import {getNeededDocumentsStatusForBeneficialOwner, getOwnerInputID, getShares} from '@src/libs/payments/foreignAccount';
import {isValidOwnershipPercentage, isValidSSNLastFour} from '@src/libs/validation/contactChecks';
import {askAddressAbroad} from '../questions/askAddressAbroad';
import {askDocuments} from '../questions/askDocuments';
import type {StepProps, Translate} from '../step';

const {CURRENT_USER_KEY, BENEFICIAL_OWNER_INFO_STEP} = CONST.NON_USD_BANK_ACCOUNT;
const {BENEFICIAL_OWNER_DATA: DATA} = BENEFICIAL_OWNER_INFO_STEP;
/**
 * Places count from 0 in the array returned below: name, share, birthday and address take 0 to 3.
 * Moving or adding a question there means changing these numbers too.
 */
const [SSN_PLACE, DOCUMENTS_PLACE] = [4, 5];

/**
 * Both groups need the same names, because the lookup takes its names from the first and uses them
 * on either.
 */
const TITLES = {
    own: {name: 'whatsYourName', share: 'whatsYoursPercentage', dob: 'whatsYourDOB', address: 'whatsYourAddress', ssn: 'whatsYourLast'},
    other: {
        name: 'whatsTheOwnersName',
        share: 'whatPercentage',
        dob: 'whatsTheOwnersDOB',
        address: 'whatsTheOwnersAddress',
        ssn: 'whatAreTheLast',
    },
} as const;

/** What is asked about one owner. Where they live decides on the last two questions. */
export function getOwnerQuestions(
    translate: Translate,
    ownerKey: string,
    ownerKeys: readonly string[],
    {policyCurrency, country, draft}: Pick<StepProps, 'policyCurrency' | 'country' | 'draft'>,
): Question[] {
    const idOf = (field: string) => getOwnerInputID(ownerKey, field);
    const title = (name: keyof typeof TITLES.own) =>
        translate(`ownershipInfoStep.${TITLES[ownerKey === CURRENT_USER_KEY ? 'own' : 'other'][name]}`);
    const livesInUS = (values: Answers) => values[idOf(DATA.COUNTRY)] === CONST.COUNTRY.US;
    const document = (
        field: string,
        name: 'proofOfBeneficialOwner' | 'copyOfID' | 'proofOfAddress' | 'codiceFiscale',
        isNeeded: boolean,
    ) => ({
        id: idOf(field),
        title: translate(`ownershipInfoStep.${name}`),
        description: translate(`ownershipInfoStep.${name}Description`),
        isNeeded,
    });
    // Takes the values as an argument because it is called with the draft when the questions are
    // built, and with the edited values after a new address, when the draft of that build may hold
    // the old country.
    const askOwnerDocuments = (values: Answers) => {
        const needs = getNeededDocumentsStatusForBeneficialOwner(policyCurrency, country, textOf(values, idOf(DATA.COUNTRY)));
        return askDocuments(translate('ownershipInfoStep.pleaseUpload'), [
            document(DATA.PROOF_OF_OWNERSHIP, 'proofOfBeneficialOwner', needs.isProofOfOwnershipNeeded),
            document(DATA.COPY_OF_ID, 'copyOfID', needs.isCopyOfIDNeeded),
            document(DATA.ADDRESS_PROOF, 'proofOfAddress', needs.isProofOfAddressNeeded),
            {
                ...document(DATA.CODICE_FISCALE, 'codiceFiscale', needs.isCodiceFiscaleNeeded),
                // The owners' own text asks for a video, which can't be handed in
                description: translate('signerInfoStep.codiceFiscaleDescription'),
            },
        ]);
    };
    // In the US the flow goes to place 4 if either the digits or the documents are missing, so
    // missing documents alone also lead there first. Elsewhere the digits don't matter, and it
    // goes to place 5 whenever documents are needed, even if some were given before, as another
    // country can need different ones. Undefined names no place to go to.
    const getPlaceAfterAddressEdit = (values: Answers) => {
        if (livesInUS(values)) {
            return values[idOf(DATA.SSN_LAST_4)] && askOwnerDocuments(values).isAnswered?.(values) ? undefined : SSN_PLACE;
        }
        return askOwnerDocuments(values).isSkipped ? undefined : DOCUMENTS_PLACE;
    };
    const addressIDs = {
        street: idOf(DATA.STREET),
        city: idOf(DATA.CITY),
        state: idOf(DATA.STATE),
        zipCode: idOf(DATA.ZIP_CODE),
        country: idOf(DATA.COUNTRY),
    };
    // A question that doesn't apply stays in the array and is marked as skipped. Leaving it out
    // would shift the places that the address edit relies on.
    return [
        askName({
            title: title('name'),
            label: translate('ownershipInfoStep.legalName'),
            firstName: idOf(DATA.FIRST_NAME),
            lastName: idOf(DATA.LAST_NAME),
            shouldShowHelpLinks: false,
        }),
        {
            ...askText({
                title: title('share'),
                field: idOf(DATA.OWNERSHIP_PERCENTAGE),
                label: translate('ownershipInfoStep.ownership'),
                inputMode: 'decimal',
                // Accepts a decimal comma and a percent sign at the end: "25,5 %" first becomes
                // "25.5 %" and then "25.5". Only the first comma is replaced.
                clean: (share) => share.replace(',', '.').replace(/\s*%$/, ''),
                // The check gets the shares of the listed owners together with this owner's key,
                // so a share is not judged on its own. A valid one gives false, which means no
                // error.
                getError: (share) =>
                    !isValidOwnershipPercentage(share, getShares(ownerKeys, draft), ownerKey) && 'bankAccount.error.ownershipPercentage',
            }),
            // Puts back the percent sign that cleaning takes off, so the stored value stays a bare
            // number.
            describe: (values) => `${textOf(values, idOf(DATA.OWNERSHIP_PERCENTAGE))}%`,
        },
        askBirthday({title: title('dob'), label: translate('common.dob'), field: idOf(DATA.DOB)}),
        {
            ...askAddressAbroad(translate('ownershipInfoStep.address'), {title: title('address'), ids: addressIDs}),
            getPlaceAfterEdit: getPlaceAfterAddressEdit,
        },
        askText({
            title: title('ssn'),
            formDisclaimer: translate('beneficialOwnerInfoStep.dontWorry'),
            field: idOf(DATA.SSN_LAST_4),
            label: translate('ownershipInfoStep.last4'),
            inputMode: 'numeric',
            maxLength: CONST.BANK_ACCOUNT.MAX_LENGTH.SSN,
            isSkipped: !livesInUS(draft),
            getError: (digits) => !isValidSSNLastFour(digits) && 'bankAccount.error.ssnLast4',
        }),
        askOwnerDocuments(draft),
    ];
}
