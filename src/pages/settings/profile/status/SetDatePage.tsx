/*
 * Changes the day of the custom moment that the clear-after page has put into the store. The form
 * starts from the day of that moment, and on submit the picked day is joined with the old time of
 * day and written back to the same key. The status draft isn't touched: that is left to the save
 * button of the page to which this one returns.
 */
import {startOfToday} from 'date-fns';
import {useLodex} from '@src/hooks/useLodex';
import {DatePicker} from '@src/components/forms/DatePicker';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {saveDraftClearAfterDate} from '@src/libs/actions/people/UserAccountActions';
import {DateUtils} from '@src/libs/formats/DateUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {isValidDate} from '@src/libs/validation/ValidationChecks';
import {SettingsPane} from '../../SettingsPane';

const FORM_ID = LODEXKEYS.FORMS.SETTINGS_STATUS_CLEAR_DATE_FORM;

/** The day on which the status goes away. Its time of day stays. */
export default function SetDatePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // While the store is loading, the moment is empty just as if there were none. The status tells
    // the two apart, so that the form is built only when its default day can be taken from the
    // real moment.
    const [moment = '', {status}] = useLodex(LODEXKEYS.STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE);
    const goBack = () => Navigation.goBack(ROUTES.SETTINGS_STATUS_CLEAR_AFTER);
    return (
        <SettingsPane testID="SetDatePage" title={translate('statusPage.date')} onBackButtonPress={goBack}>
            {status === 'loading' ? (
                <FullScreenLoadingIndicator />
            ) : (
                <FormProvider
                    formID={FORM_ID}
                    style={[styles.flexGrow1, styles.ph5]}
                    submitButtonText={translate('common.save')}
                    enabledWhenOffline
                    shouldHideFixErrorsAlert
                    validate={({dateTime}) => ({dateTime: isValidDate(dateTime) ? undefined : 'common.error.fieldRequired'})}
                    onSubmit={({dateTime}) => {
                        // With a moment at 14:30 on the 1st and the 3rd picked, the result is
                        // 14:30 on the 3rd. Without a moment the time is that of an hour from now.
                        // Today can be picked as well, so the result may already have passed; the
                        // clear-after page checks that when it saves.
                        saveDraftClearAfterDate(DateUtils.combineDateAndTime(moment || DateUtils.getOneHourFromNow(), dateTime));
                        goBack();
                    }}
                >
                    <InputWrapper
                        formID={FORM_ID}
                        InputComponent={DatePicker}
                        inputID="dateTime"
                        label={translate('statusPage.date')}
                        defaultValue={DateUtils.extractDate(moment)}
                        minDate={startOfToday()}
                        autoFocus
                    />
                </FormProvider>
            )}
        </SettingsPane>
    );
}
