import {use, useEffect, useEffectEvent, useRef} from 'react';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {LastFocusContext} from '@src/hooks/focus/LastFocusContext';
import {ScreenWrapperStatusContext} from '@src/hooks/navigation/ScreenWrapperStatusContext';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/** The question that a step asks. */
export function StepHeading({children}: {children: string}) {
    const styles = useThemeStyles();
    const frame = useRef<HTMLDivElement>(null);
    const isScreenOpen = use(ScreenWrapperStatusContext)?.didScreenTransitionEnd;
    const lastFocus = use(LastFocusContext);
    // What had the focus has gone with the step before: the keys go on from here, unless a field has taken them. While a step loads, "Back"
    // may have got them.
    const enterStep = useEffectEvent(() => {
        const focused = document.activeElement;
        const isStandIn = !!lastFocus.current?.isStandIn && lastFocus.current.control === focused;
        if (isScreenOpen && (focused === document.body || isStandIn)) {
            frame.current?.focus({preventScroll: true});
        }
    });
    useEffect(() => enterStep(), [children]);
    return (
        // A heading with the focus would keep the Enter key from the step's button
        <View ref={frame} tabIndex={-1} dataSet={{focusStart: true}}>
            <Text role="heading" aria-level={2} style={[styles.textHeadlineH1, styles.mt3, styles.mb4]}>
                {children}
            </Text>
        </View>
    );
}
