const look = `
  html, body { height: auto; }
  html { overscroll-behavior: auto; }
  body {
    box-sizing: border-box;
    min-height: 100vh;
    padding: 28px 0;
    display: flex;
    overflow: auto;
    background: #e4eef8;
  }
  iframe {
    box-sizing: content-box;
    flex-shrink: 0;
    width: 375px;
    height: 812px;
    margin: auto;
    border: 12px solid #003268;
    border-radius: 40px;
    background: #f2f6fb;
    box-shadow: 0 16px 48px rgba(0, 50, 104, 0.2);
  }
`;

/**
 * What a wide window shows: a phone whose screen opens this same address. The app inside measures the frame as its
 * window, and the browser's Back and Forward go through the frame's history. The phone keeps its size, so that its texts
 * stay readable and can be enlarged; where the window is lower, the page around it scrolls.
 */
export function showPhoneFrame() {
  const style = document.createElement('style');
  style.textContent = look;
  const phone = document.createElement('iframe');
  phone.title = 'Halwen';
  phone.allow = 'camera; geolocation; clipboard-write';
  phone.src = window.location.href;
  phone.onload = () => phone.contentWindow?.focus();
  // As in the app itself, an address opens its page once: a reload starts afresh.
  const clearAddress = () => window.history.replaceState(null, '', '/');
  clearAddress();
  window.onhashchange = () => {
    const { hash } = window.location;
    if (phone.contentWindow && hash) phone.contentWindow.location.hash = hash;
    clearAddress();
  };
  document.head.append(style);
  document.getElementById('root')?.replaceWith(phone);
}
