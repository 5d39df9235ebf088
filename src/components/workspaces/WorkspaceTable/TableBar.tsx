import type {ReactNode} from 'react';
import {SearchBar} from '@src/components/controls/SearchBar';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

interface TableBarProps {
    /** What the rows are for. */
    subtitle?: ReactNode;
    /** Controls that stand in the subtitle's place. */
    children?: ReactNode;
    findLabel: string;
    searchText: string;
    onSearch: (text: string) => void;
    /** Short tables need no search. */
    hasSearch: boolean;
}

/** Stands between a page's header and its table. */
export function TableBar({subtitle, children, findLabel, searchText, onSearch, hasSearch}: TableBarProps) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    return (
        <View
            style={[
                styles.ph5,
                styles.pt3,
                styles.pb2,
                styles.gap3,
                !shouldUseNarrowLayout && [
                    styles.flexRow,
                    children ? styles.alignItemsStart : styles.alignItemsCenter,
                    styles.justifyContentBetween,
                ],
            ]}
        >
            {children}
            {/* On a wide window it also keeps the search field at the end. */}
            {!children && (!!subtitle || !shouldUseNarrowLayout) && (
                <Text style={[styles.textSupporting, styles.flexShrink1]}>{subtitle}</Text>
            )}
            {hasSearch && <SearchBar label={findLabel} inputValue={searchText} onChangeText={onSearch} />}
        </View>
    );
}
