import type {ReactNode} from 'react';
import {FullPageNotFoundView} from '@src/components/FullPageNotFoundView';
import {HeaderWithBackButton} from '@src/components/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/ScreenWrapper';
import {SelectionList, SingleSelectListItem} from '@src/components/SelectionList';

interface ChoicePageProps<Value extends string> {
    testID: string;
    title: string;
    choices: ReadonlyArray<{value: Value; text: string; alternateText?: string}>;
    value: Value | undefined;
    /** Whether the report has no such setting for the user. */
    isNotFound: boolean;
    onChoose: (value: Value) => void;
    onBackButtonPress: () => void;
    children?: ReactNode;
}

/** A setting of which one of a few values is chosen. */
export function ChoicePage<Value extends string>(props: ChoicePageProps<Value>) {
    const {testID, title, choices, value: chosen, isNotFound, onChoose, onBackButtonPress, children} = props;
    return (
        <ScreenWrapper testID={testID} includeSafeAreaPaddingBottom={false}>
            <FullPageNotFoundView shouldShow={isNotFound} onBackButtonPress={onBackButtonPress}>
                <HeaderWithBackButton title={title} onBackButtonPress={onBackButtonPress} />
                <SelectionList
                    data={choices.map((choice) => ({...choice, keyForList: choice.value, isSelected: choice.value === chosen}))}
                    ListItem={SingleSelectListItem}
                    initiallyFocusedItemKey={chosen}
                    shouldSingleExecuteRowSelect
                    onSelectRow={({value}) => onChoose(value)}
                    addBottomSafeAreaPadding
                />
                {children}
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}
