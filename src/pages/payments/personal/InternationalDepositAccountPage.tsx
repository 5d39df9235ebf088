/*
 * Leads through adding a personal account abroad: country, the provider's questions, confirmation
 * and success. Choosing a country or currency fetches questions, which are grouped into steps;
 * each submitted step is saved to the draft, and the summary is built from that draft. Local state
 * holds only the current place and whether one answer is being edited. The outer page waits for
 * the stored data, because Flow chooses its starting place on its first render alone.
 */
import {useEffect, useState} from 'react';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {DiscardTypedConfirmation} from '@src/components/forms/DiscardTypedConfirmation';
import {FormNoteContext} from '@src/components/forms/Form';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {textOf} from '@src/components/forms/Questions';
import {getProviderAnswerError} from '@src/components/payments/ProviderFields';
import {describeProviderAnswer, ProviderFieldsStep} from '@src/components/payments/ProviderFields';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import CONST from '@src/constants/CONST';
import type {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES, {getUrlWithBackToParam} from '@src/constants/ROUTES';
import {useCommandSuccess} from '@src/hooks/payments/useCommandSuccess';
import {useProfileAnswers} from '@src/hooks/payments/useProfileAnswers';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {clearErrors, setDraftValues} from '@src/libs/actions/interface/FormActions';
import {createCorpayBankAccountForWalletFlow, fetchCorpayFields} from '@src/libs/actions/payments/corpay';
import {clearPersonalBankAccount} from '@src/libs/actions/payments/personalBankAccount';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {CorpayFormField} from '@src/types/lodex/payments/Corpay';
import {Growl} from '@src/libs/platform/Growl';
import {withValidatedAccount} from '../withValidatedAccount';
import {AccountAdded} from './AccountAdded';
import {CountrySelection} from './CountrySelection';
import {CurrencyPicker} from './CurrencyPicker';
import {InternationalConfirmation} from './InternationalConfirmation';

const FORM = LODEXKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM;
const {BANK_ACCOUNT_DETAILS_FIELDS, ACCOUNT_TYPE_KEY, BANK_INFORMATION_FIELDS, ACCOUNT_HOLDER_FIELDS} = CONST.CORPAY_FIELDS;
const {COUNTRY_SELECTOR, BANK_ACCOUNT_DETAILS, ACCOUNT_TYPE, BANK_INFORMATION, ACCOUNT_HOLDER_INFORMATION, CONFIRMATION, SUCCESS} =
    CONST.CORPAY_FIELDS.INDEXES.MAPPING;

/**
 * Moving on looks for the first entry with a greater index and moving back for the last with a
 * smaller one, so the entries have to stay in rising order of index. A provider field whose id is
 * in none of these lists is not asked.
 */
const STEPS = [
    {index: BANK_ACCOUNT_DETAILS, title: 'accountDetailsStepHeader', ids: BANK_ACCOUNT_DETAILS_FIELDS},
    {index: ACCOUNT_TYPE, title: 'accountTypeStepHeader', ids: [ACCOUNT_TYPE_KEY]},
    {index: BANK_INFORMATION, title: 'bankInformationStepHeader', ids: BANK_INFORMATION_FIELDS},
    {index: ACCOUNT_HOLDER_INFORMATION, title: 'accountHolderInformationStepHeader', ids: ACCOUNT_HOLDER_FIELDS},
] as const;

const PROFILE_ANSWERS = {
    fullName: 'accountHolderName',
    phoneNumber: 'accountHolderPhoneNumber',
    street: 'accountHolderAddress1',
    city: 'accountHolderCity',
    state: 'accountHolderRegion',
    zipCode: 'accountHolderPostal',
};

/** The provider's questions by step; a step of which it asks nothing is left out. */
const groupFields = (all: readonly CorpayFormField[]) =>
    STEPS.map(({ids, ...step}) => ({...step, fields: all.filter(({id}) => ids.some((known) => known === id))})).filter(
        ({fields}) => fields.length > 0,
    );

function Flow() {
    const {translate} = useLocalize();
    const consult = useRule();
    const [draft] = useLodex(LODEXKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT);
    const [provider] = useLodex(LODEXKEYS.CORPAY_FIELDS);
    const [creation] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT);
    // The default of {} is needed because the record may be absent, and undefined can't be
    // destructured.
    const [{isLoading: isFetching, policyID: invoicesPolicyID} = {}] = useLodex(LODEXKEYS.PERSONAL_BANK_ACCOUNT);
    const [ownCountry] = useLodex(LODEXKEYS.COUNTRY);
    const values = draft ?? {};
    // A currency in the draft wins over the provider's; the || also lets an empty draft value fall
    // back. With neither, it is ''.
    const [bankCountry, bankCurrency] = [textOf(values, 'bankCountry'), textOf(values, 'bankCurrency') || (provider?.bankCurrency ?? '')];
    const known = useProfileAnswers(PROFILE_ANSWERS, bankCountry);
    // Questions fetched for another country are ignored: with 'DE' in the draft and 'FR' in the
    // provider's record, steps is empty and the flow returns to the country.
    const steps = groupFields((provider?.bankCountry === bankCountry && provider.formFields) || []);

    // Finds the first step with an answer that fails its check, or the confirmation if there is
    // none. It looks at the draft alone, so a suggestion from the profile does not count as an
    // answer until it is submitted.
    const findOpenStep = () =>
        steps.find(({fields}) => fields.some((field) => getProviderAnswerError(field, textOf(values, field.id))))?.index ?? CONFIRMATION;
    // The function runs only on the first render. A later change of draft or questions does not
    // move the user; only goTo does.
    const [place, setPlace] = useState(() => ({index: Number(steps.length > 0 ? findOpenStep() : COUNTRY_SELECTOR), isEditing: false}));
    const goTo = (index: number, isEditing = false) => setPlace({index, isEditing});
    // A refusal stands in the record of the business accounts, whose page would show it next
    useEffect(() => () => clearErrors(LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM), []);
    // The creation's outcome is read from the REIMBURSEMENT_ACCOUNT record, not from the one that
    // tells of the fetch.
    useCommandSuccess(creation?.isCreateCorpayBankAccount, creation?.isSuccess, () => goTo(SUCCESS));
    // Covers a fetch that brought no usable questions. The test of the place keeps the growl away
    // from someone who is already choosing a country.
    useCommandSuccess(isFetching, steps.length === 0 && place.index !== COUNTRY_SELECTOR, () => {
        Growl.error(translate('common.genericErrorMessage'));
        goTo(COUNTRY_SELECTOR);
    });
    // Without the provider's questions, which a failed fetch leaves out, there is nothing to ask but the country.
    const index = steps.length > 0 || isFetching ? place.index : COUNTRY_SELECTOR;
    // Undefined for the country and the confirmation, which are not in the list; drawStep deals
    // with those separately.
    const step = steps.find((candidate) => candidate.index === index);

    // An edit opened from the summary returns there at once. Otherwise the next step that has
    // questions follows: if only the first and third of the four have some, the first leads
    // directly to the third.
    const goOn = () => goTo(place.isEditing ? CONFIRMATION : (steps.find((later) => later.index > index)?.index ?? CONFIRMATION));
    // The edit is tested before the country, because the country can be opened from the summary
    // too and must then lead back there instead of leaving the page. Going back saves nothing that
    // was typed in the step.
    const goBack = () => {
        clearErrors(LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM);
        if (place.isEditing) {
            goTo(CONFIRMATION);
        } else if (index === COUNTRY_SELECTOR) {
            Navigation.goBack();
            clearPersonalBankAccount();
        } else {
            // From the confirmation this finds the last step that has questions; from the first
            // step it finds none and shows the country.
            goTo(steps.findLast((earlier) => earlier.index < index)?.index ?? COUNTRY_SELECTOR);
        }
    };
    // goTo is called without isEditing, which ends an edit: new questions need their steps walked
    // through in turn, not a jump back to the summary.
    const askAnew = (country: string, currency?: string) => {
        fetchCorpayFields(country, currency);
        goTo(BANK_ACCOUNT_DETAILS);
    };
    // The United States has its own page, which gets the current route to come back to. Confirming
    // the same country with its questions at hand fetches nothing and simply goes on; any other
    // country, or missing questions, starts a fetch.
    const confirmCountry = (country: string) => {
        if (country === CONST.COUNTRY.US) {
            Navigation.navigate(getUrlWithBackToParam(ROUTES.SETTINGS_ADD_US_BANK_ACCOUNT, Navigation.getActiveRoute()));
        } else if (steps.length === 0 || country !== bankCountry) {
            askAnew(country);
        } else {
            goOn();
        }
    };
    // The currency is added explicitly, since it may come from the provider's record and be absent
    // from the draft. The promise is discarded, as the outcome arrives through the creation record
    // watched above.
    const create = () => {
        const {classification = '', destinationCountry = '', preferredMethod = ''} = provider ?? {};
        void createCorpayBankAccountForWalletFlow(
            {...values, bankCurrency},
            classification,
            destinationCountry,
            preferredMethod,
            invoicesPolicyID,
        );
    };
    // Pressing a row opens its step as an edit, so submitting or going back there returns to the
    // summary.
    const row = (description: string, title: string, stepIndex: number) => ({
        description,
        title,
        shouldShowRightIcon: true,
        onPress: () => goTo(stepIndex, true),
    });

    // This tests place.index, not index: if the questions vanish after the success, index falls
    // back to the country, but the success screen stays.
    if (place.index === SUCCESS) {
        return <AccountAdded />;
    }
    // The order matters. The country can be shown during a fetch, the indicator comes before any
    // step so that old questions are not drawn, and whatever matches no step ends at the summary.
    const drawStep = () => {
        if (index === COUNTRY_SELECTOR) {
            return <CountrySelection country={bankCountry || (ownCountry ?? '')} isEditing={place.isEditing} onConfirm={confirmCountry} />;
        }
        if (isFetching) {
            return <FullScreenLoadingIndicator />;
        }
        if (step) {
            // The answers are written to the draft before the place changes, without waiting for
            // the write to finish. An edited step leads to the summary, which reads them from that
            // draft.
            const submit = (answers: Record<string, string>) => {
                void setDraftValues(FORM, answers);
                goOn();
            };
            // The key gives each step a fresh mount, so nothing typed in one carries over to the
            // next. The provider's own default goes before the profile's suggestion, which also
            // replaces an empty default. Choosing the currency already set does nothing; another
            // one fetches new questions for the same country.
            return (
                <FormNoteContext key={index} value={<DiscardTypedConfirmation />}>
                    <ProviderFieldsStep
                        formID={FORM}
                        title={translate(`addPersonalBankAccount.${step.title}`)}
                        fields={step.fields.map((field) => ({...field, defaultValue: field.defaultValue || known[field.id]}))}
                        values={values}
                        isEditing={place.isEditing}
                        onSubmit={submit}
                    >
                        {index === BANK_ACCOUNT_DETAILS && (
                            <CurrencyPicker
                                value={bankCurrency}
                                onInputChange={(currency) => currency !== bankCurrency && askAnew(bankCountry, currency)}
                            />
                        )}
                    </ProviderFieldsStep>
                </FormNoteContext>
            );
        }
        // Country and currency come first, as they are not among the provider's fields. The rest
        // follow in the order of the steps, each row keeping the index of the step that asked it.
        const items = [
            row(translate('common.country'), translate(`allCountries.${bankCountry as keyof typeof ALL_COUNTRIES}`), COUNTRY_SELECTOR),
            row(translate('common.currency'), bankCurrency, BANK_ACCOUNT_DETAILS),
            ...consult(() =>
                steps.flatMap((asked) =>
                    asked.fields.map((field) => row(field.label, describeProviderAnswer(field, textOf(values, field.id)), asked.index)),
                ),
            ),
        ];
        return (
            <InternationalConfirmation
                items={items}
                isLoading={creation?.isCreateCorpayBankAccount}
                error={getLatestErrorMessage(creation?.errors)}
                onConfirm={create}
            />
        );
    };
    return (
        <InteractiveStepWrapper
            wrapperID="InternationalDepositAccount"
            headerTitle={translate('bankAccount.addBankAccount')}
            handleBackButtonPress={goBack}
            shouldShowOfflineIndicatorInWideScreen
        >
            {drawStep()}
        </InteractiveStepWrapper>
    );
}

/** Adds a personal account in any country. It goes on where its draft ends, so it waits for that. */
function InternationalDepositAccountPage() {
    // Only the load status is read here. Mounting Flow too early would find no questions or draft,
    // and it would start at the country even if a draft was well under way.
    const [, draft] = useLodex(LODEXKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT);
    const [, provider] = useLodex(LODEXKEYS.CORPAY_FIELDS);
    const [, country] = useLodex(LODEXKEYS.COUNTRY);
    return [draft, provider, country].every(({status}) => status === 'loaded') ? <Flow /> : <FullScreenLoadingIndicator />;
}

export default withAccountGuard(withValidatedAccount(InternationalDepositAccountPage));
