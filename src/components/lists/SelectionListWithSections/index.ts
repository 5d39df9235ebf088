export {ChoiceListItem as SectionedChoiceListItem, SingleSelectListItem} from '../SelectionList';
export type {Section} from '../SelectionList';
export {ListColumnHeader} from './ListColumnHeader';
export {ListItemRightCaretWithLabel} from './ListItemRightCaretWithLabel';
export {SelectionListWithModal} from './SelectionListWithModal';
export {SelectionListWithSections} from './SelectionListWithSections';
export {TableListItem} from './TableListItem';
export {TableRow} from './TableRow';
export type {SelectionListWithSectionsProps} from './types';
