import {use, useEffect, useEffectEvent, useRef} from 'react';
import {Text} from '@src/components/controls/Text';
import {ScreenWrapperStatusContext} from '@src/hooks/navigation/ScreenWrapperStatusContext';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/** The question that a step asks. */
export function StepHeading({children}: {children: string}) {
    const styles = useThemeStyles();
    const heading = useRef<HTMLSpanElement>(null);
    const isScreenOpen = use(ScreenWrapperStatusContext)?.didScreenTransitionEnd;
    // What had the focus has gone with the step before: the keys go on from here, unless a field has taken them
    const enterStep = useEffectEvent(() => {
        if (isScreenOpen && document.activeElement === document.body) {
            heading.current?.focus({preventScroll: true});
        }
    });
    useEffect(() => enterStep(), [children]);
    return (
        <Text
            ref={heading}
            role="heading"
            aria-level={2}
            tabIndex={-1}
            dataSet={{focusStart: true}}
            style={[styles.textHeadlineH1, styles.mt3, styles.mb4]}
        >
            {children}
        </Text>
    );
}
