export {CategorySelector} from './CategorySelector';
export {CategorySelectorModal} from './CategorySelectorModal';
export {WorkspaceCategoryList} from './WorkspaceCategoryList';
