/*
 * Builds the row at the top of a page or pane from optional parts, in a fixed order: back button,
 * icon, title or progress bar, the caller's children, search, further actions, close. The props
 * alone decide which parts appear, except for the line below, which also depends on the window's
 * layout. It holds no state; presses go to the caller's handlers, to Navigation or into the menu
 * and search buttons.
 */
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {Header} from '../Header';
import {Icon} from '@src/components/controls/Icon';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {View} from '@src/components/controls/View';
import {BackButton} from './BackButton';
import {HeaderButton} from './HeaderButton';
import {SearchButton} from './SearchButton';
import {ThreeDotsMenu} from './ThreeDotsMenu';

export interface HeaderWithBackButtonProps {
    /**
     * Goes to Header together with the subtitle. Neither is drawn while a progress percentage is
     * given.
     */
    title?: ReactNode;
    subtitle?: ReactNode;
    /** A picture before the title. */
    icon?: ImageAsset;
    /**
     * On unless switched off, so a page with nothing behind it has to say so.
     */
    shouldShowBackButton?: boolean;
    /** Goes back one screen unless given. */
    onBackButtonPress?: () => void;
    shouldDisplaySearchRouter?: boolean;
    shouldShowCloseButton?: boolean;
    /**
     * Without a handler the close button can still be shown, but a press does nothing.
     */
    onCloseButtonPress?: () => void;
    /**
     * Unless given, it follows the menu: no items hide the button, one item shows it. Its default
     * reads the items, so they must stay before it in the parameter list.
     */
    shouldShowThreeDotsButton?: boolean;
    threeDotsMenuItems?: readonly PopoverMenuItem[];
    /**
     * Runs on the press, before the menu is told to open.
     */
    onThreeDotsButtonPress?: () => void;
    /** How far a flow has got, in percent. */
    progressBarPercentage?: number;
    /** The line between the header and a page; panes have none. */
    shouldShowBorderBottom?: boolean;
    /**
     * Applied last, so it can override the height, the gap and the line.
     */
    style?: StyleProp;
    /** Buttons at the end of the header. */
    children?: ReactNode;
}

/**
 * Expects a number from 0 to 100, as it goes unchanged into the width and the spoken value: 40
 * fills 40% of the track.
 */
function ProgressBar({percentage}: {percentage: number}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Tells a screen reader the same progress that the coloured width shows to the eye.
    const progress = {'aria-valuenow': percentage, 'aria-valuemin': 0, 'aria-valuemax': 100};
    return (
        <View role="progressbar" {...progress} style={[styles.flex1, {height: 4, borderRadius: 2, backgroundColor: theme.border}]}>
            <View
                style={{
                    width: `${percentage}%`,
                    height: '100%',
                    borderRadius: 2,
                    backgroundColor: theme.iconSuccessFill,
                    transition: 'width 300ms',
                }}
            />
        </View>
    );
}

/** The head of a page or pane: the way back, the title, and what can be done with the whole. */
export function HeaderWithBackButton({
    title = '',
    subtitle = '',
    icon,
    shouldShowBackButton = true,
    onBackButtonPress = () => Navigation.goBack(),
    shouldDisplaySearchRouter = false,
    shouldShowCloseButton = false,
    onCloseButtonPress,
    threeDotsMenuItems = [],
    shouldShowThreeDotsButton = threeDotsMenuItems.length > 0,
    onThreeDotsButtonPress,
    progressBarPercentage,
    shouldShowBorderBottom,
    style,
    children,
}: HeaderWithBackButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // Only a missing value falls back to the layout: a line in a wide one, none in a narrow one.
    // An explicit false is kept in a wide layout, which an || would turn into true.
    const hasLine = shouldShowBorderBottom ?? !shouldUseNarrowLayout;
    // The percentage is compared with undefined because 0 is a valid start and must draw an empty
    // bar, not the title. The arrows around the back and close handlers keep whatever the button
    // passes on a press from reaching the caller's functions.
    return (
        <View
            style={[
                styles.headerBar,
                // A long title over a subtitle needs more
                {height: 'auto', minHeight: variables.contentHeaderHeight},
                styles.gap5,
                hasLine && {borderBottomWidth: 1, borderStyle: 'solid', borderColor: theme.border},
                style,
            ]}
        >
            {shouldShowBackButton && <BackButton onPress={() => onBackButtonPress()} />}
            {!!icon && <Icon src={icon} width={40} height={40} />}
            {progressBarPercentage === undefined ? (
                <Header title={title} subtitle={subtitle} containerStyles={styles.pv2} />
            ) : (
                <ProgressBar percentage={progressBarPercentage} />
            )}
            {children}
            {shouldDisplaySearchRouter && <SearchButton />}
            {shouldShowThreeDotsButton && <ThreeDotsMenu menuItems={threeDotsMenuItems} onIconPress={onThreeDotsButtonPress} />}
            {shouldShowCloseButton && (
                <HeaderButton icon={icons.close} label={translate('common.close')} onPress={() => onCloseButtonPress?.()} />
            )}
        </View>
    );
}
