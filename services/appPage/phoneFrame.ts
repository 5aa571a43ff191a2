/*
 * Shows the app inside a drawn phone when the window is too wide for it. `phoneRedirect` sends a
 * wide top-level window to /phone with the app's own address behind the hash, and `phonePage`
 * reads that hash and loads the address into its iframe. Inside the frame `self` isn't `top`, so
 * the redirect doesn't run again. Both are strings built once, when the module loads.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';

const PHONE_WIDTH = 375;
/**
 * Also sets the scale in `fit`: the 44 added there covers the two 10px borders and 12px of air
 * above and below. A window 856 high shows the full size, one 428 high shows half.
 */
const PHONE_HEIGHT = 812;
/** Windows up to this width count as phones. */
const WIDEST_PHONE = 500;

/**
 * Runs first in the app's page. The app fixes its scale to the window when it loads, so a wide window shows it inside a
 * phone of its own instead. That frame is notified of each new page here, since its load event would wait for the
 * pictures.
 */
export const phoneRedirect = `if(self===top&&innerWidth>${WIDEST_PHONE}){location.replace('/phone#'+location.pathname+location.search+location.hash)}frameElement?.dispatchEvent(new Event('apppage'))`;

/**
 * Read once at load, so a missing file fails the import. It goes unescaped into a script element,
 * which a closing script tag in the text would end early.
 */
const mouseDrag = readFileSync(path.join(__dirname, 'mouseDrag.js'), 'utf8');

/**
 * '/phone#/a?b=1' loads '/a?b=1'; a hash that doesn't start with '#/' loads '/'. The origin put in
 * front keeps '#//x' on this server. `replaceState` fires no hashchange and `show` skips an
 * address already shown, so frame and hash don't chase each other.
 */
export const phonePage = `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Tarnel</title>
<style>
  html { height: 100%; background: #14110e radial-gradient(ellipse 60% 45% at 50% 108%, #5b2410 0, #14110e 100%) no-repeat fixed; }
  body { margin: 0; height: 100%; overflow: hidden; }
  .phone { position: absolute; left: 50%; top: 50%; width: ${PHONE_WIDTH}px; height: ${PHONE_HEIGHT}px; border: 10px solid #0b0908; border-radius: 46px;
    overflow: hidden; background: #2f2822; box-shadow: 0 0 0 1px #927c55, 0 0 0 2px #2b231a; }
  iframe { width: 100%; height: 100%; border: 0; display: block; }
  .bar { position: absolute; inset: 0 0 auto; height: 44px; padding: 0 26px 0 30px; display: flex; align-items: center;
    justify-content: space-between; pointer-events: none; color: #e9dfc9; font: 600 15px system-ui, sans-serif; }
</style>
<div class="phone">
  <iframe title="Tarnel" allow="clipboard-read; clipboard-write; fullscreen; autoplay"></iframe>
  <div class="bar"><span id="time"></span>
    <svg width="64" height="13" fill="#e9dfc9"><path d="M0 9h3v4H0zM4.6 6h3v7h-3zM9.2 3h3v10h-3zM13.8 0h3v13h-3z"/><path d="M27.5 13l-2.3-2.6a3.4 3.4 0 0 1 4.6 0zM23.700 8.700a5.600 5.600 0 0 1 7.600 0l1.300-1.500a7.600 7.600 0 0 0-10.200 0zM20.900 5.500a9.900 9.900 0 0 1 13.200 0l1.300-1.500a11.900 11.900 0 0 0-15.800 0z"/><rect x="38.5" y=".5" width="22" height="12" rx="3" fill="none" stroke="#e9dfc9" opacity=".5"/><rect x="40" y="2" width="16" height="9" rx="1.6"/><rect x="61.5" y="4" width="2" height="5" rx="1" opacity=".5"/></svg>
  </div>
</div>
<script>${mouseDrag}</script>
<script>
  const frame = document.querySelector('iframe');
  const asked = () => (location.hash.startsWith('#/') ? location.hash.slice(1) : '/');
  const shown = () => frame.contentDocument?.URL.split(location.origin)[1];
  const show = () => { if (asked() !== shown()) frame.src = location.origin + asked(); };
  show(); addEventListener('hashchange', show);
  // The address follows the app, so that a reload or a copied link leads to the same screen.
  frame.onload = () => frame.contentWindow.navigation?.addEventListener('currententrychange', () => history.replaceState(null, '', '#' + shown()));
  const tick = () => { document.getElementById('time').textContent = new Date().toTimeString().slice(0, 5); };
  tick(); setInterval(tick, 5000);
  // A low window shows a smaller phone; the app inside keeps its size.
  const fit = () => { document.querySelector('.phone').style.transform = 'translate(-50%, -50%) scale(' + Math.min(1, innerHeight / ${PHONE_HEIGHT + 44}) + ')'; };
  fit(); addEventListener('resize', fit);
</script>
`;
