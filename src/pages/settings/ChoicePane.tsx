/*
 * Splits its props in two: the choices, the value and the handler go to the list, and the rest
 * goes on to the pane around it.
 */
import {ChoiceList} from '@src/components/lists/ChoiceList';
import type {ChoiceListProps} from '@src/components/lists/ChoiceList';
import {SettingsPane} from './SettingsPane';
import type {SettingsPaneProps} from './SettingsPane';

/**
 * The children are left out because the list takes their place.
 */
type ChoicePaneProps<Value extends string> = ChoiceListProps<Value> & Omit<SettingsPaneProps, 'children'>;

/** A setting that is one of a few values. */
export function ChoicePane<Value extends string>({choices, value, onSelect, ...pane}: ChoicePaneProps<Value>) {
    return (
        <SettingsPane {...pane}>
            <ChoiceList choices={choices} value={value} onSelect={onSelect} />
        </SettingsPane>
    );
}
