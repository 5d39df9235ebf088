/*
 * Draws a row of numbered circles joined by lines and keeps the index of the current step in its
 * own state. How a circle and its line look follows from comparing the circle's index with that
 * state. The state moves in two ways: a parent calls the handle behind ref, or a user presses a
 * circle, and only the press reports a step name through onStepSelected.
 */
import {useImperativeHandle, useState} from 'react';
import type {Ref} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

export interface InteractiveStepSubHeaderHandle {
    moveNext: () => void;
    movePrevious: () => void;
    moveTo: (index: number) => void;
}

export interface InteractiveStepSubHeaderProps {
    stepNames: readonly string[];
    /**
     * Zero-based, and used only on mount, as the initial state. A later change doesn't move the
     * indicator; that takes the handle.
     */
    startStepIndex?: number;
    /** Lets steps that are done be opened again. */
    onStepSelected?: (stepName: string) => void;
    ref?: Ref<InteractiveStepSubHeaderHandle>;
}

const CIRCLE_SIZE = 24;

/** How far a flow has got: a circle for each step, with a tick in those that are done. */
export function InteractiveStepSubHeader({stepNames, startStepIndex = 0, onStepSelected, ref}: InteractiveStepSubHeaderProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const [currentStep, setCurrentStep] = useState(startStepIndex);
    // An empty list or a single name throws during render, so a caller must leave the component
    // out for such a flow.
    if (stepNames.length < 2) {
        throw new Error('stepNames list must have at least 2 elements.');
    }
    useImperativeHandle(ref, () => ({
        // The updater form lets two calls in a row add up, as each starts from the latest index.
        // With three steps, moveNext from index 2 gives 3, which puts a tick in every circle.
        moveNext: () => setCurrentStep((step) => step + 1),
        movePrevious: () => setCurrentStep((step) => step - 1),
        moveTo: setCurrentStep,
    }));

    // Two steps get a width between 80 and 144, three between 160 and 216.
    return (
        <View
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.alignSelfCenter,
                styles.w100,
                {minWidth: stepNames.length === 2 ? 80 : 160, maxWidth: stepNames.length * 72},
            ]}
        >
            {stepNames.map((stepName, index) => {
                // With currentStep at 2 in a flow of four, indexes 0 and 1 are completed, 2 is
                // neither and 3 is locked.
                const isCompleted = index < currentStep;
                const isLocked = index > currentStep;
                // The name serves as the key, so names must be unique within the list. The last
                // step doesn't grow, since no line follows its circle.
                return (
                    <View key={stepName} style={[styles.flexRow, styles.alignItemsCenter, index < stepNames.length - 1 && styles.flex1]}>
                        <PressableWithoutFeedback
                            role={CONST.ROLE.BUTTON}
                            accessibilityLabel={stepName}
                            aria-current={index === currentStep ? 'step' : undefined}
                            disabled={isLocked || !onStepSelected}
                            onPress={() => {
                                // Locked steps are disabled, so a press goes back or repeats the
                                // current step. Going back to index 1 also removes the ticks from
                                // there on, as completion depends on nothing but currentStep.
                                setCurrentStep(index);
                                onStepSelected?.(stepName);
                            }}
                            style={[
                                styles.alignItemsCenter,
                                styles.justifyContentCenter,
                                !onStepSelected && styles.cursorDefault,
                                {
                                    width: CIRCLE_SIZE,
                                    height: CIRCLE_SIZE,
                                    borderRadius: CIRCLE_SIZE / 2,
                                    borderWidth: 2,
                                    borderColor: isLocked ? theme.borderQuiet : theme.iconSuccessFill,
                                    backgroundColor: isCompleted ? theme.iconSuccessFill : 'transparent',
                                },
                            ]}
                        >
                            {isCompleted ? (
                                <Icon src={icons.checkmark} extraSmall fill={theme.appBG} />
                            ) : (
                                <Text aria-hidden style={[styles.textMicroBold, isLocked && styles.textSupporting]}>
                                    {index + 1}
                                </Text>
                            )}
                        </PressableWithoutFeedback>
                        {index < stepNames.length - 1 && (
                            <View
                                style={[
                                    styles.flex1,
                                    {height: 2, backgroundColor: isCompleted ? theme.iconSuccessFill : theme.borderQuiet},
                                ]}
                            />
                        )}
                    </View>
                );
            })}
        </View>
    );
}
