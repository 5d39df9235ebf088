import {use} from 'react';
import {View} from '@src/components/controls/View';
import {variables} from '@src/styles';
import {CurrentRowContext} from './CurrentRowContext';
import {OptionRowLHN} from './OptionRowLHN';
import type {OptionRowLHNProps} from './OptionRowLHN';
import {useOptionItem} from './useOptionItem';

/** Reads what the row of a chat shows. The row itself is drawn again only when that differs. */
export function OptionRowLHNData(props: Pick<OptionRowLHNProps, 'reportID' | 'isCompact' | 'onSelectRow'>) {
    const {optionItem, hasDraftComment} = useOptionItem(props.reportID);
    const isOptionFocused = use(CurrentRowContext) === props.reportID;
    if (!optionItem) {
        // A row without a height would count as scrolled away, and never come back
        return <View style={{height: props.isCompact ? variables.optionRowHeightCompact : variables.optionRowHeight}} />;
    }
    return <OptionRowLHN {...props} optionItem={optionItem} hasDraftComment={hasDraftComment} isOptionFocused={isOptionFocused} />;
}
