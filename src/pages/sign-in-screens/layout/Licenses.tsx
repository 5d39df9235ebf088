import type {ReactNode} from 'react';
import {MarkedText} from '@src/components/controls/MarkedText';
import {View} from '@src/components/controls/View';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {LocalePicker} from './LocalePicker';

interface LicensesProps {
    /** Stands at the other end of the language picker's row. */
    children?: ReactNode;
}

/** Under which licence money moves, and the language in which to read it. */
export function Licenses({children}: LicensesProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={styles.gap4}>
            <MarkedText html={translate('termsOfUse.license')} style={styles.textMicroSupporting} />
            <View style={[styles.flexRow, styles.flexWrap, styles.gap3, styles.alignItemsCenter, styles.justifyContentBetween]}>
                <LocalePicker size="small" />
                {children}
            </View>
        </View>
    );
}
