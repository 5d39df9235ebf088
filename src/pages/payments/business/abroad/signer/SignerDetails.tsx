/*
 * Runs a director through name, job title, date of birth, address and documents, and then a
 * summary whose confirmation sends everything. It works inside the company's set-up as well as on
 * a page of its own, so the form, the steps and the way back come from the caller and go on to
 * QuestionFlow. Currency and company country decide which documents are asked for. The answers
 * come back in as the caller's draft, which is split into details and files for a single command.
 */
import {askBirthday, askText, QuestionFlow} from '@src/components/forms/Questions';
import type {Answers, QuestionFlowProps} from '@src/components/forms/Questions';
import {WhyLink} from '@src/components/forms/StepForms';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useProfileAnswers} from '@src/hooks/payments/useProfileAnswers';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {saveCorpayOnboardingDirectorInformation} from '@src/libs/actions/payments/corpay';
import {getSignerDetailsAndSignerFiles} from '@src/libs/payments/foreignAccount';
import {getNeededDocumentsStatusForSignerInfo} from '@src/libs/payments/getNeededDocumentsStatusForSignerInfo';
import {getLegalNameError} from '@src/libs/validation/nameErrors';
import {askAddressAbroad} from '../questions/askAddressAbroad';
import {askDocuments} from '../questions/askDocuments';
import {IDS} from '../step';

/**
 * Used by the address question and again in the profile's mapping, so that a suggested address
 * lands in the very fields that the question reads.
 */
const ADDRESS_IDS = {
    street: IDS.SIGNER_STREET,
    city: IDS.SIGNER_CITY,
    state: IDS.SIGNER_STATE,
    zipCode: IDS.SIGNER_ZIP_CODE,
    country: IDS.SIGNER_COUNTRY,
};
/**
 * Names the form field for each thing that the profile may suggest. The job title and the
 * documents are not among them.
 */
const PROFILE_ANSWERS = {...ADDRESS_IDS, fullName: IDS.SIGNER_FULL_NAME, dob: IDS.SIGNER_DATE_OF_BIRTH};
/**
 * The index of the documents among the questions below, counted from 0: name 0, job title 1, date
 * of birth 2, address 3, documents 4. It must be changed along with any question that is added,
 * moved or removed before them.
 */
const DOCUMENTS_PLACE = 4;

/**
 * The step names and index may be left out, as they are when a director answers on a separate
 * page.
 */
interface SignerDetailsProps extends Pick<QuestionFlowProps, 'formID' | 'stepNames' | 'stepIndex' | 'onBack'> {
    bankAccountID: number;
    currency: string;
    /** The company's. */
    country: string;
    /**
     * Both the flow and the sending read the answers from here, so the caller must pass the
     * current draft on each render.
     */
    draft: Answers;
    /** The date of birth that the provider knows. */
    savedBirthday?: string;
    isSaving: boolean;
}

/** A director says who they are and hands in the proofs; confirming the summary sends it all. */
export function SignerDetails({bankAccountID, currency, country, draft, savedBirthday, isSaving, ...flow}: SignerDetailsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [user] = useLodex(LODEXKEYS.ACCOUNT);
    const suggestions = useProfileAnswers(PROFILE_ANSWERS);
    // Depends on the company's country, not on the one in the director's own address.
    const needs = getNeededDocumentsStatusForSignerInfo(currency, country);
    const questions = [
        askText({
            title: translate('signerInfoStep.whatsYourName'),
            field: IDS.SIGNER_FULL_NAME,
            label: translate('signerInfoStep.fullName'),
            shouldDelayAutoFocus: true,
            // A name needs at least two parts with a space between, and each part must pass the
            // check for legal names. "Anna" fails the first test; "Anna Maria" passes it, and then
            // "Anna" and "Maria" are checked one by one.
            getError: (name) => (!/\S\s+\S/.test(name) || name.split(/\s+/).some(getLegalNameError)) && 'bankAccount.error.fullName',
        }),
        askText({
            title: translate('signerInfoStep.whatsYourJobTitle'),
            field: IDS.SIGNER_JOB_TITLE,
            label: translate('signerInfoStep.jobTitle'),
        }),
        askBirthday({
            title: translate('signerInfoStep.whatsYourDOB'),
            label: translate('common.dob'),
            field: IDS.SIGNER_DATE_OF_BIRTH,
            footer: <WhyLink containerStyles={styles.mt4} />,
        }),
        {
            ...askAddressAbroad(translate('ownershipInfoStep.address'), {
                title: translate('ownershipInfoStep.whatsYourAddress'),
                ids: ADDRESS_IDS,
            }),
            // Added on top of the shared address question. For the United States it names no
            // place, and for any other country it names the documents, so that an edited address
            // can lead there.
            getPlaceAfterEdit: (values: Answers) => (values[IDS.SIGNER_COUNTRY] === CONST.COUNTRY.US ? undefined : DOCUMENTS_PLACE),
        },
        askDocuments(translate('signerInfoStep.pleaseUpload'), [
            {
                id: IDS.SIGNER_COPY_OF_ID,
                title: translate('signerInfoStep.id'),
                description: translate('ownershipInfoStep.copyOfIDDescription'),
                isNeeded: needs.isCopyOfIDNeeded,
            },
            {
                id: IDS.SIGNER_ADDRESS_PROOF,
                title: translate('signerInfoStep.proofOf'),
                description: translate('ownershipInfoStep.proofOfAddressDescription'),
                isNeeded: needs.isAddressProofNeeded,
            },
            {
                id: IDS.PROOF_OF_DIRECTORS,
                title: translate('signerInfoStep.proofOfDirectors'),
                description: translate('signerInfoStep.proofOfDirectorsDescription'),
                isNeeded: needs.isProofOfDirectorsNeeded,
            },
            {
                id: IDS.SIGNER_CODICE_FISCALE,
                title: translate('signerInfoStep.codiceFiscale'),
                description: translate('signerInfoStep.codiceFiscaleDescription'),
                isNeeded: needs.isCodiceFiscaleNeeded,
            },
            {
                id: IDS.DOWNLOADED_PDS_AND_FSG,
                title: translate('signerInfoStep.PDSandFSG'),
                description: translate('signerInfoStep.PDSandFSGDescription'),
                address: CONST.NON_USD_BANK_ACCOUNT.DISCLOSURES_URL,
                isNeeded: needs.isPRDAndFSGNeeded,
            },
        ]),
    ];
    // The details travel as one JSON text, but the files are passed beside it as parameters of
    // their own, because JSON would lose their contents. The result isn't awaited here; the caller
    // follows the save on its own record and reports it through isSaving.
    const send = () => {
        const {signerDetails, signerFiles} = getSignerDetailsAndSignerFiles(draft, user?.primaryLogin ?? '');
        void saveCorpayOnboardingDirectorInformation({inputs: JSON.stringify(signerDetails), ...signerFiles, bankAccountID});
    };
    // The provider's date of birth is put in after the profile's suggestions and so replaces
    // theirs; if it is missing or empty, the profile's suggestions stay as they are.
    return (
        <QuestionFlow
            {...flow}
            headerTitle={translate('signerInfoStep.signerInfo')}
            questions={questions}
            values={draft}
            suggestions={savedBirthday ? {...suggestions, [IDS.SIGNER_DATE_OF_BIRTH]: savedBirthday} : suggestions}
            summary={{title: translate('signerInfoStep.letsDoubleCheck'), isLoading: isSaving}}
            onFinished={send}
        />
    );
}
