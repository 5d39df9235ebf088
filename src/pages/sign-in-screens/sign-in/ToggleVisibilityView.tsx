import type {ReactNode} from 'react';
import {View} from '@src/components/controls/View';

/** Holds a step that keeps what was typed into it while another one shows. Neither eye, key nor screen reader finds it then. */
export function ToggleVisibilityView({isVisible = false, children}: {isVisible?: boolean; children: ReactNode}) {
    return (
        <View
            inert={!isVisible}
            style={!isVisible && {position: 'absolute', width: 1, height: 1, overflow: 'hidden', visibility: 'hidden'}}
        >
            {children}
        </View>
    );
}
