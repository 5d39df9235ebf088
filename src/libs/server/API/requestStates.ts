import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import type {ChangeOf, LodexKey, RecordOf} from '@lodex';
import type {LodexData} from '@src/types/lodex/Request';

type States<Change> = Partial<Record<'optimistic' | 'success' | 'failure' | 'final', Change | null>>;

/** The lists of a command that changes nothing ahead of its answer, and only tells on one record how it stands. */
export function requestStates<Key extends LodexKey>(key: Key, states: States<ChangeOf<RecordOf<Key>>>): LodexData {
    const merge = (value: unknown) => (value === undefined ? [] : [{lodexMethod: LODEX_METHOD.MERGE, key, value}]);
    return {
        optimisticData: merge(states.optimistic),
        successData: merge(states.success),
        failureData: merge(states.failure),
        finallyData: merge(states.final),
    };
}
