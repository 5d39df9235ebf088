import Log from '@src/libs/diagnostics/Log';
import {RenameCardIsVirtual} from './RenameCardIsVirtual';
import {RenameReceiptFilename} from './RenameReceiptFilename';

/** Brings records that earlier versions have stored into today's form. A step that fails tries again at the next start. */
export async function migrateLodex(): Promise<void> {
    for (const migrate of [RenameCardIsVirtual, RenameReceiptFilename]) {
        try {
            await migrate();
        } catch (error) {
            Log.alert('[Migrate Lodex] A migration failed', {migration: migrate.name, error});
        }
    }
}
