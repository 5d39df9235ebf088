/*
 * Draws a title button over content that starts closed, and keeps the open state to itself, so a
 * parent can neither read nor set it. One flag drives the button's aria-expanded, the chevron, the
 * inert mark and the height of the content. The content stays mounted while closed, so what the
 * children hold in state survives closing.
 */
import {useId, useState} from 'react';
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {motion} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {Icon} from './Icon';
import {PressableWithDimming} from './Pressable';
import {Text} from './Text';
import {View} from './View';

interface CollapsibleSectionProps {
    title: string;
    children?: ReactNode;
    /**
     * Added to the default title style, and ignored once textStyle is given.
     */
    titleStyle?: StyleProp;
    /** Takes the place of the title's whole style. */
    textStyle?: StyleProp;
    wrapperStyle?: StyleProp;
    /** Whether a line stands under the title. */
    shouldShowSectionBorder?: boolean;
}

/** A title that opens and closes what stands under it. */
export function CollapsibleSection({
    title,
    children,
    titleStyle,
    textStyle,
    wrapperStyle,
    shouldShowSectionBorder = false,
}: CollapsibleSectionProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Links the button's aria-controls to the content's nativeID; useId gives each section its
    // own, so several can stand on one page.
    const contentID = useId();
    const [isOpen, setIsOpen] = useState(false);
    // The height is animated as a grid row between 0fr and 1fr, since the content's height in
    // pixels isn't known. The inner box needs minHeight 0 and hidden overflow, or the row would
    // not shrink below its content. inert keeps focus and clicks out of closed content that is
    // still in the page.
    return (
        <View style={[styles.mt4, wrapperStyle]}>
            <PressableWithDimming
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={title}
                aria-expanded={isOpen}
                aria-controls={contentID}
                hoverDimmingValue={1}
                pressDimmingValue={0.2}
                style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, styles.pv2]}
                onPress={() => setIsOpen(!isOpen)}
            >
                <Text
                    dataSet={{[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}}
                    style={textStyle ?? [styles.flex1, styles.textStrong, styles.userSelectNone, titleStyle]}
                >
                    {title}
                </Text>
                <Icon src={icons[isOpen ? 'chevron-up' : 'chevron-down']} fill={theme.icon} />
            </PressableWithDimming>
            {shouldShowSectionBorder && <View style={styles.borderBottom} />}
            <View
                nativeID={contentID}
                inert={!isOpen}
                style={{display: 'grid', gridTemplateRows: isOpen ? '1fr' : '0fr', transition: `grid-template-rows ${motion.popoverIn}ms`}}
            >
                <View style={{minHeight: 0, overflow: 'hidden'}}>{children}</View>
            </View>
        </View>
    );
}
