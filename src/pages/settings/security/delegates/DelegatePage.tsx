import type {ReactNode} from 'react';
import {DelegateNoAccessWrapper} from '@src/components/people/DelegateNoAccessWrapper';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import CONST from '@src/constants/CONST';

interface DelegatePageProps {
    title: string;
    testID: string;
    onBackButtonPress?: () => void;
    children: ReactNode;
}

/** The frame of the pages on which an owner lets others in. Those who are in already don't get to see them. */
export function DelegatePage({title, testID, onBackButtonPress, children}: DelegatePageProps) {
    return (
        <ScreenWrapper testID={testID} includeSafeAreaPaddingBottom={false}>
            <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]}>
                <HeaderWithBackButton title={title} onBackButtonPress={onBackButtonPress} />
                {children}
            </DelegateNoAccessWrapper>
        </ScreenWrapper>
    );
}
