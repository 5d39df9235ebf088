export {ItemListSkeletonView} from './ItemListSkeletonView';
export type {ItemListSkeletonViewProps} from './ItemListSkeletonView';
export {OptionsListSkeletonView} from './OptionsListSkeletonView';
export {ReportHeaderSkeletonView} from './ReportHeaderSkeletonView';
export {TableListItemSkeleton} from './TableListItemSkeleton';
