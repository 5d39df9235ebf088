export interface StoredLog {
    time: string | Date;
    level: 'INFO' | 'ERROR' | 'RESULT' | 'DEBUG';
    /** JSON texts arrive parsed. */
    message: unknown;
    extraData: unknown;
}
