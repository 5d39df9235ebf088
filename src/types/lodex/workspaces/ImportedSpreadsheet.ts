/** The file that is being imported, one at a time. */
export interface ImportedSpreadsheet {
    /** The cells, column by column. */
    data?: string[][] | null;
    /** The cells as amounts, of those columns where they differ from what is shown; by the column's index. */
    amounts?: Record<string, string[]> | null;
    /** What each column holds, by its index. */
    columns?: Record<string, string> | null;
    /** The first row holds titles; absent counts as true. */
    containsHeader?: boolean;
    fileURI?: string;
    fileType?: string;
    fileName?: string;
    isImportingMultiLevelTags?: boolean;
    isImportingIndependentMultiLevelTags?: boolean;
    /** Each column of tags has one of ledger codes beside it. */
    isGLAdjacent?: boolean;
    shouldFinalModalBeOpened?: boolean;
    /** Translation keys of the closing dialog, and the file that it is about. */
    importFinalModal?: {titleKey: string; promptKey: string; promptKeyParams?: Record<string, string | number>; fileURI?: string} | null;
}

/** A row of a sheet of members. What it leaves empty stays as it is. */
export interface ImportedMember {
    email: string;
    role?: string;
    submitsTo?: string;
    forwardsTo?: string;
}
