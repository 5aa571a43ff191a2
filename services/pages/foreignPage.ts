import { bridgeButtons, bridgeScript } from './bridgeScript';
import { page } from './page';

/** A third-party page: it requests the same data and must get none of it. */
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
