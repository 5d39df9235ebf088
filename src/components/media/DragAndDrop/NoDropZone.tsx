import {useRef} from 'react';
import type {ReactNode} from 'react';
import {useDragAndDrop} from '@src/hooks/files/useDragAndDrop';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {View} from '@src/components/controls/View';
import {hasFiles} from './hasFiles';

/** Refuses whatever is dropped outside the areas that take files: the browser would open it in place of the client. */
export function NoDropZone({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    const dropZone = useRef<HTMLDivElement>(null);
    useDragAndDrop({dropZone, shouldAllowDrop: false});
    // Modals and menus lie beside this view, in the page itself
    const page = useRef(document.body);
    useDragAndDrop({dropZone: page, shouldAllowDrop: false, shouldAcceptDrop: hasFiles});
    return (
        <View ref={dropZone} style={[styles.flex1, styles.w100, styles.h100, {minHeight: 0}]}>
            {children}
        </View>
    );
}
