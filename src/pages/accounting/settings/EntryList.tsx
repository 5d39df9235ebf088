import {SettingRow} from '@src/components/lists/SettingRow';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {Explanation} from '../Explanation';
import {marksUnder, present} from './entries';
import type {Entries} from './entries';
import {getFeedback} from './getFeedback';

/** The rows of the pane at `address`. */
export function EntryList({policy, address, entries}: {policy: Policy; address: string; entries: Entries}) {
    const styles = useThemeStyles();
    return present(entries).map((entry, index) => {
        const key = `${entry.kind} ${index}`;
        if (entry.isUnlisted) {
            return null;
        }
        if (entry.kind === 'note') {
            return <Explanation key={key} text={entry.label} isSmall style={[styles.ph5, styles.pb3]} />;
        }
        if (entry.kind === 'switch') {
            const {label, explanation, isOn, onToggle, marks, entries: below} = entry;
            const subMenuItems = below && <EntryList policy={policy} address={address} entries={below} />;
            return <SwitchRow key={key} {...{label, explanation, isOn, onToggle, subMenuItems}} {...getFeedback(policy, marks)} />;
        }
        const {onClose, ...feedback} = getFeedback(policy, marksUnder(entry));
        return (
            <SettingRow
                key={key}
                label={entry.label}
                value={entry.shown}
                route={entry.kind === 'fact' ? entry.route : `${address}/${encodeURIComponent(entry.slug)}`}
                {...feedback}
                // An error from further down shows only its dot, and its words where it belongs
                onClose={entry.marks ? (entry.onClose ?? onClose) : undefined}
            />
        );
    });
}
