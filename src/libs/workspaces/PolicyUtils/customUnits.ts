import CONST from '@src/constants/CONST';
import type {CustomUnit} from '@src/types/lodex/Policy';
import type {MaybePolicy} from './MaybePolicy';

const findUnit =
    (name: string) =>
    (policy: MaybePolicy): CustomUnit | undefined =>
        Object.values(policy?.customUnits ?? {}).find((unit) => unit.name === name);

export const getDistanceRateCustomUnit = findUnit(CONST.CUSTOM_UNITS.NAME_DISTANCE);
export const getPerDiemCustomUnit = findUnit(CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL);
