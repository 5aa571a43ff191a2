import { bridgeButtons, bridgeScript } from './bridgeScript';
import { page } from './page';

/** A page of somebody else: it asks for the same things and must get none of them. */
export function foreignPage(ownOrigin: string): string {
  return page(
    '渡鸦驿站',
    `<h1>渡鸦驿站</h1>
    <p>玩家自建的资料站，与官方无关。</p>
    <div class="rule"></div>
    <p id="hello"></p>
    ${bridgeButtons}
    <p><a href="vor://page/community/create">写一条动态</a> · <a href="${ownOrigin}/pages/own">去官方活动页</a></p>
    ${bridgeScript}`,
  );
}
