/**
 * Shows what the app's web view injects into a page, and sends the app its requests: through the phone's web view, or
 * to the window around the frame in a browser.
 */
export const bridgeScript = `<script>
  const send = (message, params) => {
    const text = JSON.stringify({ message, params });
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  };
  const show = () => {
    const told = { appInfo: window.appInfo, userInfo: window.userInfo, avatars: window.avatars };
    document.getElementById('told').textContent = window.appInfo ? JSON.stringify(told, null, 2) : '应用还没有提供登录信息';
    const name = window.userInfo?.nickname;
    document.getElementById('hello').textContent = name ? '欢迎回来，' + name : '你还没有登录';
  };
  addEventListener('message', (event) => { if (event.data === 'APP_INFO_CHANGE') show(); });
  document.querySelectorAll('[data-message]').forEach((button) => {
    button.onclick = () => send(button.dataset.message, button.dataset.params);
  });
  show();
</script>`;

export const bridgeButtons = `
  <div class="actions">
    <button data-message="login">登录</button>
    <button data-message="bindAvatar" class="quiet">绑定角色</button>
    <button data-message="startGame" class="quiet">启动游戏</button>
    <button data-message="actComplete" data-params="firstPublish" class="quiet">领取首次发布奖励</button>
  </div>
  <details><summary>应用提供的信息</summary><pre id="told"></pre></details>`;
