/**
 * The contents of the local files, by path. `public/phoneFiles.js` reads them too: it knows the
 * names of the database and of the store "files".
 */
const WEEK_MS = 7 * 24 * 60 * 60 * 1000;

/**
 * All calls share one connection. The promise is kept rather than its result, so that calls made
 * during the opening wait for the same one; it is dropped when the opening fails or the browser
 * closes the connection, and the next call opens anew.
 */
let database: Promise<IDBDatabase> | undefined;

export async function findFile(path: string): Promise<File | undefined> {
  const request = (await open()).transaction("files").objectStore("files").get(path);
  // A path that isn't stored gives undefined, not a rejection.
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

export const putFile = (path: string, file: File) =>
  change((files, temporary) => {
    // Both entries are written in one transaction, so no new file can lack its time. Putting to
    // the same path again replaces the file and restarts its week.
    files.put(file, path);
    temporary.put(Date.now(), path);
  });

/** Saves a file from being cleared away. */
export const keepFile = (path: string) => change((_, temporary) => temporary.delete(path));

export const deleteFiles = (paths: string | IDBKeyRange) =>
  change((files, temporary) => {
    files.delete(paths);
    temporary.delete(paths);
  });

/**
 * `act` has to make its requests at once: a transaction ends by itself when none is pending, so it
 * can't await other work in between.
 */
async function change(act: (files: IDBObjectStore, temporary: IDBObjectStore) => void) {
  const transaction = (await open()).transaction(["files", "temporary"], "readwrite");
  act(transaction.objectStore("files"), transaction.objectStore("temporary"));
  await new Promise<void>((resolve, reject) => {
    // Success of the single requests isn't enough, since a lack of room can still undo the whole
    // transaction.
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
  });
}

function open(): Promise<IDBDatabase> {
  database ??= new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open("phone-files", 1);
    request.onupgradeneeded = () => {
      request.result.createObjectStore("files");
      /** When each file that nobody has saved came in. */
      request.result.createObjectStore("temporary");
    };
    request.onsuccess = () => {
      request.result.onclose = () => (database = undefined);
      resolve(request.result);
      void clearAway();
    };
    request.onerror = () => {
      database = undefined;
      reject(request.error);
    };
  });
  return database;
}

const clearAway = () =>
  change((files, temporary) => {
    const request = temporary.openCursor();
    request.onsuccess = () => {
      const entry = request.result;
      if (!entry) return;
      // A file put eight days ago goes, one of six days stays. A kept file has no entry here, so
      // the cursor doesn't meet it.
      if (entry.value < Date.now() - WEEK_MS) {
        files.delete(entry.primaryKey);
        entry.delete();
      }
      entry.continue();
    };
  });
