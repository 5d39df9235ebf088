/*
 * Shows a flow's step header at a fixed height; keying the sub-header by the current step makes it
 * mount anew on every change, so that startStepIndex is read afresh.
 */
import {View} from '@src/components/controls/View';
import {InteractiveStepSubHeader} from '@src/components/forms/InteractiveStepSubHeader';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/** How far a flow has got. */
export function Steps({names, current}: {names: readonly string[]; current: number}) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.ph5, styles.justifyContentCenter, {height: CONST.BANK_ACCOUNT.STEPS_HEADER_HEIGHT}]}>
            <InteractiveStepSubHeader key={current} stepNames={names} startStepIndex={current} />
        </View>
    );
}
