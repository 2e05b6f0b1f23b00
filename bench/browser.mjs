import { spawn } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import WebSocket from 'ws';
import { findChromium } from '../scripts/chromium.mjs';

const flags = [
  '--headless=new',
  '--remote-debugging-port=0',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  // Chromium won't start as root with it.
  ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
];

const startChromium = async () => {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'bench-'));
  const browser = spawn(findChromium(), [...flags, `--user-data-dir=${folder}`, 'about:blank']);
  const address = await new Promise((resolve) => {
    let said = '';
    browser.stderr.on('data', (text) => {
      said += text;
      const [found] = said.match(/ws:\/\/\S+/) ?? [];
      if (found) resolve(found);
    });
  });
  const ended = new Promise((resolve) => browser.once('exit', resolve));
  // Its helpers may still write for a moment.
  const cleanUp = async () => {
    await ended;
    await fs.promises.rm(folder, { recursive: true, force: true, maxRetries: 20 });
  };
  return { address, cleanUp };
};

/** The browser's own protocol: commands by name, events as they come. */
const connect = async (address) => {
  const socket = new WebSocket(address, { maxPayload: 0 });
  await new Promise((resolve) => socket.once('open', resolve));
  const waiting = new Map();
  const listeners = new Set();
  let lastId = 0;
  socket.on('message', (message) => {
    const { id, result, error, method, params } = JSON.parse(message);
    if (!id) for (const listener of [...listeners]) listener(method, params);
    else if (error) waiting.get(id).reject(new Error(error.message));
    else waiting.get(id).resolve(result);
    waiting.delete(id);
  });
  const send = (method, params = {}, sessionId) => {
    lastId += 1;
    socket.send(JSON.stringify({ id: lastId, method, params, sessionId }));
    return new Promise((resolve, reject) => waiting.set(lastId, { resolve, reject }));
  };
  return { send, listeners };
};

/** The middle of an element that no other one covers. Runs in the page. */
const findInReach = (selector, text) => {
  for (const found of document.querySelectorAll(selector)) {
    const { x, y, width, height } = found.getBoundingClientRect();
    const middle = { x: x + width / 2, y: y + height / 2 };
    const isInReach = found.contains(document.elementFromPoint(middle.x, middle.y));
    if (isInReach && found.textContent.includes(text)) return middle;
  }
  return undefined;
};

const asCall = (action, values) => `(${action})(${values.map((value) => JSON.stringify(value)).join()})`;

/**
 * A page in a browser of its own: a second one in the same browser would find the code compiled. The driver of the
 * journeys won't do here, since with its debugger attached the browser reads all code twice.
 */
export const openBrowserPage = async () => {
  const browser = await startChromium();
  const { send, listeners } = await connect(browser.address);
  const { targetId } = await send('Target.createTarget', { url: 'about:blank' });
  const { sessionId } = await send('Target.attachToTarget', { targetId, flatten: true });
  const command = (method, params) => send(method, params, sessionId);
  await command('Page.enable');
  await command('Emulation.setDeviceMetricsOverride', {
    width: 390,
    height: 844,
    deviceScaleFactor: 2,
    mobile: false,
  });

  const read = async (action, ...values) => {
    const { result, exceptionDetails } = await command('Runtime.evaluate', {
      expression: asCall(action, values),
      awaitPromise: true,
      returnByValue: true,
    });
    if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text);
    return result.value;
  };
  /** Asks until there is an answer. */
  const waitFor = async (action, ...values) => {
    for (const end = Date.now() + 60_000; Date.now() < end; ) {
      const answer = await read(action, ...values);
      if (answer) return answer;
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
    throw new Error(`The page never got there: ${asCall(action, values).slice(0, 400)}`);
  };
  return {
    command,
    read,
    waitFor,
    /** Runs before all code of the page. */
    prepare: (action, ...values) =>
      command('Page.addScriptToEvaluateOnNewDocument', { source: asCall(action, values) }),
    open: (url) => command('Page.navigate', { url }),
    /** Presses the first element in reach that a selector finds, with a text where many are alike. */
    press: async (selector, text = '') => {
      const place = await waitFor(findInReach, selector, text);
      for (const type of ['mousePressed', 'mouseReleased']) {
        await command('Input.dispatchMouseEvent', { type, ...place, button: 'left', clickCount: 1 });
      }
    },
    on: (event, listener) => listeners.add((name, values) => name === event && listener(values)),
    close: async () => {
      await send('Browser.close');
      await browser.cleanUp();
    },
  };
};
