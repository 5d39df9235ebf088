import type {Question} from '@src/components/layers/ConfirmModal';
import type {LocaleContextValue} from '@src/hooks/formats/LocaleContext';

/** What can be done to the entries of a list, in its table and in the pane of one of them. */
export interface EntryActions {
    getLabel: (action: 'delete' | 'disable' | 'enable', count: number) => string;
    getDeletePrompt: (count: number) => string;
    /** Why these can be neither disabled nor deleted, if so. */
    getRefusal?: (keys: string[]) => Question | undefined;
    /** Absent where entries are always enabled. */
    setEnabled?: (keys: string[], isEnabled: boolean) => void;
    /** Absent where nothing may be deleted. */
    remove?: (keys: string[]) => void;
}

export function getDeleteQuestion(
    {getLabel, getDeletePrompt}: EntryActions,
    count: number,
    translate: LocaleContextValue['translate'],
): Question {
    return {title: getLabel('delete', count), prompt: getDeletePrompt(count), confirmText: translate('common.delete'), danger: true};
}
