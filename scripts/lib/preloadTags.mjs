import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/** The lazily loaded screens that every ordinary start shows. */
const HOME = ['DrawerScreen', 'ArticleScreen'];
const SCRIPTS = '_expo/static/js/web';

/** Has the exported page request the home's chunks beside the entry, before any script has run. */
export function addPreloadTags(folder) {
  const chunks = readdirSync(path.join(folder, SCRIPTS));
  const tags = HOME.map((screen) => {
    const chunk = chunks.find((name) => name.startsWith(`${screen}-`) && name.endsWith('.js'));
    if (!chunk) throw new Error(`The export has no chunk for ${screen}.`);
    return `<link rel="preload" as="script" href="/${SCRIPTS}/${chunk}">`;
  });
  const page = path.join(folder, 'index.html');
  writeFileSync(page, readFileSync(page, 'utf8').replace('</body>', `${tags.join('')}</body>`));
}
