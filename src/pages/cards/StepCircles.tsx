/*
 * Draws a flow's progress as a row of steps in a header of fixed height.
 */
import {View} from '@src/components/controls/View';
import {InteractiveStepSubHeader} from '@src/components/forms/InteractiveStepSubHeader';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

export function StepCircles({stepNames, current}: {stepNames: readonly string[]; current: number}) {
    const styles = useThemeStyles();
    // The key makes React mount the steps afresh when current changes, so they start from the new
    // index.
    return (
        <View style={[styles.ph5, styles.justifyContentCenter, {height: CONST.BANK_ACCOUNT.STEPS_HEADER_HEIGHT}]}>
            <InteractiveStepSubHeader key={current} stepNames={stepNames} startStepIndex={current} />
        </View>
    );
}
