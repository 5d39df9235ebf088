/*
 * Shows a list of choices in a company-card pane and hands one value to the caller once it is
 * confirmed. The marked row is the user's own pick, or the caller's default until there is one.
 * The button and a second press on the picked row both go through the same submit. The remaining
 * pane props pass through to the frame, but the footer is set here.
 */
import {useState} from 'react';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import type {SelectionListProps} from '@src/components/lists/SelectionList';
import type {SettingChoice} from '@src/components/workspaces/SettingChoiceScreen';
import {useLocalize} from '@src/hooks/useLocalize';
import type {PlainTranslationPath} from '@src/languages/types';
import {CardsPane} from './CardsPane';
import type {CardsPaneProps} from './CardsPane';
import {StepButton} from './StepButton';

interface ChoiceStepProps<Value extends string>
    extends CardsPaneProps, Pick<SelectionListProps<SettingChoice<Value>>, 'searchInputOptions'> {
    /** Those that fit the search, where there is one. */
    choices: ReadonlyArray<SettingChoice<Value>>;
    defaultValue?: Value | null;
    /** Says that nothing is chosen. */
    errorKey: PlainTranslationPath;
    buttonText?: string;
    onSubmit: (value: Value) => void;
}

/** A step in which one row is chosen and then confirmed. */
export function ChoiceStep<Value extends string>({
    choices,
    defaultValue,
    errorKey,
    buttonText,
    searchInputOptions,
    onSubmit,
    ...pane
}: ChoiceStepProps<Value>) {
    const {translate} = useLocalize();
    // Stays undefined until a row is pressed, so a first press on the default row only picks it
    // and a second one submits.
    const [picked, setPicked] = useState<Value>();
    const [hasTried, setHasTried] = useState(false);
    const chosen = picked ?? defaultValue;
    // An empty string counts as no choice, like null and undefined. Trying without one turns the
    // error on, and it goes away as soon as a row is picked.
    const submit = () => (chosen ? onSubmit(chosen) : setHasTried(true));
    return (
        <CardsPane
            {...pane}
            footer={<StepButton text={buttonText} error={hasTried && !chosen ? translate(errorKey) : undefined} onSubmit={submit} />}
        >
            <SelectionList
                data={choices.map((choice) => ({...choice, keyForList: choice.value, isSelected: choice.value === chosen}))}
                ListItem={SingleSelectListItem}
                initiallyFocusedItemKey={defaultValue ?? undefined}
                shouldShowTextInput={!!searchInputOptions}
                searchInputOptions={searchInputOptions}
                isAlternateTextMultilineSupported
                alternateNumberOfSupportedLines={3}
                shouldUpdateFocusedIndex
                // Enter belongs to the list, so on the chosen row it has to lead on.
                onSelectRow={({value}) => (value === picked ? submit() : setPicked(value))}
            />
        </CardsPane>
    );
}
