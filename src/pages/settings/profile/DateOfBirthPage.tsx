/*
 * Edits the stored date of birth in a form with a single date field. The age limits are applied
 * twice from the same constants: the picker is bounded by them, and validate checks the submitted
 * value again. PrivateDetailsPane holds the form back while the private details are loading, and a
 * valid date goes to updateDateOfBirth.
 */
import {startOfToday, subYears} from 'date-fns';
import {useLodex} from '@src/hooks/useLodex';
import {DatePicker} from '@src/components/forms/DatePicker';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {updateDateOfBirth} from '@src/libs/actions/people/PersonalDetailsActions';
import {getAgeRequirementError} from '@src/libs/validation/getAgeRequirementError';
import {PrivateDetailsPane} from './PrivateDetailsPane';

const FORM_ID = LODEXKEYS.FORMS.DATE_OF_BIRTH_FORM;
/**
 * Both ages are in years. A change here moves the picker's range, its errors for single days and
 * the check on submit together.
 */
const {MIN_AGE, MAX_AGE} = CONST.DATE_BIRTH;

export default function DateOfBirthPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [privateDetails] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    // The limits swap ends when ages become dates: the greatest age gives the earliest day and the
    // least age the latest. With ages of 18 and 150, for instance, the picker would run from 150
    // years ago today to 18 years ago today.
    const today = startOfToday();
    return (
        <PrivateDetailsPane testID="DateOfBirthPage" title={translate('common.dob')}>
            <FormProvider
                formID={FORM_ID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.save')}
                enabledWhenOffline
                shouldReturnRefused
                shouldHideFixErrorsAlert
                validate={({dob}) => ({
                    dob: dob ? getAgeRequirementError(dob, MIN_AGE, MAX_AGE) || undefined : 'common.error.fieldRequired',
                })}
                onSubmit={updateDateOfBirth}
            >
                <InputWrapper
                    formID={FORM_ID}
                    InputComponent={DatePicker}
                    inputID="dob"
                    label={translate('common.date')}
                    defaultValue={privateDetails?.dob ?? ''}
                    minDate={subYears(today, MAX_AGE)}
                    maxDate={subYears(today, MIN_AGE)}
                    getDayError={(day) => getAgeRequirementError(day, MIN_AGE, MAX_AGE)}
                    autoFocus
                />
            </FormProvider>
        </PrivateDetailsPane>
    );
}
