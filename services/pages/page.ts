const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** Text that came from a player's record or an address. */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => ENTITIES[sign]);

const STYLE = `
  * { box-sizing: border-box; -webkit-tap-highlight-color: transparent; }
  html { background: #2f2822; color: #d8caad; font: 15px/1.6 'Noto Serif SC', 'Noto Serif CJK SC', 'Songti SC', serif; }
  body { margin: 0; padding: 22px 18px 40px; max-width: 520px; margin-inline: auto; }
  h1 { font-size: 20px; font-weight: 600; color: #f4b66e; margin: 0 0 4px; }
  h2 { font-size: 16px; font-weight: 600; color: #d9ba83; margin: 24px 0 6px; }
  p, li { color: #a69873; margin: 6px 0; } ul, ol { padding-left: 20px; }
  a { color: #d9ba83; }
  .rule { height: 8px; margin: 10px 0 16px; background: linear-gradient(#927c55, #927c55) center / 100% .7px no-repeat; position: relative; }
  .rule::after { content: ''; position: absolute; left: 50%; top: 50%; width: 6px; height: 6px; background: #f0ce92; transform: translate(-50%, -50%) rotate(45deg); }
  button, .button { font: inherit; color: #faeeba; min-height: 44px; padding: 0 18px; border: 1px solid #a27a48; cursor: pointer; display: inline-block; line-height: 42px;
    background: radial-gradient(ellipse 60% 80% at 50% 110%, #a8431a, transparent), #3a2317; text-decoration: none; border-radius: 2px; }
  button:active, .card:active { opacity: .6; }
  button.quiet { background: none; color: #a69873; border-color: #55452f; }
  .card { display: flex; gap: 14px; align-items: center; width: 100%; text-align: left; padding: 12px 14px; margin: 0 0 12px; background: #29231d; border: 1px solid #55452f; border-top-color: #927c55; line-height: 1.4; }
  .card img { width: 52px; height: 52px; border-radius: 50%; border: 2px solid #927c55; background: #1d1a16; flex: none; object-fit: cover; }
  .card b { font-weight: 600; color: #d8caad; font-size: 16px; display: block; } .card small { color: #a69873; font-size: 12px; display: block; }
  .actions { display: flex; flex-wrap: wrap; gap: 10px; margin: 16px 0; }
  .banner { display: block; width: calc(100% + 36px); margin: -22px -18px 18px; }
  summary { color: #877d6b; font-size: 13px; }
  pre { background: #1d1a16; border: 1px solid #55452f; padding: 10px; white-space: pre-wrap; word-break: break-all; font: 12px/1.5 monospace; color: #a69873; }
`;

export function page(title: string, body: string): string {
  return `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>${STYLE}</style>
<body>${body}</body>
</html>`;
}
