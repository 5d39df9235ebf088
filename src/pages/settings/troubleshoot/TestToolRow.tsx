import type {ReactNode} from 'react';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

interface TestToolRowProps {
    title: string;
    /** The control at the end of the row. */
    children: ReactNode;
}

/** A tool: what it is for, and what sets it going. */
export function TestToolRow({title, children}: TestToolRowProps) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, styles.ph3, styles.mh2, styles.mnh40, styles.pv1]}>
            <Text style={styles.flex1}>{title}</Text>
            {children}
        </View>
    );
}
