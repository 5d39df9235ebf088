/*
 * Builds the question for a postal address whose parts are kept as separate answers under ids that
 * the caller picks. The question object works out from the saved answers whether it is answered
 * and how it reads in a summary. The rendered step keeps the chosen country in local state, so
 * that the state selector and the zip code check follow the choice before anything is submitted.
 * Both sides share hasStates.
 */
import {useState} from 'react';
import {textOf} from '@src/components/forms/Questions';
import type {Question, QuestionProps} from '@src/components/forms/Questions';
import {AddressStep} from '@src/components/forms/StepForms';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {joinTexts} from '@src/libs/payments/foreignAccount';

interface AddressOptions {
    title: string;
    /**
     * Where each part is kept in the form, so that one question can serve different addresses.
     */
    ids: Record<'street' | 'city' | 'state' | 'zipCode' | 'country', string>;
    /** The country of a company, which can't be changed here. People choose theirs. */
    companyCountry?: string;
}

/**
 * No country yet counts as having states: an empty text and Canada give true, Germany gives false.
 */
const hasStates = (country: string) => !country || country === CONST.COUNTRY.US || country === CONST.COUNTRY.CA;

function AddressAbroad({formID, title, ids, companyCountry, values, isEditing, onSubmit}: AddressOptions & QuestionProps) {
    const {translate} = useLocalize();
    // The initial value is read on the first render only; after that the country changes through
    // onCountryChange.
    const [country, setCountry] = useState(companyCountry ?? textOf(values, ids.country));
    const [street, city, state, zipCode] = [ids.street, ids.city, ids.state, ids.zipCode].map((id) => textOf(values, id));
    return (
        <AddressStep
            formID={formID}
            formTitle={title}
            formPOBoxDisclaimer={translate('common.noPO')}
            stepFields={Object.values(ids)}
            inputFieldsIDs={ids}
            defaultValues={{street, city, state, zipCode, country: companyCountry ?? textOf(values, ids.country)}}
            isEditing={isEditing}
            streetTranslationKey={companyCountry ? 'businessInfoStep.businessAddress' : 'common.personalAddress'}
            shouldDisplayCountrySelector
            shouldAllowCountryChange={!companyCountry}
            shouldDisplayStateSelector={hasStates(country)}
            shouldValidateZipCodeFormat={country === CONST.COUNTRY.US}
            onCountryChange={(next) => setCountry(companyCountry ?? (next || country))}
            // A state that was typed for another country must not stay in the draft
            onSubmit={(typed) => onSubmit({[ids.state]: '', ...typed})}
        />
    );
}

/** An address in any country; only those in the United States and Canada have a state. */
export function askAddressAbroad(label: string, options: AddressOptions): Question {
    const {street, city, state, zipCode, country} = options.ids;
    return {
        fields: Object.values(options.ids),
        label,
        describe: (values) => joinTexts(values, [street, city, state, zipCode, country], ', '),
        // The state is demanded only where hasStates holds: a German address without one is
        // answered, a Canadian one is not. An empty country already fails the first test.
        isAnswered: (values) =>
            [street, city, zipCode, country].every((id) => !!values[id]) && (!!values[state] || !hasStates(textOf(values, country))),
        render: (props) => <AddressAbroad {...props} {...options} />,
    };
}
