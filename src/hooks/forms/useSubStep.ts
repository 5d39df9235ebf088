import {useState} from 'react';
import type {ComponentType} from 'react';

/** What every screen of a flow gets from it. */
export interface SubStepProps<Data = void> {
    /** The screen was opened from the summary, to change one answer. */
    isEditing: boolean;
    onNext: (data: Data) => void;
    onMove: (index: number, isEditing?: boolean) => void;
}

interface UseSubStepOptions<Props, Data> {
    /** The screens of the flow, in order. */
    bodyContent: ReadonlyArray<ComponentType<Props>>;
    onFinished: (data: Data) => void;
    /** Taken as given, also when it names a skipped screen. */
    startFrom?: number;
    /** Places of screens that are never shown. */
    skipSteps?: readonly number[];
    /** Called before each step forward but the last, such as to save what there is. */
    onNextSubStep?: () => void;
}

/** Leads through the screens of a flow, whose last one usually sums up and offers to change an answer. */
export function useSubStep<Props, Data = void>({
    bodyContent,
    onFinished,
    startFrom = 0,
    skipSteps = [],
    onNextSubStep = () => {},
}: UseSubStepOptions<Props, Data>) {
    const [{screenIndex, isEditing}, setPlace] = useState({screenIndex: startFrom, isEditing: false});
    const shownIndexes = bodyContent.map((_, index) => index).filter((index) => !skipSteps.includes(index));
    const lastScreenIndex = shownIndexes.at(-1);
    const componentToRender = bodyContent[screenIndex];
    if (lastScreenIndex === undefined || !componentToRender) {
        throw new Error('All steps are skipped');
    }

    const resetScreenIndex = (index = 0) => setPlace({screenIndex: index, isEditing: false});
    const goToTheLastStep = () => resetScreenIndex(lastScreenIndex);
    return {
        componentToRender,
        isEditing,
        screenIndex,
        lastScreenIndex,
        resetScreenIndex,
        goToTheLastStep,
        prevScreen: () => {
            const previous = shownIndexes.findLast((index) => index < screenIndex);
            if (previous !== undefined) {
                setPlace({screenIndex: previous, isEditing});
            }
        },
        nextScreen: (data: Data) => {
            if (isEditing) {
                goToTheLastStep();
                return;
            }
            const next = shownIndexes.find((index) => index > screenIndex);
            if (next === undefined) {
                onFinished(data);
                return;
            }
            onNextSubStep();
            resetScreenIndex(next);
        },
        moveTo: (index: number, shouldEdit = true) => setPlace({screenIndex: index, isEditing: shouldEdit}),
    };
}
