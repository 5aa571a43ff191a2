import { loginTicket } from '../app/account';
import { pictureUrl } from '../media/catalog';
import type { Player, World } from '../world/types';
import { escapeHtml, page } from './page';

const STYLE = `<style>
  body { min-height: 100vh; padding-top: 84px; display: flex; flex-direction: column; }
  html { background: #2f2822 radial-gradient(ellipse 80% 34% at 50% 104%, rgba(168, 67, 26, .55), transparent) no-repeat fixed; }
  .close { position: fixed; top: 48px; right: 12px; width: 44px; min-height: 44px; padding: 0; border: 0; background: none; color: #a69873; font-size: 22px; line-height: 44px; }
  .agree { margin-top: auto; padding-top: 24px; font-size: 12px; text-align: center; }
</style>`;

function card(world: World, { aid, profile, login }: Player): string {
  const icon = profile.headurl || pictureUrl(world.baseUrl, 'avatar', 'hood-ash');
  return `<button class="card" data-account="${aid}" data-ticket="${escapeHtml(loginTicket(aid))}">
    <img alt="" src="${icon}">
    <span><b>${escapeHtml(profile.nickname)}</b><small>${login?.phone}</small><small>${login?.note}</small></span>
  </button>`;
}

/** The account login page shown over the app; it posts the result back as a message. */
function loginPage(world: World): string {
  const accounts = [...world.players.values()].filter(({ login }) => login);
  return page(
    'Corvane通行证',
    `${STYLE}
    <button class="close" aria-label="关闭">✕</button>
    <h1>Corvane通行证</h1>
    <p>选择一个账号，登录Tarnel</p>
    <div class="rule"></div>
    ${accounts.map((player) => card(world, player)).join('')}
    <p class="agree">登录即表示同意 <a href="/pages/agreement" target="_blank">用户协议</a> 与 <a href="/pages/privacy" target="_blank">隐私政策</a></p>
    <script>
      const tell = (message) => (parent === self ? opener : parent)?.postMessage(message, '*');
      document.querySelector('.close').onclick = () => tell({ type: 'close' });
      document.querySelectorAll('[data-ticket]').forEach((card) => {
        card.onclick = () => tell({ type: 'login', sauth_json: card.dataset.ticket });
      });
    </script>`,
  );
}

const personalInfoPage = () =>
  page(
    '个人信息收集清单',
    `<h1>个人信息收集清单</h1><div class="rule"></div>
    <h2>账号信息</h2><p>手机号或邮箱，用于登录与找回账号。</p>
    <h2>设备信息</h2><p>设备型号、系统版本，用于排查故障。</p>
    <h2>社区内容</h2><p>你发布的动态、评论与图片，用于在社区展示。</p>`,
  );

const centerPage = () =>
  page(
    '账号中心',
    `<h1>账号中心</h1><div class="rule"></div>
    <p>在这里修改密码、更换绑定手机，或查看最近的登录设备。</p>
    <h2>最近登录</h2><p>今天 · 浙江 · 本设备</p>`,
  );

export function accountPage(world: World, path: string): string {
  if (path.endsWith('/personal-info')) return personalInfoPage();
  if (path.endsWith('/center')) return centerPage();
  return loginPage(world);
}
