import {useEffect, useId, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {View} from '@src/components/controls/View';
import {findReturnTarget, rememberOpener} from '@src/components/layers/FocusTrap/returnTarget';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {PaneTitleContext} from '@src/hooks/navigation/PaneTitleContext';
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
    return (
        <View ref={pane} role="dialog" aria-labelledby={`${titleID} ${kindID}`} style={[styles.flex1, styles.h100]}>
            <span id={kindID} hidden>
                {translate('common.sidePane')}
            </span>
            <PaneTitleContext value={titleID}>{children}</PaneTitleContext>
        </View>
    );
}
