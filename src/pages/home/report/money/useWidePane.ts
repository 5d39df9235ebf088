import {useRoute} from '@react-navigation/core';
import {useEffectEvent, useLayoutEffect} from 'react';
import SCREENS from '@src/constants/SCREENS';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useWideRHPContext} from '@src/hooks/layout/WideRHPContext';

/** Whether the screen has the wide right-hand pane, which it asks for while it shows one expense and the window has the room. */
export function useWidePane(reportID: string, isOneExpense: boolean): boolean {
    const {key, name} = useRoute();
    const {isLargeScreenWidth} = useResponsiveLayout();
    const {setIsWide, expenseReportIDs} = useWideRHPContext();
    const isWide = name === SCREENS.SEARCH.REPORT_RHP && isLargeScreenWidth && (isOneExpense || expenseReportIDs.has(reportID));
    const announce = useEffectEvent((isOn: boolean) => setIsWide(key, isOn));
    useLayoutEffect(() => {
        if (!isWide) {
            return undefined;
        }
        announce(true);
        return () => announce(false);
    }, [isWide]);
    return isWide;
}
