/** A picked file on its way to the service. */
export type FileObject = File & {
    /** Where this device finds the file; an object URL that its owner releases. */
    uri?: string;
    width?: number;
    height?: number;
};

/** What is known of a file; some come from other programs or from the store, without contents. */
export interface FileRecord {
    name?: string;
    size?: number;
    type?: string;
    uri?: string;
}
