import {useEffect, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {View} from '@src/components/controls/View';
import {findReturnTarget, rememberOpener} from '@src/components/layers/FocusTrap/returnTarget';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {FocusPlace} from '@src/libs/focus/FocusPlace';

/** Makes the pane a dialog for screen readers, and gives the focus back to what opened it unless something else has taken it. */
export function PaneDialog({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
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
        <View ref={pane} role="dialog" accessibilityLabel={translate('common.sidePane')} style={[styles.flex1, styles.h100]}>
            {children}
        </View>
    );
}
