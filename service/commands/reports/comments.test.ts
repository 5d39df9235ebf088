// @vitest-environment node
import {expect, test} from 'vitest';
import {startService} from '../../index';
import {messageOf} from '../../chats/chats';
import {fieldsAt} from '../../store/records';
import {TestClient} from '../../TestClient';

const ROOM = '4100000000000002';

test('a drawing without a size of its own gets the one that browsers draw it in', async () => {
    const service = await startService({quiet: true});
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const sizes = ['viewBox="0 0 10 20"', 'viewBox="0 0 10 20" width="100%"', 'viewBox="0 0 10 20" width="40"', 'width="8" height="9"'];
    for (const [index, attributes] of sizes.entries()) {
        const file = new File([`<svg xmlns="http://www.w3.org/2000/svg" ${attributes}></svg>`], 'a.svg', {type: 'image/svg+xml'});
        await ilse.send('AddAttachment', {reportID: ROOM, reportActionID: String(901 + index), file});
    }
    const shown = sizes.map((_size, index) => {
        const action = fieldsAt(service.world.shared(`reportActions_${ROOM}`), String(901 + index));
        return [...String(messageOf(action).html).matchAll(/data-tallivo-(?:width|height)="(\d+)"/g)].map(([, size]) => Number(size));
    });
    await service.stop();
    expect(shown).toEqual([
        [75, 150],
        [75, 150],
        [40, 80],
        [8, 9],
    ]);
});
