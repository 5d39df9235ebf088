import type {ComponentType} from 'react';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {DelegateNoAccessWrapper} from '@src/components/people/DelegateNoAccessWrapper';
import CONST from '@src/constants/CONST';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';

const DELEGATES = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE] as const;

/** Keeps a page that issues, changes or shows a card from every delegate, and from a locked account. */
export function withOwnerOnly(Page: ComponentType<PageProps>) {
    const Guarded = withAccountGuard(Page);
    return ({route}: PageProps) => (
        <DelegateNoAccessWrapper accessDeniedVariants={DELEGATES} onBackButtonPress={() => Navigation.goBack(route.params?.backTo)}>
            <Guarded route={route} />
        </DelegateNoAccessWrapper>
    );
}
