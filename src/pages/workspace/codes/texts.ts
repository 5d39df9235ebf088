/*
 * Gathers the translation keys in which categories and tags differ, so that shared code can serve
 * both. The two objects have the same shape and hold keys, not words: whoever uses them translates
 * them. The tag pages read tagTexts directly and also pass it to CodesPage and wordActions.
 */
import type {PlainTranslationPath} from '@src/languages/types';

/** For one and for several. */
type Forms = readonly [one: PlainTranslationPath, several: PlainTranslationPath];

/** Keys of what a table of categories or tags says. */
export interface CodeTexts {
    title: PlainTranslationPath;
    subtitle: PlainTranslationPath;
    find: PlainTranslationPath;
    add: PlainTranslationPath;
    /**
     * Both places of the pair have the same type, so swapped keys would compile and show the wrong
     * form.
     */
    delete: Forms;
    deletePrompt: Forms;
    disable: Forms;
    enable: Forms;
    emptyTitle: PlainTranslationPath;
    emptySubtitle: PlainTranslationPath;
    keepOneTitle: PlainTranslationPath;
    keepOnePrompt: PlainTranslationPath;
    /**
     * For tags, this labels the switch in the workspace settings that makes a tag required.
     */
    isRequired: PlainTranslationPath;
    /**
     * The type allows exactly two keys, one for categories and one for tags; any other translation
     * key is a type error.
     */
    imported: `workspace.${'categories' | 'tags'}.importedFromAccountingSoftware`;
    /**
     * The middle parts vary together, so workspace.tags.emptyTags.subtitleWithAccounting fits, but
     * tags combined with emptyCategories does not.
     */
    emptyWithAccounting: `workspace.${'categories.emptyCategories' | 'tags.emptyTags'}.subtitleWithAccounting`;
    /**
     * Names a picture and is not a translation key, so it must not be passed to translate.
     */
    picture: 'FolderOpen' | 'Tag';
}

/**
 * The declared type makes the compiler demand every field, so a field added to CodeTexts must be
 * filled in here and in tagTexts.
 */
export const categoryTexts: CodeTexts = {
    title: 'workspace.common.categories',
    subtitle: 'workspace.categories.subtitle',
    find: 'workspace.categories.findCategory',
    add: 'workspace.categories.addCategory',
    delete: ['workspace.categories.deleteCategory', 'workspace.categories.deleteCategories'],
    deletePrompt: ['workspace.categories.deleteCategoryPrompt', 'workspace.categories.deleteCategoriesPrompt'],
    disable: ['workspace.categories.disableCategory', 'workspace.categories.disableCategories'],
    enable: ['workspace.categories.enableCategory', 'workspace.categories.enableCategories'],
    emptyTitle: 'workspace.categories.emptyCategories.title',
    emptySubtitle: 'workspace.categories.emptyCategories.subtitle',
    keepOneTitle: 'workspace.categories.cannotDeleteOrDisableAllCategories.title',
    keepOnePrompt: 'workspace.categories.cannotDeleteOrDisableAllCategories.description',
    isRequired: 'workspace.categories.requiresCategory',
    imported: 'workspace.categories.importedFromAccountingSoftware',
    emptyWithAccounting: 'workspace.categories.emptyCategories.subtitleWithAccounting',
    picture: 'FolderOpen',
};

/**
 * The title serves TagListsPage twice, as the page title and as the heading of the count column,
 * so another key changes both.
 */
export const tagTexts: CodeTexts = {
    title: 'workspace.common.tags',
    subtitle: 'workspace.tags.subtitle',
    find: 'workspace.tags.findTag',
    add: 'workspace.tags.addTag',
    delete: ['workspace.tags.deleteTag', 'workspace.tags.deleteTags'],
    deletePrompt: ['workspace.tags.deleteTagConfirmation', 'workspace.tags.deleteTagsConfirmation'],
    disable: ['workspace.tags.disableTag', 'workspace.tags.disableTags'],
    enable: ['workspace.tags.enableTag', 'workspace.tags.enableTags'],
    emptyTitle: 'workspace.tags.emptyTags.title',
    emptySubtitle: 'workspace.tags.emptyTags.subtitle',
    keepOneTitle: 'workspace.tags.cannotDeleteOrDisableAllTags.title',
    keepOnePrompt: 'workspace.tags.cannotDeleteOrDisableAllTags.description',
    isRequired: 'workspace.tags.requiresTag',
    imported: 'workspace.tags.importedFromAccountingSoftware',
    emptyWithAccounting: 'workspace.tags.emptyTags.subtitleWithAccounting',
    picture: 'Tag',
};
