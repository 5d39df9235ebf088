/** A form, for tests, that has every field for which a handler asks. */
export class ObligingForm<Value> extends Map<string, Value> {
    constructor(private readonly valueFor: (field: string) => Value | undefined) {
        super();
    }

    override get(field: string) {
        const value = super.get(field) ?? this.valueFor(field);
        if (value !== undefined) {
            this.set(field, value);
        }
        return value;
    }
}
