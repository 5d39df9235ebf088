/*
 * Turns a pane's entries into rows, with the component chosen by each entry's kind. EntryList
 * drops what is absent or unlisted and hands each remaining entry to EntryRow, which calls
 * EntryList again for what a switch holds. Policy and address pass down unchanged through that
 * recursion.
 */
import {View} from '@src/components/controls/View';
import {SettingRow} from '@src/components/lists/SettingRow';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {Explanation} from '../Explanation';
import {marksUnder, present} from './entries';
import type {Entries, Entry} from './entries';
import {getFeedback} from './getFeedback';

interface PlaceProps {
    policy: Policy;
    /** Of the pane that the rows stand on. */
    address: string;
}

function EntryRow({entry, policy, address}: PlaceProps & {entry: Entry}) {
    const styles = useThemeStyles();
    if (entry.kind === 'note') {
        return <Explanation text={entry.label} isSmall style={[styles.ph5, styles.pb3]} />;
    }
    if (entry.kind === 'switch') {
        const {label, explanation, lockReason, isOn, onToggle, marks, entries: below} = entry;
        // Rows under a switch keep the same address, because a switch has no slug and adds no
        // segment to the path. Without entries this stays undefined.
        const subMenuItems = below && <EntryList policy={policy} address={address} entries={below} />;
        return <SwitchRow {...{label, explanation, lockReason, isOn, onToggle, subMenuItems}} {...getFeedback(policy, marks)} />;
    }
    // Marks from deeper entries count too, so an error inside a nested page can be seen from the
    // row that leads there.
    const {onClose, ...feedback} = getFeedback(policy, marksUnder(entry));
    return (
        <SettingRow
            label={entry.label}
            value={entry.shown}
            route={entry.kind === 'fact' ? entry.route : `${address}/${encodeURIComponent(entry.slug)}`}
            {...feedback}
            // An error from further down shows only its dot, and its words where it belongs
            onClose={entry.marks ? (entry.onClose ?? onClose) : undefined}
        />
    );
}

/** The rows of a pane. A line ends what belongs to a switch. */
export function EntryList({entries, ...place}: PlaceProps & {entries: Entries}) {
    const styles = useThemeStyles();
    // Filtering comes before the neighbour check below: in [switch, false, text] the text still
    // follows the switch and gets its line.
    const listed = present(entries).filter(({isUnlisted}) => !isUnlisted);
    return listed.map((entry, index) => (
        <View key={`${entry.kind} ${index}`} style={listed[index - 1]?.kind === 'switch' && [styles.borderTop, styles.mt3, styles.pt3]}>
            <EntryRow {...place} entry={entry} />
        </View>
    ));
}
