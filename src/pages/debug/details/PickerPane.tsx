import type {ReactNode} from 'react';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import Navigation from '@src/libs/Navigation/Navigation';
import {appendParam} from '@src/libs/text/Url';
import {useParam} from '../useParam';

interface PickerPaneProps {
    testID: string;
    /** Gets the function that hands the new value to the form, and returns there. */
    children: (handBack: (value: string) => void) => ReactNode;
}

/** The frame of a page on which the value of one field is picked. */
export function PickerPane({testID, children}: PickerPaneProps) {
    const fieldName = useParam('fieldName');
    const backTo = useParam('backTo');
    const handBack = (value: string) =>
        Navigation.goBack(backTo && appendParam(backTo, encodeURIComponent(fieldName), encodeURIComponent(value)), {compareParams: false});
    return (
        <ScreenWrapper testID={testID} includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={fieldName} onBackButtonPress={() => Navigation.goBack(backTo)} />
            {children(handBack)}
        </ScreenWrapper>
    );
}
