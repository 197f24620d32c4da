/* Answers for the phone's local files, which the app keeps in a database, under paths of their own. */
const ROOT = "/phone-files/";

/** What a tab may show. Anything else could bring a script that runs as the app. */
const viewable = /^(image\/(?!svg)|video\/|audio\/|text\/plain|application\/pdf)/;

addEventListener("install", (event) => {
  skipWaiting();
  // Where the browser lets it choose, the worker isn't woken for other requests.
  event
    .addRoutes?.({ condition: { not: { urlPattern: `${ROOT}*` } }, source: "network" })
    .catch(() => {});
});
addEventListener("activate", (event) => event.waitUntil(clients.claim()));
addEventListener("message", (event) => event.waitUntil(clients.claim()));

addEventListener("fetch", (event) => {
  const { origin, pathname } = new URL(event.request.url);
  if (origin !== location.origin || !pathname.startsWith(ROOT)) return;
  event.respondWith(answer(pathname, event.request.headers.get("range")));
});

async function answer(path, range) {
  const file = await findFile(path).catch(() => undefined);
  if (!file) return new Response(null, { status: 404 });

  const headers = {
    "accept-ranges": "bytes",
    "content-type": file.type,
    "x-content-type-options": "nosniff",
    "content-disposition": `${viewable.test(file.type) ? "inline" : "attachment"}; filename*=UTF-8''${encodeURIComponent(file.name)}`,
  };
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(range ?? "") ?? [];
  if (!first && !last) return new Response(file, { headers });

  const start = first ? Number(first) : Math.max(file.size - Number(last), 0);
  const end = first && last ? Math.min(Number(last) + 1, file.size) : file.size;
  if (start >= end) {
    return new Response(null, {
      status: 416,
      headers: { "content-range": `bytes */${file.size}` },
    });
  }
  return new Response(file.slice(start, end, file.type), {
    status: 206,
    headers: { ...headers, "content-range": `bytes ${start}-${end - 1}/${file.size}` },
  });
}

function findFile(path) {
  return new Promise((resolve, reject) => {
    const opening = indexedDB.open("phone-files");
    opening.onupgradeneeded = () => opening.transaction.abort(); // the app lays it out
    opening.onerror = () => reject(opening.error);
    opening.onsuccess = () => {
      const database = opening.result;
      const found = database.transaction("files").objectStore("files").get(path);
      found.onsuccess = () => resolve(found.result);
      found.onerror = () => reject(found.error);
      database.close();
    };
  });
}
