import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {View} from '@src/components/controls/View';

/** Free room at the top of a window without a title bar, by which it can be moved. */
export function HeaderGap({styles: extraStyles}: {styles?: StyleProp}) {
    const styles = useThemeStyles();
    return <View style={[styles.headerGap, extraStyles]} />;
}
