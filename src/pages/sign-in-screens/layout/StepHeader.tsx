import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/** Says where somebody has got to on the way in, and what comes next. */
export function StepHeader({title, description}: {title: string; description?: string}) {
    const styles = useThemeStyles();
    return (
        <View aria-live="polite" style={[styles.gap1, styles.mb6]}>
            <Text role="heading" aria-level={1} style={styles.textXXLarge}>
                {title}
            </Text>
            {!!description && <Text style={[styles.textSupporting, styles.breakWord]}>{description}</Text>}
        </View>
    );
}
