// A server on the public socket.io package that says just enough to let the game log in. It drops the line once and ends
// with code 0 when the game came back to its session.
const http = require("http");
const { Server } = require("socket.io");

// On any port that is free, which it prints first.
const listener = http.createServer().listen(0, () => console.log(listener.address().port));
const io = new Server(listener, { path: "/drellix/", pingInterval: 1000, pingTimeout: 1000, allowEIO3: true });
const answers = {
  "c9.12": { s: true, c: 200, m: "" }, "c0.12": { s: true, c: 200, m: "" }, "c1.0": { s: 0, c: 200 }, "c1.2": { c: 1234 }, "c9.0": {}, "c14.0": { v: 0 },
};
const heard = [];
let session, received = 0, sent = 0;

function finish(code, text) {
  console.log(`${text}\nheard: ${heard.join(" ")}`);
  process.exit(code);
}

io.on("connection", socket => {
  const say = (name, payload) =>
    socket.emit(name, { _id: null, csSequence: received, scSequence: sent, ts: Date.now(), tc: 0, response: 0, ...payload });
  socket.onAny((name, message) => {
    if (name === "z_cs_init_session") {
      const isBack = session === message.sessionId;
      session = message.sessionId;
      say("z_sc_init_session", { state: isBack ? 1 : 0 });
      if (isBack) setTimeout(() => finish(0, `The game came back over revision ${socket.conn.protocol}.`), 3000);
      return;
    }
    if (name === "z_ping") return say("z_pong", {});
    heard.push(name);
    if (message.csSequence !== received + 1) finish(1, `${name} has number ${message.csSequence} after ${received}.`);
    received = message.csSequence;
    if (answers[name]) {
      sent++;
      say("s" + name.slice(1), answers[name]);
    }
    // Several pings of the transport have to pass before.
    if (name === "c4.1") setTimeout(() => socket.conn.close(), 5000);
  });
});
setTimeout(() => finish(1, "The game did not come back."), 60000);
