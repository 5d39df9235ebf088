export {ChoiceListItem as SectionedChoiceListItem, MultiSelectListItem, SingleSelectListItem} from '../SelectionList';
export type {Section} from '../SelectionList';
export {ListColumnHeader} from './ListColumnHeader';
export {ListItemRightCaretWithLabel} from './ListItemRightCaretWithLabel';
export {SelectionListWithModal} from './SelectionListWithModal';
export type {SelectionListWithModalProps} from './SelectionListWithModal';
export {SelectionListWithSections} from './SelectionListWithSections';
export {TableListItem} from './TableListItem';
export type {SelectionListWithSectionsProps} from './types';
