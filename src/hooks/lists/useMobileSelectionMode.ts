import {useEffect, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {turnOffMobileSelectionMode} from '@src/libs/actions/interface/MobileSelectionMode';

/** Whether rows are being picked on a narrow window. A screen that opens with the mode left on turns it off. */
export function useMobileSelectionMode(): boolean {
    const [isOn = false] = useLodex(LODEXKEYS.MOBILE_SELECTION_MODE);
    const [wasOn] = useState(isOn);
    useEffect(() => {
        if (wasOn) {
            turnOffMobileSelectionMode();
        }
    }, [wasOn]);
    return isOn;
}
