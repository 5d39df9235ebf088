/*
 * Puts a short confirmation in the place of the settlement button while a payment or an approval
 * is being celebrated. DoneButton steps through its phases with a timer: it is shown, then
 * collapses unless another button follows, and finally calls onAnimationFinish. The running flags
 * belong to the parent, which has to lower them for the real button to return.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useAnnouncement} from '@src/hooks/basics/useAnnouncement';
import {useLocalize} from '@src/hooks/useLocalize';
import {variables} from '@src/styles';
import {SettlementButton} from './SettlementButton';
import type {SettlementButtonProps} from './SettlementButton';

const SHOWN_FOR = 900;
/**
 * Serves the timer and the CSS transition alike, so the end is reported when the collapse is over.
 * Without a follower that is after 900 + 200 = 1100 ms, with one after 900 ms.
 */
const COLLAPSE = 200;
const GAP = 12;

interface DoneButtonProps extends Pick<SettlementButtonProps, 'small' | 'style'> {
    text: string;
    /** Another button takes its place, so it keeps its room. */
    isFollowed: boolean;
    shouldAddTopMargin?: boolean;
    onAnimationFinish: () => void;
}

/** Says for a moment that a step is done. A second click of a double click lands here, and not on the next step. */
export function DoneButton({text, small, style, isFollowed, shouldAddTopMargin, onAnimationFinish}: DoneButtonProps) {
    const styles = useThemeStyles();
    const [isLeaving, setIsLeaving] = useState(false);
    useAnnouncement(text);
    // Reads isFollowed and the callback when the timer fires, so a change of either doesn't start
    // the wait again.
    const advance = useEffectEvent(() => (isLeaving || isFollowed ? onAnimationFinish() : setIsLeaving(true)));
    // Runs once per phase. The cleanup stops a pending timer, so an unmounted button doesn't
    // report an end.
    useEffect(() => {
        const timer = setTimeout(() => advance(), isLeaving ? COLLAPSE : SHOWN_FOR);
        return () => clearTimeout(timer);
    }, [isLeaving]);
    const height = small ? variables.componentSizeSmall : variables.componentSizeNormal;
    // Both states name a height in figures, because CSS can't animate from an automatic height by
    // default. The margin shrinks too, or a gap would remain.
    const size = isLeaving ? {height: 0, opacity: 0, marginTop: 0} : {height, marginTop: shouldAddTopMargin ? GAP : 0};
    // The inner view is inert, so the button takes neither clicks nor focus; its text reaches
    // screen readers through useAnnouncement.
    return (
        <View style={[styles.justifyContentCenter, styles.overflowHidden, size, {transition: `all ${COLLAPSE}ms`}, style]}>
            <View inert>
                <Button success small={small} icon={icons.checkmark} text={text} isContentCentered />
            </View>
        </View>
    );
}

interface AnimatedSettlementButtonProps
    extends SettlementButtonProps, Pick<DoneButtonProps, 'isFollowed' | 'shouldAddTopMargin' | 'onAnimationFinish'> {
    isPaidAnimationRunning: boolean;
    isApprovedAnimationRunning: boolean;
    canIOUBePaid: boolean;
}

export function AnimatedSettlementButton({
    isPaidAnimationRunning,
    isApprovedAnimationRunning,
    canIOUBePaid,
    isFollowed,
    shouldAddTopMargin,
    onAnimationFinish,
    ...button
}: AnimatedSettlementButtonProps) {
    const {translate} = useLocalize();
    if (!isPaidAnimationRunning && !isApprovedAnimationRunning) {
        // The caller's style comes last and can override the gap.
        return <SettlementButton {...button} style={[shouldAddTopMargin && {marginTop: GAP}, button.style]} />;
    }
    // If both flags are up, the text speaks of the payment. An approved report that can now be
    // paid counts as followed, since the pay button comes next in the same place.
    return (
        <DoneButton
            {...{shouldAddTopMargin, onAnimationFinish}}
            small={button.small}
            style={button.style}
            text={translate(isPaidAnimationRunning ? 'iou.paymentComplete' : 'iou.approved')}
            isFollowed={isFollowed || (isApprovedAnimationRunning && canIOUBePaid)}
        />
    );
}
