/*
 * Lays out a header bar with an optional back button, a title and a navigator, and puts the
 * buttons where the width allows. On a wide layout the children sit at the end of the bar,
 * otherwise in a row of their own beneath the bar and the status. The two conditions are
 * opposites, so the children are mounted once, but a change of isWide moves them to another
 * parent, which remounts them and loses their local state.
 */
import type {ReactNode} from 'react';
import {View} from '@src/components/controls/View';
import {BackButton} from '@src/components/screen/HeaderWithBackButton/BackButton';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

export interface MoneyHeaderProps {
    /** There is room for the buttons beside the name. */
    isWide: boolean;
    shouldDisplayBackButton: boolean;
    onBackButtonPress: () => void;
}

interface MoneyHeaderFrameProps extends MoneyHeaderProps {
    title: ReactNode;
    navigator?: ReactNode;
    /**
     * Left out together with its padded row when falsy. An element counts as present even if it
     * draws nothing, so pass undefined or false for no status.
     */
    status?: ReactNode;
    /** The buttons. */
    children: ReactNode;
}

/** The layout that the headers of a report and of an expense share. */
export function MoneyHeaderFrame({
    isWide,
    shouldDisplayBackButton,
    onBackButtonPress,
    title,
    navigator,
    status,

    children,
}: MoneyHeaderFrameProps) {
    const styles = useThemeStyles();
    const row = [styles.flexRow, styles.alignItemsCenter, styles.gap3];
    return (
        <View testID="money-header" style={[styles.flexShrink0, styles.borderBottom]}>
            <View style={[styles.headerBar, shouldDisplayBackButton && !isWide && styles.pl3]}>
                {shouldDisplayBackButton && <BackButton onPress={onBackButtonPress} />}
                {title}
                {navigator}
                {isWide && <View style={row}>{children}</View>}
            </View>
            {!!status && <View style={[styles.ph5, styles.pb3]}>{status}</View>}
            {!isWide && <View style={[row, styles.ph5, styles.pb3]}>{children}</View>}
        </View>
    );
}
