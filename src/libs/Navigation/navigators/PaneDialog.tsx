import {use, useEffect, useId, useLayoutEffect, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {View} from '@src/components/controls/View';
import {announceReturn, endReturn, findReturnTarget, rememberOpener} from '@src/components/layers/FocusTrap/returnTarget';
import {LeavingContext} from '@src/hooks/layout/LeavingContext';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {ScreenTitleContext} from '@src/hooks/navigation/ScreenTitleContext';
import {useLocalize} from '@src/hooks/useLocalize';
import {FocusPlace} from '@src/libs/focus/FocusPlace';

/** Makes the pane a dialog for screen readers, which is called after the screen in it, and gives the focus back to what opened it unless something else has taken it. */
export function PaneDialog({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [titleID, kindID] = [useId(), useId()];
    const pane = useRef<HTMLDivElement>(null);
    const [opener] = useState(() => FocusPlace.read());
    useEffect(() => {
        const element = pane.current;
        if (!element) {
            return undefined;
        }
        rememberOpener(element, opener);
        return () => {
            if (!element.isConnected && document.activeElement === document.body) {
                findReturnTarget(element)?.focus({preventScroll: true});
            }
        };
    }, [opener]);
    const isLeaving = use(LeavingContext);
    useLayoutEffect(() => {
        if (isLeaving && pane.current) {
            announceReturn(pane.current);
        }
    }, [isLeaving]);
    // Only after the effect above has given the focus back: a busy page beneath would take it in between
    useEffect(() => {
        const element = pane.current;
        return isLeaving && element ? () => endReturn(element) : undefined;
    }, [isLeaving]);
    return (
        <View ref={pane} role="dialog" aria-labelledby={`${titleID} ${kindID}`} style={[styles.flex1, styles.h100]}>
            <span id={kindID} hidden>
                {translate('common.sidePane')}
            </span>
            <ScreenTitleContext value={titleID}>{children}</ScreenTitleContext>
        </View>
    );
}
