import {BasePressable} from './BasePressable';
import type {BasePressableProps} from './BasePressable';

export type PressableWithoutFeedbackProps = Omit<
    BasePressableProps,
    'pressStyle' | 'focusStyle' | 'screenReaderActiveStyle' | 'shouldUseHapticsOnPress'
>;

/** A pressable that looks the same while it is pressed. */
export function PressableWithoutFeedback(props: PressableWithoutFeedbackProps) {
    return <BasePressable {...props} />;
}
