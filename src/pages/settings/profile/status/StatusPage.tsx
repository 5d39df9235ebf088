/*
 * Edits the user's own status as a form of emoji, text and clear-after moment, and shows the
 * vacation delegate in a row below it. Defaults come from the saved status, with its end moved
 * from the profile's time zone to the device's; submitting moves the end the other way. Submitting
 * with an emoji or a text saves, submitting with neither clears a status that exists, and both
 * ways lead back. The draft is dropped when the page unmounts. The delegate is not part of the
 * form: its row opens a page of its own and shows the errors of the last change.
 */
import {useEffect} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {Button} from '@src/components/controls/Button';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useOwnStatus} from '@src/hooks/people/useCustomStatus';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {updateAutomaticTimezone} from '@src/libs/actions/people/PersonalDetailsActions';
import {clearCustomStatus, clearStatusDraft, saveCustomStatus} from '@src/libs/actions/people/UserAccountActions';
import {clearVacationDelegateError} from '@src/libs/actions/people/VacationDelegateActions';
import {DateUtils} from '@src/libs/formats/DateUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getDeviceTimezone} from '@src/libs/platform/device/deviceClock';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {SettingsPane} from '../../SettingsPane';
import {ClearAfterRow} from './ClearAfterRow';
import {EmojiPickerButtonDropdown} from './EmojiPickerButtonDropdown';
import {isAhead, useSavedClearAfter} from './useSavedClearAfter';

const FORM_ID = LODEXKEYS.FORMS.SETTINGS_STATUS_SET_FORM;
/**
 * Inside the form "never" is this marker, while the saved status holds an empty string for it.
 * onSubmit turns the marker into '' and useSavedClearAfter turns '' back into the marker, so the
 * two must change together.
 */
const {NEVER} = CONST.CUSTOM_STATUS_TYPES;
/**
 * Goes with a status that has a text but no chosen emoji, so a saved status has an emoji in either
 * case.
 */
const SPEECH_BALLOON = '💬';

/** What the user is up to, for colleagues to see, and who stands in meanwhile. */
export default function StatusPage() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    // The default steps in only while the profile has no time zone, so the submit handler has a
    // value to compare and convert with.
    const {accountID, timezone = CONST.DEFAULT_TIME_ZONE} = useCurrentUserPersonalDetails();
    // Falsy when no status is set. The fields then start without defaults, the clear button is not
    // drawn, and submitting an empty form has nothing to clear.
    const status = useOwnStatus();
    const [vacationDelegate] = useLodex(LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE);
    // Already on the device's clock, as isAhead and the submit handler expect. Passing the raw
    // status.clearAfter instead would shift the end by the difference between the zones at each
    // save.
    const savedClearAfter = useSavedClearAfter();
    // What was not saved is forgotten with the page
    useEffect(() => clearStatusDraft, []);

    // Taken as it stands, even when the change was refused, so that the name shown belongs to the
    // errors beneath it. The row prefers the display name and falls back to the formatted login;
    // with no delegate the title stays empty.
    const delegate = vacationDelegate?.delegate;
    return (
        <SettingsPane testID="StatusPage" title={translate('statusPage.status')} explanation={translate('statusPage.statusExplanation')}>
            <FormProvider
                formID={FORM_ID}
                style={styles.flexGrow1}
                submitButtonStyles={styles.ph5}
                submitButtonText={translate('statusPage.save')}
                enabledWhenOffline
                shouldHideFixErrorsAlert
                shouldReturnRefused
                validate={({statusText, clearAfter}) => {
                    // Counts UTF-16 units, as JavaScript strings do, so an emoji typed into the
                    // text such as 💬 counts as 2. A text exactly at the limit passes, and the
                    // first unit beyond it is refused with both numbers in the message.
                    const {length} = statusText;
                    const limit = CONST.STATUS_TEXT_MAX_LENGTH;
                    // Spreading false adds nothing, so an object without keys means the form is
                    // valid, and both errors can be reported together. isAhead lets "never"
                    // through without looking at the clock; any other moment must lie at least one
                    // minute ahead.
                    return {
                        ...(length > limit && {statusText: translate('common.error.characterLimitExceedCounter', {length, limit})}),
                        ...(!isAhead(clearAfter) && {clearAfter: translate('statusPage.timeShouldBeAhead')}),
                    };
                }}
                onSubmit={({emojiCode, statusText, clearAfter}) => {
                    // One of the two is enough. An emoji alone is saved with an empty text, and a
                    // text alone gets the speech balloon.
                    if (emojiCode || statusText) {
                        // Colleagues read its end in the time zone of the profile, and that may be the one from before a journey
                        const current = DateUtils.getCurrentTimezone(timezone);
                        // A strict comparison: the profile is left as it is only when
                        // getCurrentTimezone hands back the very value it was given.
                        if (current !== timezone) {
                            updateAutomaticTimezone(current, accountID);
                        }
                        // The end is converted to the zone in current, not the one in timezone,
                        // because the profile may have been moved to it just above. With the
                        // device in Berlin and the profile in London, 18:00 in the form is saved
                        // as 17:00. An end of "never" skips the conversion.
                        saveCustomStatus({
                            text: statusText,
                            emojiCode: emojiCode || SPEECH_BALLOON,
                            clearAfter:
                                clearAfter === NEVER
                                    ? ''
                                    : DateUtils.moveToTimezone(clearAfter, getDeviceTimezone(), DateUtils.getTimezoneName(current)),
                        });
                    } else if (status) {
                        // Reached only with both fields empty. Wiping the fields and saving thus
                        // does the same as the clear button.
                        clearCustomStatus();
                    }
                    // Runs after each of the outcomes above, including the one where there was
                    // nothing to save or clear, and waits for no answer.
                    Navigation.goBack();
                }}
            >
                <View style={[styles.flexRow, styles.gap2, styles.ph5, styles.pt1, styles.pb4]}>
                    <InputWrapper
                        formID={FORM_ID}
                        InputComponent={EmojiPickerButtonDropdown}
                        inputID="emojiCode"
                        defaultValue={status?.emojiCode}
                    />
                    <View style={styles.flex1}>
                        <InputWrapper
                            formID={FORM_ID}
                            InputComponent={TextInput}
                            inputID="statusText"
                            label={translate('statusPage.message')}
                            defaultValue={status?.text}
                            autoFocus
                        />
                    </View>
                </View>
                <InputWrapper formID={FORM_ID} InputComponent={ClearAfterRow} inputID="clearAfter" defaultValue={savedClearAfter} />
                {!!status && (
                    <View style={[styles.ph5, styles.pt2, styles.alignItemsStart]}>
                        <Button
                            small
                            text={translate('statusPage.clearStatus')}
                            onPress={() => {
                                // Acts outside the form's submit, so neither validation nor
                                // anything typed in the fields matters here.
                                clearCustomStatus();
                                Navigation.goBack();
                            }}
                        />
                    </View>
                )}
                <View style={styles.pt5}>
                    <Text style={[styles.textHeadlineH2, styles.ph5]}>{translate('statusPage.vacationDelegate')}</Text>
                    <Text style={[styles.textLabelSupporting, styles.ph5, styles.pt1, styles.pb2]}>
                        {translate('statusPage.setVacationDelegate')}
                    </Text>
                    <OfflineWithFeedback
                        pendingAction={vacationDelegate?.pendingAction}
                        errors={vacationDelegate?.errors}
                        errorRowStyles={styles.ph5}
                        onClose={() => clearVacationDelegateError(vacationDelegate?.previousDelegate)}
                    >
                        <MenuItemWithTopDescription
                            description={translate('statusPage.vacationDelegate')}
                            title={
                                delegate && (consult(() => personalDetailsForLogin(delegate))?.displayName || formatPhoneNumber(delegate))
                            }
                            shouldShowRightIcon
                            onPress={() => Navigation.navigate(ROUTES.SETTINGS_VACATION_DELEGATE)}
                        />
                    </OfflineWithFeedback>
                </View>
            </FormProvider>
        </SettingsPane>
    );
}
