const frame = `<body style="margin:0;height:100vh;display:grid;place-items:center;background:#dcd7ca">
<iframe title="The app" allow="geolocation; clipboard-write" src="' + location.href + '"
 style="width:390px;height:min(844px,96vh);border:0;border-radius:24px;background:#fff;box-shadow:0 8px 40px #0003">
</iframe><plaintext hidden>`;

/**
 * On a wide screen the page shows itself again in a frame of a phone's size, where the app finds the window that it
 * would find on a phone. The open tag at the end turns the rest of the outer page into text, so nothing of it runs.
 * A phone's own browser knows its width here only from the screen: the page's viewport isn't set yet.
 */
export const phoneFrame = `<script>
if (top === self && Math.min(innerWidth, screen.width) > 600) document.write('${frame.replaceAll('\n', '')}');
</script>`;
