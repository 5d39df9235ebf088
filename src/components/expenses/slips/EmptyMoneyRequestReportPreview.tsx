/*
 * Draws a folder icon over a centred line of text on a highlighted panel, as the placeholder for a
 * report without expenses. It takes no props and holds no state, so whoever uses it decides when
 * the report counts as empty.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

/**
 * Serves as both width and height, which keeps the icon's box square.
 */
const ICON_SIZE = 64;

/** Stands where a report's slip would list its expenses. */
export function EmptyMoneyRequestReportPreview() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.highlightBG, styles.borderRadiusComponentNormal, styles.alignItemsCenter, styles.gap2, styles.p4, styles.mt3]}>
            <Icon src={icons.folder} width={ICON_SIZE} height={ICON_SIZE} fill={theme.border} />
            <Text textAlign="center" style={styles.textLabelSupporting}>
                {translate('search.moneyRequestReport.emptyStateTitle')}
            </Text>
        </View>
    );
}
