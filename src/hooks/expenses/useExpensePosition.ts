/*
 * Gives callers an async function that yields the device's coordinates, or undefined when they
 * can't be had. A granted permission leads straight to the reading; an undecided one leads first
 * to the app's own dialog and then to the platform's request.
 */
import {differenceInDays} from 'date-fns';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import type {GpsPoint} from '@src/libs/actions/expenses/create';
import {noteLocationPrompt} from '@src/libs/actions/people/UserLocationActions';
import Log from '@src/libs/diagnostics/Log';
import {getCurrentPosition} from '@src/libs/platform/device/getCurrentPosition';
import {getLocationPermission, requestLocationPermission} from '@src/libs/platform/device/locationPermission';

/**
 * Wraps the callback interface in a promise that resolves on failure too: the error is logged and
 * becomes undefined, so a receipt can go on without a position.
 */
function locate(): Promise<GpsPoint | undefined> {
    return new Promise((resolve) => {
        void getCurrentPosition(
            ({coords}) => resolve({lat: coords.latitude, long: coords.longitude}),
            (error) => {
                Log.info('[IOURequestStepScan] getCurrentPosition failed', false, {error});
                resolve(undefined);
            },
            {maximumAge: CONST.GPS.MAX_AGE, timeout: CONST.GPS.TIMEOUT},
        );
    });
}

/** Finds where a receipt is scanned, which tells its currency. Who has not allowed that is asked first, at most once a week. */
export function useExpensePosition() {
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    const [lastPrompt] = useLodex(LODEXKEYS.NVP_LAST_LOCATION_PERMISSION_PROMPT);
    return async (): Promise<GpsPoint | undefined> => {
        // A rejected query becomes undefined, and the platform helper is asked for the state
        // instead.
        const permission = await navigator.permissions.query({name: 'geolocation'}).catch(() => undefined);
        if ((permission?.state ?? (await getLocationPermission())) === 'granted') {
            return locate();
        }
        // differenceInDays counts full days, so with a threshold of 7 a prompt from six and a half
        // days ago still counts as recent.
        const wasAskedLately =
            !!lastPrompt && differenceInDays(new Date(), new Date(lastPrompt)) < CONST.IOU.LOCATION_PERMISSION_PROMPT_THRESHOLD_DAYS;
        // A denied permission ends here, and so does a failed query that the helper did not report
        // as granted.
        if (permission?.state !== 'prompt' || wasAskedLately) {
            return undefined;
        }
        // Noted before the dialog opens, so that a refusal also starts the waiting time.
        noteLocationPrompt();
        const isAllowed = await ask({
            title: translate('receipt.locationAccessTitle'),
            prompt: translate('receipt.locationAccessMessage'),
            confirmText: translate('common.continue'),
        });
        return isAllowed && (await requestLocationPermission()) === 'granted' ? locate() : undefined;
    };
}
