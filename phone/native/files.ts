import type { Device, Members } from './device';
import { SharedObject } from './expoCore';

const CACHE = 'file:///data/user/0/app/cache/';

export function fileSystem({ files, clock, network, failure }: Device): Members {
  /** When the files were written in which the app is interested. */
  const times = new Map<string, number>();
  class Entry extends SharedObject {
    constructor(public uri: string) {
      super();
    }
    validatePath() {
      if (!/^(file|content):\/\//.test(this.uri))
        throw failure('ERR_INVALID_PATH', `${this.uri} is not the address of a file`);
    }
  }

  class FileSystemFile extends Entry {
    get exists() {
      return files.has(this.uri);
    }
    get modificationTime() {
      return times.get(this.uri);
    }
    delete() {
      if (!files.delete(this.uri)) throw failure('ERR_UNABLE_TO_DELETE', `There is no file ${this.uri}`);
    }
    async move(folder: Entry) {
      const content = await this.base64();
      files.delete(this.uri);
      this.uri = folder.uri.replace(/\/?$/, '/') + this.uri.split('/').at(-1);
      files.set(this.uri, content);
      times.set(this.uri, clock.now);
    }
    get size() {
      return Buffer.from(files.get(this.uri) ?? '', 'base64').length;
    }
    async base64() {
      const content = files.get(this.uri);
      if (content === undefined) throw failure('ERR_FILE_NOT_FOUND', `There is no file ${this.uri}`);
      return content;
    }
  }

  class FileSystemDirectory extends Entry {
    get exists() {
      return [...files.keys()].some((uri) => uri.startsWith(this.uri));
    }
    create() {}
    listAsRecords() {
      const inside = [...files.keys()].filter((uri) => uri.startsWith(this.uri));
      return inside.map((uri) => ({ isDirectory: false, uri }));
    }
    delete() {
      for (const uri of files.keys()) if (uri.startsWith(this.uri)) files.delete(uri);
    }
  }

  return {
    cacheDirectory: CACHE,
    documentDirectory: 'file:///data/user/0/app/files/',
    bundleDirectory: 'asset:///',
    FileSystemFile,
    FileSystemDirectory,
    FileSystemFileHandle: class extends SharedObject {},
    FileSystemDownloadTask: class extends SharedObject {},
    FileSystemUploadTask: class extends SharedObject {},
    FileSystemWatcher: class extends SharedObject {},
    async downloadFileAsync(url: string, to: Entry) {
      const answer = await network.send({ method: 'GET', url, headers: [] });
      if (answer?.status !== 200) throw failure('ERR_UNABLE_TO_DOWNLOAD', `Can't download ${url}`);
      files.set(to.uri, Buffer.from(answer.body).toString('base64'));
      times.set(to.uri, clock.now);
      return to.uri;
    },
  };
}

let left = 0;

/** Puts a file where the packages leave theirs for the app. */
export function leaveFile({ files }: Device, path: string, content: string): string {
  left += 1;
  const uri = CACHE + path.replace(/[^/]*$/, (name) => `${left}-${name}`);
  files.set(uri, Buffer.from(content).toString('base64'));
  return uri;
}
