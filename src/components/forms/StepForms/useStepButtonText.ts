import {useLocalize} from '@src/hooks/useLocalize';

/** A step that was opened from the summary leads back there. */
export function useStepButtonText(isEditing: boolean): string {
    const {translate} = useLocalize();
    return translate(isEditing ? 'common.confirm' : 'common.next');
}
