import {SettingRow} from './SettingRow';
import type {SettingRowProps} from './SettingRow';
import {SwitchRow} from './SwitchRow';
import type {SwitchRowProps} from './SwitchRow';

/** A value, or a switch with the settings that count while it is on. */
export type Setting = SettingRowProps | (SwitchRowProps & {settings?: Settings});

/** `false` stands for a setting that is not offered just now. */
export type Settings = ReadonlyArray<Setting | false | undefined>;

/** Draws settings that are given as data. Their labels tell them apart. */
export function SettingsList({settings}: {settings: Settings}) {
    return settings.map((setting) => {
        if (!setting) {
            return null;
        }
        if (!('isOn' in setting)) {
            return <SettingRow key={setting.label} {...setting} />;
        }
        const {settings: below, ...row} = setting;
        return <SwitchRow key={row.label} subMenuItems={below && <SettingsList settings={below} />} {...row} />;
    });
}
