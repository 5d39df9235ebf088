import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Text} from '@src/components/controls/Text';

/** The question that a step asks. */
export function StepHeading({children}: {children: string}) {
    const styles = useThemeStyles();
    return (
        <Text role="heading" aria-level={2} style={[styles.textHeadlineH1, styles.mt3, styles.mb4]}>
            {children}
        </Text>
    );
}
