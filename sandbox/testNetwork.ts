import WebSocket from 'faye-websocket';

// The app's tests run without a network. Those of the sandbox need one, before any client library is loaded.
Object.assign(globalThis, { fetch: nodeFetch, WebSocket: WebSocket.Client });
