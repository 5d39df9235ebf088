/*
 * Builds the pages of the flow. The report and transaction guards run first, then the page asks
 * useStep for the expense and its handlers, and the body renders once there is an expense.
 */
import {useIsFocused} from '@react-navigation/core';
import type {ComponentType} from 'react';
import {StepScreenWrapper, withFullTransactionOrNotFound, withWritableReportOrNotFound} from '@src/components/expenses/steps';
import type {StepProps} from '@src/components/expenses/steps';
import {useLeaveOnceClosed} from '@src/hooks/navigation/useLeaveOnceClosed';
import {useLocalize} from '@src/hooks/useLocalize';
import type {PlainTranslationPath} from '@src/languages/types';
import {useStep} from './useStep';
import type {Step, StepBodyProps} from './useStep';

/** Makes the page of a step from its title and body: guarded, framed, and with a way out when its expense is gone. */
export function defineStep(title: PlainTranslationPath | ((step: Step) => string), Body: ComponentType<StepBodyProps>) {
    function StepPage(props: StepProps) {
        const {translate} = useLocalize();
        const isFocused = useIsFocused();
        const {expense, ...rest} = useStep(props);
        // The expense is put back in so that its type no longer allows undefined. Title functions
        // and bodies can therefore read it without a check.
        const step = expense && {...rest, expense};
        // Such as when somebody approves the report
        const isLeaving = useLeaveOnceClosed(rest.isEditing && !rest.isRefused, rest.isRefused, rest.goBack);
        // Not found waits until the page is focused, loaded and not already leaving. Without these
        // conditions it could show for a moment while the page goes back because its expense has
        // closed.
        return (
            <StepScreenWrapper
                testID={rest.name}
                headerTitle={typeof title === 'string' ? translate(title) : step && title(step)}
                onBackButtonPress={rest.goBack}
                shouldShowWrapper={!props.isTab}
                shouldShowNotFoundPage={isFocused && !rest.isLoading && !isLeaving && (!step || rest.isRefused)}
                includeSafeAreaPaddingBottom
            >
                {!!step && <Body step={step} report={props.report} isTab={props.isTab} />}
            </StepScreenWrapper>
        );
    }
    return withWritableReportOrNotFound(withFullTransactionOrNotFound(StepPage), true);
}
