import type {en} from './en';
import type {enForVisitors} from './en/forVisitors';
import type {Markup} from './Markup';

/** A wording for one plural category; a function gets the count. */
type PluralWording = string | ((count: number) => string);

/** The wordings of a plural entry. Categories that are left out fall back to `other`. */
type PluralForm = Partial<Record<Intl.LDMLPluralRule, PluralWording>> & {other: PluralWording};

/** What another language has to offer for an entry of the English table. */
type SameShape<Entry> = Entry extends string
    ? string
    : Entry extends (...params: infer Params) => infer Result
      ? (...params: Params) => Result extends string ? string : PluralForm
      : {[Key in keyof Entry]: SameShape<Entry[Key]>};

/** One language's texts. Each section's file ends in `satisfies TranslationTable['section']`. */
type TranslationTable = SameShape<typeof en>;

/** The sections that every language brings along for people who are not signed in. */
type VisitorTexts = Pick<TranslationTable, keyof typeof enForVisitors>;

type PathsOf<Entry, Prefix extends string = ''> = {
    [Key in keyof Entry & string]: Entry[Key] extends string | ((...params: never[]) => unknown)
        ? `${Prefix}${Key}`
        : PathsOf<Entry[Key], `${Prefix}${Key}.`>;
}[keyof Entry & string];

/** The dotted key of a text, such as `common.save`. */
type TranslationPath = PathsOf<typeof en>;

type PlainPathsOf<Entry, Prefix extends string = ''> = {
    [Key in keyof Entry & string]: Entry[Key] extends string
        ? `${Prefix}${Key}`
        : Entry[Key] extends (...params: never[]) => unknown
          ? never
          : PlainPathsOf<Entry[Key], `${Prefix}${Key}.`>;
}[keyof Entry & string];

/** The key of a text without parameters, for components that are given a key and not the text. */
type PlainTranslationPath = PlainPathsOf<typeof en>;

type EntryAt<Entry, Path extends string> = Path extends `${infer Key}.${infer Rest}`
    ? Key extends keyof Entry
        ? EntryAt<Entry[Key], Rest>
        : never
    : Path extends keyof Entry
      ? Entry[Path]
      : never;

type ParametersOf<Entry> = Entry extends (...params: infer Params) => infer Result
    ? Result extends string
        ? Params
        : Params extends [infer Record]
          ? [params: Record & {count: number}]
          : [params: {count: number}]
    : [];

/** What `translate` takes after the key: nothing, or one record of named parameters. */
type TranslationParameters<Path extends TranslationPath> = Path extends TranslationPath ? ParametersOf<EntryAt<typeof en, Path>> : never;

type OrMarkup<Record> = {[Name in keyof Record]: string extends Record[Name] ? Record[Name] | Markup : Record[Name]};
type WithMarkup<Params extends unknown[]> = {[Index in keyof Params]: OrMarkup<Params[Index]>};

/** The same for `translateHTML`, where a text may also be ready markup. */
type HTMLParameters<Path extends TranslationPath> = WithMarkup<TranslationParameters<Path>>;

export type {
    HTMLParameters,
    PlainTranslationPath,
    PluralForm,
    PluralWording,
    TranslationParameters,
    TranslationPath,
    TranslationTable,
    VisitorTexts,
};
