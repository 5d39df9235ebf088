/*
 * Holds the open state of the help panel and shares it, with the width that a docked panel takes
 * from the page, through two contexts. A very wide window follows the stored setting, a smaller
 * one follows local state, and opening or closing writes to both. A timer trails behind the
 * visible state so that consumers can tell when the slide is over.
 */
import {useEffect, useState} from 'react';
import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {SidePanelOffsetContext} from '@src/hooks/layout/SidePanelOffsetContext';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {SidePanelContext} from '@src/hooks/layout/useSidePanel';
import {optimisticMerge, write} from '@src/libs/server/API';
import {motion, variables} from '@src/styles';

const save = (open: boolean) =>
    write(open ? WRITE_COMMANDS.OPEN_SIDE_PANEL : WRITE_COMMANDS.CLOSE_SIDE_PANEL, {}, optimisticMerge(LODEXKEYS.NVP_SIDE_PANEL, {open}));

/**
 * Knows whether the help panel is open. The account remembers a docked panel; over the content of a smaller window it only lies when it
 * was opened there and then, or docked until the window shrank.
 */
export function SidePanelProvider({children}: {children: ReactNode}) {
    const {isExtraLargeScreenWidth} = useResponsiveLayout();
    const [sidePanelNVP] = useLodex(LODEXKEYS.NVP_SIDE_PANEL);
    const [isOpenHere, setIsOpenHere] = useState(false);
    const [wasExtraLarge, setWasExtraLarge] = useState(isExtraLargeScreenWidth);
    // Setting state during render makes React render again before the children do, so they never
    // see the old mode with the new width. Updating wasExtraLarge is what ends the repetition. A
    // panel docked with open true therefore stays visible when the window shrinks.
    if (wasExtraLarge !== isExtraLargeScreenWidth) {
        setWasExtraLarge(isExtraLargeScreenWidth);
        setIsOpenHere(!!sidePanelNVP?.open);
    }
    // In a smaller window a stored open of true is not enough: after a fresh start isOpenHere is
    // false and the panel stays hidden.
    const shouldHideSidePanel = isExtraLargeScreenWidth ? !sidePanelNVP?.open : !isOpenHere;

    const [settledState, setSettledState] = useState(shouldHideSidePanel);
    useEffect(() => {
        // The cleanup cancels a timer that is still running, so a quick second toggle cannot
        // settle on an outdated value.
        const timer = setTimeout(() => setSettledState(shouldHideSidePanel), shouldHideSidePanel ? motion.paneOut : motion.paneIn);
        return () => clearTimeout(timer);
    }, [shouldHideSidePanel]);

    // Only a docked panel takes up room; one that lies over the content leaves the offset at 0.
    const sidePanelOffset = isExtraLargeScreenWidth && !shouldHideSidePanel ? variables.sidePanelWidth : 0;
    const change = (isOpen: boolean) => () => {
        setIsOpenHere(isOpen);
        void save(isOpen);
    };
    return (
        <SidePanelContext
            value={{
                sidePanelNVP,
                shouldHideSidePanel,
                isSidePanelTransitionEnded: settledState === shouldHideSidePanel,
                shouldHideSidePanelBackdrop: isExtraLargeScreenWidth || shouldHideSidePanel,
                shouldHideToolTip: settledState !== shouldHideSidePanel || (!isExtraLargeScreenWidth && !shouldHideSidePanel),
                openSidePanel: change(true),
                closeSidePanel: change(false),
            }}
        >
            <SidePanelOffsetContext value={sidePanelOffset}>{children}</SidePanelOffsetContext>
        </SidePanelContext>
    );
}
