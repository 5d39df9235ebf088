/*
 * Shows a form's value for the end of a status and opens the page where it is changed. The value
 * makes a round trip through the status draft: a press writes it there, the page replaces it, and
 * the effect here reports the new one through `onInputChange`. The row keeps no state of its own,
 * so what it shows changes only when the form passes a new `value`.
 */
import {useEffect, useEffectEvent} from 'react';
import type {Ref} from 'react';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useRule} from '@src/hooks/useRule';
import {updateStatusDraft} from '@src/libs/actions/people/UserAccountActions';
import {DateUtils} from '@src/libs/formats/DateUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getDeviceTimezone} from '@src/libs/platform/device/deviceClock';

const {NEVER} = CONST.CUSTOM_STATUS_TYPES;

interface ClearAfterRowProps {
    /** "never", or a moment on this device's clock. */
    value?: string;
    onInputChange?: (clearAfter: string) => void;
    errorText?: string;
    ref?: Ref<HTMLDivElement>;
}

/** The form's row for when a status goes away by itself. The page where that is chosen hands it back through the draft. */
export function ClearAfterRow({value = NEVER, onInputChange, errorText = '', ref}: ClearAfterRowProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    const [draft] = useLodex(LODEXKEYS.CUSTOM_STATUS_DRAFT);
    const chosen = draft?.clearAfter;
    // Lets the effect call the latest `onInputChange` without running again whenever the form
    // passes a new function.
    const take = useEffectEvent((clearAfter: string) => onInputChange?.(clearAfter));
    useEffect(() => {
        // Without a moment in the draft the form keeps its own value. A draft that is already
        // there when the row appears is taken over too.
        if (chosen) {
            take(chosen);
        }
    }, [chosen]);

    // Given for both timezones below, since the value is on this device's clock and is also shown
    // on it.
    const timezone = getDeviceTimezone();
    return (
        <MenuItemWithTopDescription
            ref={ref}
            shouldShowRightIcon
            description={translate('statusPage.clearAfter')}
            title={
                value === NEVER
                    ? translate('statusPage.timePeriods.never')
                    : consult(() => DateUtils.getStatusUntilDate(value, timezone, timezone))
            }
            errorText={errorText}
            brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
            onPress={() => {
                // Comes before the navigation because the page prefers the draft to the saved
                // status, and so opens with what the form holds now, even if that was never saved.
                updateStatusDraft({clearAfter: value});
                Navigation.navigate(ROUTES.SETTINGS_STATUS_CLEAR_AFTER);
            }}
        />
    );
}
