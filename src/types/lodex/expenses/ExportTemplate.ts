/** A layout in which reports can be exported. */
export interface ExportTemplate {
    name: string;
    templateName?: string;
    type?: 'integrations' | 'in-app';
    description?: string;
    policyID?: string;
}
