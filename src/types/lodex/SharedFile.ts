/** A file or text that another program handed over. */
export interface SharedFile {
    /** The text itself, or where the file lies. */
    content?: string;
    uri?: string;
    name?: string;
    mimeType?: string;
    type?: string;
    size?: number;
}
