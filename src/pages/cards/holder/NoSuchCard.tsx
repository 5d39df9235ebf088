import Navigation from '@src/libs/Navigation/Navigation';
import {HolderPane} from './HolderPane';
import type {useOwnCard} from './useOwnCard';

/** Stands in for a page whose address names no card that it could be about, once that is known. */
export function NoSuchCard({
    title,
    isLoading,
    cardRoute,
}: {title: string} & Pick<ReturnType<typeof useOwnCard>, 'isLoading' | 'cardRoute'>) {
    return <HolderPane testID="NoSuchCard" title={title} isLoading={isLoading} isMissing onBack={() => Navigation.goBack(cardRoute)} />;
}
