import {isRecord} from './values';

/** The members of one family by the value of one of their fields. A change of a member costs only the groups that it leaves and joins. */
export class FieldIndex {
    private readonly groups = new Map<unknown, Map<string, unknown>>();
    private readonly groupOfKey = new Map<string, unknown>();

    constructor(private readonly field: string) {}

    /** Takes note of a member's new value; of its end when there is none. Gives the field's value before and after. */
    note(key: string, member: unknown): [before: unknown, after: unknown] {
        const [before, after] = [this.groupOfKey.get(key), isRecord(member) ? member[this.field] : undefined];
        if (before !== after) {
            this.groups.get(before)?.delete(key);
        }
        if (after === undefined) {
            this.groupOfKey.delete(key);
            return [before, after];
        }
        this.groupOfKey.set(key, after);
        this.groups.set(after, (this.groups.get(after) ?? new Map()).set(key, member));
        return [before, after];
    }

    list(value: unknown): unknown[] {
        return [...(this.groups.get(value)?.values() ?? [])];
    }
}
