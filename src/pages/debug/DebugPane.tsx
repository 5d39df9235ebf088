/*
 * Puts the shared screen wrapper and a translated header around the content of a debug page, for
 * new and for existing records alike.
 */
import type {ReactNode} from 'react';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {useLocalize} from '@src/hooks/useLocalize';
import type {PlainTranslationPath} from '@src/languages/types';

export interface DebugPaneProps {
    testID: string;
    /** Key of what follows "Debug - " in the header. */
    subject: PlainTranslationPath;
    /**
     * Placed below the header without a scroll view, so the content has to bring its own.
     */
    children: ReactNode;
}

/** The frame of a debug page. */
export function DebugPane({testID, subject, children}: DebugPaneProps) {
    const {translate} = useLocalize();
    return (
        <ScreenWrapper testID={testID} includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={`${translate('debug.debug')} - ${translate(subject)}`} />
            {children}
        </ScreenWrapper>
    );
}
