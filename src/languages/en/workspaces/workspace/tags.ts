/*
 * Holds the English text for managing tags in a workspace: adding, editing, requiring, deleting
 * and importing them, in single or multi-level lists. Most entries are fixed strings; those that
 * need a link, a name or a count are functions that return finished text. Some results carry
 * HTML-like tags such as muted-text, so they need a renderer that understands them, while
 * importedTagsMessage marks emphasis with asterisks instead. Fixed help links come from CONST, and
 * links that depend on the workspace are passed in by the caller.
 */
import CONST from '@src/constants/CONST';

/**
 * The numbered prompts in the two warning groups are pieces of one message. They must be joined in
 * order with nothing between them, since each piece after the first brings its own leading space:
 * prompt2 to prompt4 give " The existing tags will be overridden, but you can download a backup
 * first."
 */
export const tags = {
    addTag: 'Add tag',
    approverDescription: 'Approver',
    cannotDeleteOrDisableAllTags: {
        description: 'At least one tag must remain enabled because your workspace requires tags.',
        title: 'Cannot delete or disable all tags',
    },
    cannotMakeAllTagsOptional: {
        description: 'At least one tag must remain required because your workspace settings require tags.',
        title: 'Cannot make all tags optional',
    },
    cannotMakeTagListRequired: {
        description: 'You can only make a tag list required if your policy has multiple tag levels configured.',
        title: 'Cannot make tag list required',
    },
    configureMultiLevelTags: 'Configure your list of tags for multi-level tagging.',
    customTagName: 'Custom tag name',
    deleteFailureMessage: 'An error occurred while deleting the tag, please try again',
    deleteTag: 'Delete tag',
    deleteTagConfirmation: 'Are you sure that you want to delete this tag?',
    deleteTags: 'Delete tags',
    deleteTagsConfirmation: 'Are you sure that you want to delete these tags?',
    // Carries two links from different sources: the help page comes from CONST, and the reimport
    // link must be supplied by the caller.
    dependentMultiLevelTagsSubtitle: ({importSpreadsheetLink}: {importSpreadsheetLink: string}) =>
        `<muted-text>You are using <a href="${CONST.IMPORT_TAGS_TALLIVO_URL_DEPENDENT_TAGS}">dependent tags</a>. You can <a href="${importSpreadsheetLink}">reimport a spreadsheet</a> to update your tags.</muted-text>`,
    disableTag: 'Disable tag',
    disableTags: 'Disable tags',
    editTag: 'Edit tag',
    editTags: 'Edit tags',
    emptyTags: {
        subtitle: 'Add a tag to track projects, locations, departments, and more.',
        // Marked-up counterpart of subtitle, with a help link added; plain subtitle has no tags
        // and can be shown as it is.
        subtitleHTML: () =>
            `<muted-text><centered-text>Add tags to track projects, locations, departments, and more. <a href="${CONST.IMPORT_TAGS_TALLIVO_URL}">Learn more</a> about formatting tag files for import.</centered-text></muted-text>`,
        // Meant for tags that come from an accounting connection, so it points to the accounting
        // page instead of offering to add tags.
        subtitleWithAccounting: ({accountingPageURL}: {accountingPageURL: string}) =>
            `<muted-text><centered-text>Your tags are currently importing from an accounting connection. Head over to <a href="${accountingPageURL}">accounting</a> to make any changes.</centered-text></muted-text>`,
        title: "You haven't created any tags",
    },
    enableTag: 'Enable tag',
    enableTags: 'Enable tags',
    existingTagError: 'A tag with this name already exists',
    findTag: 'Find tag',
    genericFailureMessage: 'An error occurred while updating the tag, please try again',
    glCode: 'GL code',
    importMultiLevelTags: {
        firstRowTitle: 'The first row is the title for each tag list',
        glAdjacentColumn: 'There is a GL code in the adjacent column',
        independentTags: 'These are independent tags',
    },
    importMultiLevelTagsSupportingText: "Here's a preview of your tags. If everything looks good, click below to import them.",
    importTags: 'Import tags',
    importTagsSupportingText: 'Code your expenses with one type of tag or many.',
    // connectionName becomes part of the link text: "Xero" gives a link reading "Xero settings".
    importedFromAccountingSoftware: ({connectionName, settingsLink}: {connectionName: string; settingsLink: string}) =>
        `The tags below are imported from your <a href="${settingsLink}">${connectionName} settings</a>.`,
    // columnCounts is text, so a number has to be converted before the call; "3" gives "We found
    // *3 columns* in your spreadsheet."
    importedTagsMessage: ({columnCounts}: {columnCounts: string}) =>
        `We found *${columnCounts} columns* in your spreadsheet. Select *Name* next to the column that contains tags names. You can also select *Enabled* next to the column that sets tags status.`,
    invalidTagNameError: 'Tag name cannot be 0. Please choose a different value.',
    notRequireTags: 'Don’t require',
    overrideMultiTagWarning: {
        prompt1: 'Are you sure?',
        prompt2: ' The existing tags will be overridden, but you can',
        prompt3: ' download a backup',
        prompt4: ' first.',
        title: 'Import tags',
    },
    requireTag: 'Require tag',
    requireTags: 'Require tags',
    requiresTag: 'Members must tag all expenses',
    subtitle: 'Tags add more detailed ways to classify costs.',
    switchSingleToMultiLevelTagWarning: {
        prompt1: 'Switching tag levels will erase all current tags.',
        prompt2: ' We suggest you first',
        prompt3: ' download a backup',
        prompt4: ' by exporting your tags.',
        prompt5: ' Learn more',
        prompt6: ' about tag levels.',
        title: 'Switch Tag Levels',
    },
    // Returns both plural forms and leaves the choice to the caller. The singular is a finished
    // string, while other is a function still waiting for the count, so other(3) gives "3 Tags".
    tagCount: () => ({one: '1 Tag', other: (count: number) => `${count} Tags`}),
    tagLevel: {
        multiLevel: 'Multi-level tags',
        singleLevel: 'Single level of tags',
    },
    tagName: 'Tag name',
    tagRequiredError: 'Tag name is required',
    tagRules: 'Tag rules',
    trackBillable: 'Track billable expenses',
    updateGLCodeFailureMessage: 'An error occurred while updating the GL code, please try again',
};
