/*
 * Reduces a button's flags to one look; without interaction it is the default, whatever the other
 * flags say.
 */
import CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

/** Which look a button takes when several apply. */
export function getButtonState(
    isActive = false,
    isPressed = false,
    isComplete = false,
    isDisabled = false,
    isInteractive = true,
): ValueOf<typeof CONST.BUTTON_STATES> {
    const {ACTIVE, COMPLETE, DEFAULT, DISABLED, PRESSED} = CONST.BUTTON_STATES;
    if (!isInteractive) {
        return DEFAULT;
    }
    // The first that applies wins: a button both disabled and pressed looks disabled.
    return (isDisabled && DISABLED) || (isComplete && COMPLETE) || (isPressed && PRESSED) || (isActive && ACTIVE) || DEFAULT;
}
