/*
 * Shows the user's time zone with a switch for following the device, and a row that leads to the
 * list of zones. The switch and the row exclude each other: while the zone is automatic, the row
 * is disabled and just displays it. Changes go straight to the personal details, so the page keeps
 * no state of its own.
 */
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import CONST from '@src/constants/CONST';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {updateAutomaticTimezone} from '@src/libs/actions/people/PersonalDetailsActions';
import {DateUtils} from '@src/libs/formats/DateUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {SettingsPane} from '../SettingsPane';

/** Whether the user's zone follows the device, or which one it is. */
export default function TimezoneInitialPage({route}: PageProps) {
    const {translate} = useLocalize();
    // Handed on to the page with the list, which puts it into the address it returns to. Without
    // that, this page would forget where its own back button leads.
    const backTo = route.params?.backTo;
    // The default applies when no zone is stored, so the fields below can be read without a check.
    const {accountID, timezone = CONST.DEFAULT_TIME_ZONE} = useCurrentUserPersonalDetails();
    // Toggling passes the new switch value together with the zone selected so far, because the
    // stored value still holds the old setting at that moment.
    return (
        <SettingsPane
            testID="TimezoneInitialPage"
            title={translate('timezonePage.timezone')}
            explanation={translate('timezonePage.isShownOnProfile')}
            onBackButtonPress={() => Navigation.goBack(backTo)}
        >
            <SwitchRow
                label={translate('timezonePage.getLocationAutomatically')}
                isOn={!!timezone.automatic}
                onToggle={(automatic) =>
                    updateAutomaticTimezone(DateUtils.getCurrentTimezone({selected: timezone.selected, automatic}), accountID)
                }
            />
            <MenuItemWithTopDescription
                description={translate('timezonePage.timezone')}
                title={timezone.selected}
                shouldShowRightIcon
                disabled={!!timezone.automatic}
                onPress={() => Navigation.navigate(getUrlWithBackToParam(ROUTES.SETTINGS_TIMEZONE_SELECT, backTo))}
            />
        </SettingsPane>
    );
}
