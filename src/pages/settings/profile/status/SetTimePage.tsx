/*
 * Picks the time of day for the clear-after moment kept in the draft. The chosen time is joined to
 * the day of the moment the picker started from, given to the draft action, and the page goes
 * back. Until the draft has loaded, only the loading indicator shows.
 */
import {useLodex} from '@src/hooks/useLodex';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {TimePicker} from '@src/components/forms/TimePicker';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {saveDraftClearAfterDate} from '@src/libs/actions/people/UserAccountActions';
import {DateUtils} from '@src/libs/formats/DateUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {SettingsPane} from '../../SettingsPane';

/** The time of day at which the status goes away. Its day stays. */
export default function SetTimePage() {
    const {translate} = useLocalize();
    const [moment = '', {status}] = useLodex(LODEXKEYS.STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE);
    const goBack = () => Navigation.goBack(ROUTES.SETTINGS_STATUS_CLEAR_AFTER);
    // An empty draft counts as none here, because || passes over '' as well. This one value feeds
    // both the picker and, in onSubmit, the day that the new time is joined to.
    const start = moment || DateUtils.getOneHourFromNow();
    return (
        <SettingsPane testID="SetTimePage" title={translate('statusPage.time')} onBackButtonPress={goBack}>
            {status === 'loading' ? (
                <FullScreenLoadingIndicator />
            ) : (
                <TimePicker
                    defaultValue={start}
                    onSubmit={(time) => {
                        saveDraftClearAfterDate(DateUtils.combineDateAndTime(time, start));
                        goBack();
                    }}
                />
            )}
        </SettingsPane>
    );
}
