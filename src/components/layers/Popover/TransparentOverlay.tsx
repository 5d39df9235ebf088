import {useEffect, useState} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {View} from '@src/components/controls/View';

/** A layer over the whole window that nobody sees: a press on it closes what it belongs to. */
export function TransparentOverlay({onPress}: {onPress: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [isDraggedOver, setIsDraggedOver] = useState(false);

    useEffect(() => {
        if (!isDraggedOver) {
            return undefined;
        }
        // The pointer moves for the page again as soon as nothing is dragged
        const show = () => setIsDraggedOver(false);
        window.addEventListener('pointermove', show, {once: true});
        return () => window.removeEventListener('pointermove', show);
    }, [isDraggedOver]);

    return (
        <View
            dataSet={{veil: true}}
            onPointerDown={(event) => event.preventDefault()}
            // What is dragged must reach the drop zone under the layer
            onDragEnter={() => setIsDraggedOver(true)}
            style={[styles.pFixed, {inset: 0}, isDraggedOver && styles.dNone]}
        >
            <PressableWithoutFeedback
                onPress={(event) => {
                    event.preventDefault();
                    onPress();
                }}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('common.close')}
                style={[styles.flex1, styles.cursorDefault, {backgroundColor: 'rgba(0, 0, 0, 0.005)'}]}
            />
        </View>
    );
}
