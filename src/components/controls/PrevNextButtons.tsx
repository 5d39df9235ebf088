/*
 * Draws a previous and a next button and keeps the keyboard focus on the same one when a step
 * replaces the page along with its buttons. The place of a button pressed by key is kept in a
 * module variable, because component state would be lost with the old page. The new instance reads
 * it once, in a layout effect on mount, and focuses its own button at that place. The next key or
 * pointer press clears it.
 */
import {useLayoutEffect, useRef} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {Icon} from './Icon';
import {PressableWithoutFeedback} from './Pressable';
import {View} from './View';

interface PrevNextButtonsProps {
    isPrevButtonDisabled: boolean;
    isNextButtonDisabled: boolean;
    onPrevious: () => void;
    onNext: () => void;
}

/** The place of the button that was pressed by the last key. */
let pressedPlace: number | undefined;

/**
 * Remembers the place until the user does something else. It is called while a keydown is being
 * handled, when the capture phase at the window is already over, so the new listener does not
 * catch that same key press and waits for the next one.
 */
function keepUntilNextPress(place: number) {
    const forget = () => {
        pressedPlace = undefined;
    };
    pressedPlace = place;
    window.addEventListener('keydown', forget, {capture: true, once: true});
    window.addEventListener('pointerdown', forget, {capture: true, once: true});
}

/** Steps through a row of pages, such as the reports that a search has found. */
export function PrevNextButtons({isPrevButtonDisabled, isNextButtonDisabled, onPrevious, onNext}: PrevNextButtonsProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const frame = useRef<HTMLDivElement>(null);
    // The order matters: the index is the remembered place, 0 for previous and 1 for next.
    const buttons = [
        {label: translate('common.previous'), icon: icons['chevron-left'], isDisabled: isPrevButtonDisabled, onPress: onPrevious},
        {label: translate('common.next'), icon: icons['chevron-right'], isDisabled: isNextButtonDisabled, onPress: onNext},
    ];

    // The page that was stepped to has buttons of its own, and the next step is made with them
    useLayoutEffect(() => {
        // Compared with undefined because 0 is a valid place. The lookup counts on each button
        // being a direct child of the frame, in the order of the array.
        const pressed = pressedPlace === undefined ? undefined : frame.current?.children[pressedPlace];
        if (pressed instanceof HTMLElement) {
            pressed.focus({preventScroll: true});
        }
    }, []);
    return (
        <View ref={frame} style={[styles.flexRow, styles.alignItemsCenter, styles.gap1]}>
            {buttons.map(({label, icon, isDisabled, onPress}, place) => (
                <PressableWithoutFeedback
                    key={label}
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={label}
                    dataSet={{step: true}}
                    disabled={isDisabled}
                    onPress={({type}) => {
                        // A press by pointer leaves no place behind, so the focus is not moved
                        // after it.
                        if (type === 'keydown') {
                            keepUntilNextPress(place);
                        }
                        // Comes after the place is stored, since the step may mount the next page,
                        // whose effect reads it.
                        onPress();
                    }}
                    style={({hovered, pressed}) => [
                        styles.alignItemsCenter,
                        styles.justifyContentCenter,
                        {
                            width: variables.componentSizeSmall,
                            height: variables.componentSizeSmall,
                            borderRadius: variables.componentBorderRadius,
                        },
                        hovered && {backgroundColor: theme.hoverComponentBG},
                        pressed && {backgroundColor: theme.activeComponentBG},
                        isDisabled && styles.buttonOpacityDisabled,
                    ]}
                >
                    <Icon src={icon} small fill={theme.icon} />
                </PressableWithoutFeedback>
            ))}
        </View>
    );
}
