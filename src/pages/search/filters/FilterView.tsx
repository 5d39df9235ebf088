import type {ReactNode} from 'react';
import {Button} from '@src/components/controls/Button';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import type {FilterChanges, FilterContext} from '@src/libs/search/filters';

/** What every base of a filter's page gets. It keeps the pending choice itself, and hands it over on save. */
export interface FilterBaseProps {
    filterKey: string;
    title: string;
    context: FilterContext;
    onBack: () => void;
    onSave: (changes: FilterChanges) => void;
}

interface FilterPageFooterProps {
    resetChanges: () => void;
    applyChanges: () => void;
}

function FilterPageFooter({resetChanges, applyChanges}: FilterPageFooterProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <FixedFooter style={[styles.gap3, styles.pt3]}>
            <Button large text={translate('common.reset')} onPress={resetChanges} />
            <Button large success pressOnEnter text={translate('common.save')} onPress={applyChanges} />
        </FixedFooter>
    );
}

interface FilterViewProps extends FilterPageFooterProps, Pick<FilterBaseProps, 'title' | 'onBack'> {
    subtitle?: string;
    children: ReactNode;
}

/** A filter's name, what changes it, and the ways to drop or keep the choice. */
export function FilterView({title, subtitle, onBack, children, ...footer}: FilterViewProps) {
    return (
        <>
            <HeaderWithBackButton title={title} subtitle={subtitle} onBackButtonPress={onBack} />
            {children}
            <FilterPageFooter {...footer} />
        </>
    );
}
