const PHONE_WIDTH = 375;
const PHONE_HEIGHT = 812;
/** Windows up to this width count as phones. */
const WIDEST_PHONE = 500;

/**
 * Runs first in the app's page. The app fixes its scale to the window when it loads, so a wide
 * window shows it inside a phone of its own instead.
 */
export const phoneRedirect = `if(self===top&&innerWidth>${WIDEST_PHONE}&&!/[?&]wide\\b/.test(location.search)){location.replace('/phone#'+location.pathname+location.search+location.hash)}`;

export const phonePage = `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Tarnel</title>
<style>
  html { height: 100%; background: #14110e radial-gradient(ellipse 60% 45% at 50% 108%, #5b2410 0, #14110e 100%) no-repeat; }
  body { margin: 0; min-height: 100%; display: grid; place-items: center; }
  .phone { position: relative; width: ${PHONE_WIDTH}px; height: ${PHONE_HEIGHT}px; border: 10px solid #0b0908; border-radius: 46px;
    overflow: hidden; background: #2f2822; box-shadow: 0 0 0 1px #927c55, 0 0 0 2px #2b231a; margin: 16px; }
  iframe { width: 100%; height: 100%; border: 0; display: block; }
  .bar { position: absolute; inset: 0 0 auto; height: 44px; padding: 0 26px 0 30px; display: flex; align-items: center;
    justify-content: space-between; pointer-events: none; color: #e9dfc9; font: 600 15px system-ui, sans-serif; }
</style>
<div class="phone">
  <iframe title="Tarnel" allow="clipboard-read; clipboard-write; fullscreen; autoplay"></iframe>
  <div class="bar"><span id="time"></span>
    <svg width="64" height="13" fill="#e9dfc9"><path d="M0 9h3v4H0zM5 6h3v7H5zM10 3h3v10h-3zM15 0h3v13h-3z"/><rect x="38.5" y=".5" width="22" height="12" rx="3" fill="none" stroke="#e9dfc9" opacity=".5"/><rect x="40" y="2" width="16" height="9" rx="1.6"/><rect x="61.5" y="4" width="2" height="5" rx="1" opacity=".5"/></svg>
  </div>
</div>
<script>
  const frame = document.querySelector('iframe');
  frame.src = location.hash.slice(1) || '/';
  const tick = () => { document.getElementById('time').textContent = new Date().toTimeString().slice(0, 5); };
  tick(); setInterval(tick, 5000);
  addEventListener('hashchange', () => { frame.src = location.hash.slice(1) || '/'; });
</script>
`;
