import {useState} from 'react';
import type {ReactNode} from 'react';
import {ErrorMessageRow} from '@src/components/feedback/ErrorMessageRow';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import type {ListItem} from '@src/components/lists/SelectionList';
import type {SettingFeedback} from '@src/components/lists/SwitchRow';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {WorkspacePane} from './WorkspacePane';
import type {WorkspacePaneProps} from './WorkspacePane';

export interface SettingChoice<Value> extends Omit<ListItem, 'isSelected'> {
    value: Value;
    text: string;
    /** People are found by it too. */
    login?: string;
}

interface SettingChoiceScreenProps<Value> extends Omit<WorkspacePaneProps, 'children' | 'shouldUseScrollView'>, SettingFeedback {
    choices: ReadonlyArray<SettingChoice<Value>>;
    value: Value | undefined;
    /** Called for another value than the current one. */
    onSelect: (value: Value) => void;
    /** Asked before another value is chosen. The pane stays as it is after a no. */
    mayChoose?: (value: Value) => Promise<boolean>;
    /** Choosing the current value calls `onSelect` too. */
    shouldSelectAgain?: boolean;
    /** The pane stays after a choice, for callers that lead on by themselves. */
    shouldStayOpen?: boolean;
    /** Names the search field. */
    textInputLabel?: string;
    /** Long lists have a search field unless this says otherwise. */
    shouldShowTextInput?: boolean;
    /** Stands in for the rows when there is nothing to choose from. */
    listEmptyContent?: ReactNode;
}

/** A pane in which one value of a setting is chosen. A choice is saved at once and leads back. */
export function SettingChoiceScreen<Value extends string | number | boolean>({
    choices,
    value: current,
    onSelect,
    mayChoose,
    shouldSelectAgain = false,
    shouldStayOpen = false,
    textInputLabel,
    shouldShowTextInput = choices.length > CONST.STANDARD_LIST_ITEM_LIMIT,
    listEmptyContent,
    pendingAction,
    errors,
    onClose,
    ...pane
}: SettingChoiceScreenProps<Value>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [searchText, setSearchText] = useState('');
    const all = choices.map((choice) => ({keyForList: String(choice.value), ...choice, isSelected: choice.value === current}));
    const rows = tokenizedSearch(all, shouldShowTextInput ? searchText : '', ({text, alternateText = '', login = ''}) => [
        text,
        alternateText,
        login,
    ]);

    const choose = async ({value}: SettingChoice<Value>) => {
        if (value !== current && mayChoose && !(await mayChoose(value))) {
            return;
        }
        if (value !== current || shouldSelectAgain) {
            onSelect(value);
        }
        if (!shouldStayOpen) {
            Navigation.goBack(pane.backButtonRoute);
        }
    };
    const feedback = {errors, onClose, canDismissError: !!onClose, errorRowStyles: [styles.ph5, styles.pv3]};
    // Right under the rows, unless they may be longer than the pane
    const isErrorInList = all.length > 0 && !shouldShowTextInput;
    return (
        <WorkspacePane {...pane}>
            <OfflineWithFeedback
                {...feedback}
                pendingAction={pendingAction}
                shouldShowErrorMessages={!isErrorInList}
                style={styles.flex1}
                contentContainerStyle={styles.flex1}
            >
                {all.length === 0 && listEmptyContent ? (
                    listEmptyContent
                ) : (
                    <SelectionList
                        data={rows}
                        ListItem={SingleSelectListItem}
                        initiallyFocusedItemKey={all.find(({isSelected}) => isSelected)?.keyForList}
                        shouldShowTextInput={shouldShowTextInput}
                        searchInputOptions={{
                            label: textInputLabel ?? translate('common.search'),
                            value: searchText,
                            onChangeText: setSearchText,
                            headerMessage: rows.length === 0 ? translate('common.noResultsFound') : '',
                        }}
                        listFooterContent={isErrorInList && !isEmptyObject(errors) && <ErrorMessageRow {...feedback} />}
                        isAlternateTextMultilineSupported
                        alternateNumberOfSupportedLines={4}
                        shouldSingleExecuteRowSelect
                        onSelectRow={choose}
                        addBottomSafeAreaPadding
                    />
                )}
            </OfflineWithFeedback>
        </WorkspacePane>
    );
}
