/*
 * Draws a settings page with a header, a list of choices and whatever children the caller adds. It
 * keeps no state: the caller passes the current value in and gets the picked one back through
 * onChoose.
 */
import type {ReactNode} from 'react';
import {ChoiceList} from '@src/components/lists/ChoiceList';
import type {Choice} from '@src/components/lists/ChoiceList';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';

interface ChoicePageProps<Value extends string> {
    testID: string;
    title: string;
    choices: ReadonlyArray<Choice<Value>>;
    /**
     * Undefined when there is no current value to hand to the list.
     */
    value: Value | undefined;
    /** Whether the report has no such setting for the user. */
    isNotFound: boolean;
    /**
     * Saving and leaving are both up to the caller; nothing here navigates after a choice.
     */
    onChoose: (value: Value) => void;
    onBackButtonPress: () => void;
    /**
     * Drawn below the list, inside the not-found view.
     */
    children?: ReactNode;
}

/** A setting of which one of a few values is chosen. */
export function ChoicePage<Value extends string>(props: ChoicePageProps<Value>) {
    const {testID, title, choices, value, isNotFound, onChoose, onBackButtonPress, children} = props;
    return (
        <ScreenWrapper testID={testID} includeSafeAreaPaddingBottom={false}>
            <FullPageNotFoundView shouldShow={isNotFound} onBackButtonPress={onBackButtonPress}>
                <HeaderWithBackButton title={title} onBackButtonPress={onBackButtonPress} />
                <ChoiceList choices={choices} value={value} onSelect={onChoose} />
                {children}
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}
