/*
 * Wraps SingleFieldStep for a company's registration number, adding the translated texts and a
 * validation that depends on the country. Values typed into the field reach validate through the
 * form, which turns them into a translation key for the error or into undefined.
 */
import type {ComponentProps} from 'react';
import {useLocalize} from '@src/hooks/useLocalize';
import {isValidRegistrationNumber} from '@src/libs/validation/registrationNumbers';
import type {FormErrorsOf, KnownFormID} from '../Form';
import {SingleFieldStep} from './SingleFieldStep';

type FieldProps<ID extends KnownFormID> = ComponentProps<typeof SingleFieldStep<ID>>;

interface RegistrationNumberStepProps<ID extends KnownFormID> extends Pick<
    FieldProps<ID>,
    'formID' | 'onSubmit' | 'defaultValue' | 'isEditing' | 'shouldDelayAutoFocus'
> {
    /**
     * Spelled inputID here but inputId in SingleFieldStep, so it is taken out of the spread props
     * and passed on by hand.
     */
    inputID: FieldProps<ID>['inputId'];
    country: string;
}

/**
 * The empty check comes first, so a blank field is reported as required and not as a malformed
 * number.
 */
function getError(number: string, country: string) {
    if (!number) {
        return 'common.error.fieldRequired';
    }
    return isValidRegistrationNumber(number, country) ? undefined : 'businessInfoStep.error.registrationNumber';
}

/** A step that asks for the number under which a company is registered in its country. */
export function RegistrationNumberStep<ID extends KnownFormID>({inputID, country, ...step}: RegistrationNumberStepProps<ID>) {
    const {translate} = useLocalize();
    return (
        <SingleFieldStep<ID>
            {...step}
            formTitle={translate('businessInfoStep.whatsTheBusinessRegistrationNumber', {country})}
            inputId={inputID}
            inputLabel={translate('businessInfoStep.registrationNumber')}
            shouldShowHelpLinks={false}
            validate={(values) => {
                const errors: FormErrorsOf<ID> = {};
                // Trimming makes an entry of spaces alone count as empty. A valid number leaves
                // the key present with the value undefined.
                errors[inputID] = getError(String(values[inputID]).trim(), country);
                return errors;
            }}
        />
    );
}
