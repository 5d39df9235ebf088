/*
 * Turns the workspace's tax rates into choices for a settings screen and passes the rest of its
 * props straight through.
 */
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import type {WorkspacePaneProps} from '@src/components/workspaces/WorkspacePane';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {formatDefaultTaxRateText} from '@src/libs/workspaces/CategoryUtils';

interface TaxChoicePaneProps extends WorkspacePaneProps {
    /** Codes of rates. */
    value: string | undefined;
    onSelect: (code: string) => void;
}

/** Chooses one of the tax rates that a workspace has in use. */
export function TaxChoicePane(pane: TaxChoicePaneProps) {
    const {translate, localeCompare} = useLocalize();
    const taxRates = useWorkspace().policy?.taxRates;
    // A disabled rate is dropped unless it is the current value, so the present choice can still
    // be seen. Sorting comes last because it compares the finished texts, not the codes.
    const choices = Object.entries(taxRates?.taxes ?? {})
        .filter(([code, {isDisabled}]) => !isDisabled || code === pane.value)
        .map(([value, rate]) => ({value, text: formatDefaultTaxRateText(translate, value, rate, taxRates)}))
        .toSorted((one, other) => localeCompare(one.text, other.text));
    return <SettingChoiceScreen {...pane} choices={choices} />;
}
