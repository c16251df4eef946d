// Makes a process slower: node slowDown.js ID TIMES. Chromium itself can slow down only a page's main thread, but old
// phones take long to compile and to decode pictures, too.
const id = Number(process.argv[2]);
const times = Number(process.argv[3]);
const never = new Int32Array(new SharedArrayBuffer(4));

// The phone waits for it.
process.send?.("running");

try {
  for (;;) {
    process.kill(id, "SIGSTOP");
    Atomics.wait(never, 0, 0, times - 1);
    process.kill(id, "SIGCONT");
    Atomics.wait(never, 0, 0, 1);
  }
} catch {
  // It has ended.
}
