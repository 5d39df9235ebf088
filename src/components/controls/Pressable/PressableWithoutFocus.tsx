import {BasePressable} from './BasePressable';
import type {BasePressableProps} from './BasePressable';

/** A pressable that gives the keyboard focus away before it acts. */
export function PressableWithoutFocus({onPress, ...props}: BasePressableProps) {
    return (
        <BasePressable
            {...props}
            onPress={(event) => {
                event.currentTarget.blur();
                onPress?.(event);
            }}
        />
    );
}
