import {use} from 'react';
import type {ReactNode} from 'react';
import {StepScreenWrapper} from '@src/components/expenses/steps';
import {DragAndDropContext, DragAndDropProvider} from '@src/components/media/DragAndDrop';

interface StepScreenDragAndDropWrapperProps {
    testID: string;
    headerTitle: string;
    onBackButtonPress: () => void;
    shouldShowWrapper: boolean;
    shouldShowNotFoundPage?: boolean;
    children: ReactNode;
}

/** The frame of a step that takes files. As a tab, the step uses the drop area of its page if that has one. */
export function StepScreenDragAndDropWrapper({children, ...frame}: StepScreenDragAndDropWrapperProps) {
    const hasArea = !!use(DragAndDropContext).dropZoneID;
    return <StepScreenWrapper {...frame}>{hasArea ? children : <DragAndDropProvider>{children}</DragAndDropProvider>}</StepScreenWrapper>;
}
