/*
 * Shows the per diem rates of one workspace as a searchable list and reports the picked one. It
 * stores nothing itself, so the caller decides what a choice changes.
 */
import {SearchableChoices} from '@src/components/lists/SearchableChoices';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {getDestinationListSections} from '@src/libs/expenses/flow/getDestinationListSections';
import {getPerDiemCustomUnit} from '@src/libs/workspaces/PolicyUtils';

interface DestinationPickerProps {
    policyID: string | undefined;
    /** The ID of a rate. */
    selectedDestination?: string;
    /**
     * The keyForList handed over is taken by DestinationStep as the ID of the rate.
     */
    onSubmit: (destination: {keyForList: string; currency?: string}) => void;
}

/** The places for which a workspace pays a per diem. */
export function DestinationPicker({policyID, selectedDestination, onSubmit}: DestinationPickerProps) {
    const {translate} = useLocalize();
    // If the workspace has no per diem unit, or the unit has no rates, this is an empty list and
    // the count is 0.
    const destinations = Object.values(getPerDiemCustomUnit(usePolicy(policyID))?.rates ?? {});
    // Recent choices are read under a key that ends in the policy ID, so each workspace has its
    // own.
    const [recentlyUsedDestinations] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY_RECENTLY_USED_DESTINATIONS}${policyID}`);
    // The sections take a list of selections, so the single rate is wrapped in one, or left out
    // when nothing is chosen.
    const selectedOptions = selectedDestination ? [{rateID: selectedDestination}] : [];
    return (
        <SearchableChoices
            getSections={(searchValue) =>
                getDestinationListSections({destinations, translate, searchValue, selectedOptions, recentlyUsedDestinations})
            }
            count={destinations.length}
            selectedKey={selectedDestination}
            onSelect={onSubmit}
        />
    );
}
