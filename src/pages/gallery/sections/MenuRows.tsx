/*
 * Draws sample menu rows for the gallery page in two groups: rows that pair a description with a
 * title, and short icon rows inside a container styled like a popover. The rows take fixed props
 * and the component holds no state, so what differs from one row to the next is the combination of
 * props on display. The exported section hands the component to the gallery with its title and
 * place.
 */
import {icons} from '@src/assets/icons';
import {MenuItem} from '@src/components/lists/MenuItem';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {GallerySection} from '../types';

/**
 * One shared handler that does nothing, for rows that should appear pressable without leading
 * anywhere. Rows with interactive set to false go without it, and so does the disabled Delete row.
 */
const press = () => {};

function MenuRows() {
    const styles = useThemeStyles();
    // The negative horizontal margin lets the first group reach 20 further on both sides than the
    // content around it. The row with an image address uses the reserved "invalid" top-level
    // domain, which never resolves, so it shows how a row looks when its icon cannot be loaded; a
    // real address there would lose that case. In the second group each row needs popoverMenuItem
    // as its wrapper style to match the container.
    return (
        <>
            <View style={{marginHorizontal: -20}}>
                <MenuItem shouldShowDescriptionOnTop description="Display name" title="Ilse Brandt" shouldShowRightIcon onPress={press} />
                <MenuItem
                    shouldShowDescriptionOnTop
                    description="Contact methods"
                    title="ilse@harborandpine.studio"
                    brickRoadIndicator={CONST.BRICK_ROAD_INDICATOR_STATUS.INFO}
                    shouldShowRightIcon
                    onPress={press}
                />
                <MenuItem shouldShowDescriptionOnTop description="Phone number" shouldShowRightIcon onPress={press} />
                <MenuItem shouldShowDescriptionOnTop description="Project" rightLabel="Required" shouldShowRightIcon onPress={press} />
                <MenuItem
                    shouldShowDescriptionOnTop
                    description="Merchant"
                    title="Café"
                    brickRoadIndicator={CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR}
                    errorText="common.error.fieldRequired"
                    shouldShowRightIcon
                    onPress={press}
                />
                <MenuItem shouldShowDescriptionOnTop description="Card" title="Set by the card feed" disabled onPress={press} />
                <MenuItem shouldShowDescriptionOnTop description="Report" title="Not a button" interactive={false} />
                <MenuItem shouldShowDescriptionOnTop description="API key" title="hp-2207" copyable interactive={false} />
                <MenuItem
                    icon="https://files.invalid/missing.png"
                    iconType={CONST.ICON_TYPE_WORKSPACE}
                    title="Harbor & Pine"
                    description="Business account"
                    shouldShowRightIcon
                    onPress={press}
                />
            </View>
            <View style={[styles.popoverContainer, {width: 288, padding: 8}]}>
                <MenuItem wrapperStyle={styles.popoverMenuItem} icon={icons.pencil} title="Edit" onPress={press} />
                <MenuItem
                    wrapperStyle={styles.popoverMenuItem}
                    icon={icons.copy}
                    title="Copy"
                    focused
                    shouldShowBasicTitle
                    onPress={press}
                />
                <MenuItem wrapperStyle={styles.popoverMenuItem} icon={icons.checkmark} title="Copied!" success interactive={false} />
                <MenuItem
                    wrapperStyle={styles.popoverMenuItem}
                    icon={icons.wallet}
                    title="Wallet"
                    badgeText="$248.10"
                    badgeSuccess
                    onPress={press}
                />
                <MenuItem wrapperStyle={styles.popoverMenuItem} title="By date" isSelected onPress={press} />
                <MenuItem
                    wrapperStyle={styles.popoverMenuItem}
                    icon={icons.trashcan}
                    title="Delete"
                    shouldShowLoadingSpinnerIcon
                    disabled
                />
            </View>
        </>
    );
}

/**
 * Lower places come first, so 40 puts these rows after the form steps at 28 and before the notices
 * at 55.
 */
export const section: GallerySection = {title: 'Menu rows', place: 40, Content: MenuRows};
