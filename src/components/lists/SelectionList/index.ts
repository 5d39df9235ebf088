export {ChoiceListItem} from './ChoiceListItem';
export {EmptySelectionListContent} from './EmptySelectionListContent';
export type {Section} from './flattenSections';
export {ListItemTexts} from './ListItemTexts';
export {MultiSelectListItem} from './MultiSelectListItem';
export {RowCheckbox} from './RowCheckbox';
export {SelectionList} from './SelectionList';
export {SelectionListCore} from './SelectionListCore';
export {SelectionRowBase} from './SelectionRowBase';
export {SingleSelectListItem} from './SingleSelectListItem';
export type {
    ConfirmButtonConfig,
    ListItem,
    ListItemProps,
    SearchInputOptions,
    SelectionListHandle,
    SelectionListProps,
    SharedListProps,
} from './types';
export {useListInput} from './useListInput';
