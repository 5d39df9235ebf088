/*
 * Wraps Choices in an OnboardingStep and holds the answer until the user continues. A fresh pick
 * overrides the stored answer, and the caller's onContinue runs only with a value that is among
 * the choices.
 */
import {useState} from 'react';
import {Choices} from './Choices';
import type {ChoicesProps} from './Choices';
import {OnboardingStep} from './OnboardingStep';
import type {OnboardingStepProps} from './OnboardingStep';

interface ChoiceStepProps<Value extends string>
    extends Omit<OnboardingStepProps, 'onContinue'>, Pick<ChoicesProps<Value>, 'choices' | 'isPaired'> {
    /** What the user answered earlier. */
    storedValue: Value | undefined;
    onContinue: (value: Value) => void;
}

/** A setup question with one answer of a few. */
export function ChoiceStep<Value extends string>({choices, isPaired, storedValue, onContinue, ...step}: ChoiceStepProps<Value>) {
    const [picked, setPicked] = useState<Value>();
    const [wasPressed, setWasPressed] = useState(false);
    // Looking the value up drops an answer that is no longer offered. With B stored and only A and
    // C on offer, value is undefined, and pressing continue shows the selection error.
    const value = choices.find((choice) => choice.value === (picked ?? storedValue))?.value;
    return (
        <OnboardingStep
            {...step}
            error={wasPressed && !value ? 'onboarding.errorSelection' : undefined}
            onContinue={() => (value ? onContinue(value) : setWasPressed(true))}
        >
            <Choices label={step.title} choices={choices} isPaired={isPaired} selected={[value]} onSelect={setPicked} />
        </OnboardingStep>
    );
}
