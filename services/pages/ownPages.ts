import { pictureUrl } from '../media/catalog';
import { timelineItem } from '../world/posts';
import type { World } from '../world/types';
import { bridgeButtons, bridgeScript } from './bridgeScript';
import { escapeHtml, page } from './page';

/** Short texts: [title, paragraphs with an optional heading before "|"]. */
const TEXTS: Record<string, [string, string[]]> = {
  versions: [
    '版本历史',
    [
      '1.0.0|烬月赛季主题上线，社区支持视频动态。',
      '0.9.6|配装详情可以一键存入游戏。',
      '0.9.2|修复霜喉峡谷战绩显示为空的问题。',
    ],
  ],
  calendar: [
    '赛季日历',
    [
      '六月十一日 · 前夜祭|发布首条动态，领取余烬宝匣。修道院的烛火彻夜不熄。',
      '六月十八日 · 烬月升起|上午十点开启新赛季，新秘境“第二王座”同时开放。',
      '六月二十一日 · 工会战|第七季首轮，每周六晚八点，为期四周。',
      '七月二日 · 配装大赛|晒出你的流派，得票最高的十套将收入图鉴。',
      '七月十六日 · 战歌之巅|各服前十六名争夺赛季冠冕。',
    ],
  ],
  agreement: [
    '用户协议与隐私政策',
    [
      '使用范围|Tarnel为Vorhal Zanthe玩家提供资讯、社区与战绩服务。',
      '社区守则|请尊重其他旅人。不发布广告、辱骂、剧透未上线内容。',
      '账号安全|请妥善保管通行证，我们不会向你索要密码。',
    ],
  ],
  privacy: [
    '隐私政策',
    [
      '我们收集什么|账号、设备型号与你主动发布的内容。',
      '你的权利|可随时查看、更正或删除个人信息。',
    ],
  ],
  'children-privacy': ['儿童隐私保护指引', ['未满十四周岁的玩家，请在监护人陪同下阅读并使用。']],
  'third-party': ['第三方服务共享清单', ['微信、微博、QQ|仅在你主动分享时使用。']],
  'customer-service': [
    '联系客服',
    ['服务时间|每天 9:00 至 21:00', '账号问题请准备好角色编号与服务器名称。'],
  ],
  feedback: ['问题反馈', ['请描述你遇到的问题，附上截图能让我们更快找到原因。']],
  filing: ['备案信息查询', ['浙ICP备00000000号-1A|Tarnel，移动应用。']],
  store: ['Tarnel', ['当前版本 1.0.0，可在此下载更新。']],
  game: ['启动游戏', ['正在唤起Vorhal Zanthe……若没有反应，请先安装游戏。']],
  community: ['Tarnel广场', ['在应用中查看完整社区内容。']],
  'new-user': ['好友邀请', ['下载Tarnel，在“福利”的邀请活动中输入好友的邀请码。']],
  invite: ['词条共创', ['你的好友邀请你一起写下新赛季的词条。打开应用，投出你的一票。']],
};

function textPage([title, parts]: [string, string[]]): string {
  const body = parts.map((part) => {
    const [heading, text] = part.includes('|') ? part.split('|') : ['', part];
    return `${heading && `<h2>${heading}</h2>`}<p>${text}</p>`;
  });
  return page(title, `<h1>${title}</h1><div class="rule"></div>${body.join('')}`);
}

/** The landing page of a shared link for users without the app. */
function landingPage(world: World, id: string): string {
  const post = world.posts.get(id);
  if (!post) return textPage(['内容已消失', ['这条动态可能已被作者删除。']]);
  const { user, media_url, content, category } = timelineItem(world, post);
  const section = category === 'information' ? 'article' : 'community';
  const picture = media_url[0]?.extra?.videoCover ?? media_url[0]?.url;
  return page(
    `${user.name}的动态`,
    `<div class="card"><img alt="" src="${user.icon}"><span><b>${escapeHtml(user.name)}</b></span></div>
    <p>${escapeHtml(content)}</p>
    ${picture ? `<img alt="" style="width:100%" src="${picture}">` : ''}
    <p><a class="button" href="vor://page/${section}/detail/${encodeURIComponent(id)}">在Tarnel中打开</a></p>`,
  );
}

const activityPage = (world: World) =>
  page(
    '烬月前夜祭',
    `<img class="banner" alt="" src="${pictureUrl(world.baseUrl, 'banner', 'ember-moon')}">
    <h1>烬月前夜祭</h1><p id="hello"></p><div class="rule"></div>
    <p>六月十八日，烬月升起。在社区发布第一条动态，即可领取余烬宝匣。</p>
    ${bridgeButtons}
    <p><a href="vor://page/community/create">去发布动态</a></p>
    ${bridgeScript}`,
  );

/** First-party web pages. */
export function ownPage(world: World, url: URL): string {
  const name = url.pathname.split('/')[2];
  if (name === 'own') return activityPage(world);
  if (name === 'share-landing') return landingPage(world, url.searchParams.get('id') ?? '');
  return textPage(TEXTS[name] ?? ['页面走丢了', ['渡鸦没有找到这一页。']]);
}
