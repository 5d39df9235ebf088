/*
 * Looks up a workspace's custom units by name, picks those for a duplicate, and turns rates and
 * unit codes into display text. The two finders share one curried lookup, and duplication builds
 * on them.
 */
import CONST from '@src/constants/CONST';
import type {CustomUnit, CustomUnitRate} from '@src/types/lodex/workspaces/Policy';
import type {MaybePolicy} from './MaybePolicy';

const findUnit =
    (name: string) =>
    (policy: MaybePolicy): CustomUnit | undefined =>
        Object.values(policy?.customUnits ?? {}).find((unit) => unit.name === name);

export const getDistanceRateCustomUnit = findUnit(CONST.CUSTOM_UNITS.NAME_DISTANCE);
export const getPerDiemCustomUnit = findUnit(CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL);

/** The units that go into the copy of a workspace. */
export function getCustomUnitsForDuplication(
    policy: MaybePolicy,
    includeDistance: boolean,
    includePerDiem: boolean,
): Record<string, CustomUnit> | undefined {
    if (includeDistance && includePerDiem) {
        // With both flags set, the whole record is returned, units of other names included, and it
        // is the policy's own object.
        return policy?.customUnits;
    }
    const unit = (includeDistance && getDistanceRateCustomUnit(policy)) || (includePerDiem && getPerDiemCustomUnit(policy));
    // Keyed by its ID as in a full record; undefined when neither flag is set or the wanted unit
    // doesn't exist.
    return unit ? {[unit.customUnitID]: unit} : undefined;
}

/** The price of one unit in whole money, with at most four decimals: "0.7", or "0.70" with `useFullDecimals`. */
export function getUnitRateValue(
    toLocaleDigit: (digit: string) => string,
    rate?: Pick<CustomUnitRate, 'rate'>,
    useFullDecimals = false,
): string {
    // A missing rate counts as 0, so it gives "0" and not an empty text.
    const value = Number(((rate?.rate ?? 0) / CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET).toFixed(CONST.MAX_TAX_RATE_DECIMAL_PLACES));
    if (Number.isNaN(value)) {
        return '';
    }
    const [, decimals = ''] = String(value).split('.');
    // Padding never cuts digits: 0.7 becomes "0.70", while 0.655 keeps its three decimals.
    const text = useFullDecimals ? value.toFixed(Math.max(decimals.length, CONST.MIN_TAX_RATE_DECIMAL_PLACES)) : String(value);
    return text.replace('.', toLocaleDigit('.'));
}

const UNIT_TEXTS = {km: 'common.kilometers', mi: 'common.miles'} as const;

export function getUnitTranslationKey(unit: string | undefined) {
    return unit === 'km' || unit === 'mi' ? UNIT_TEXTS[unit] : undefined;
}
