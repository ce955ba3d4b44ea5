import { SharedObject } from './expoCore';
import type { Insides, Members } from './insides';

const CACHE = 'file:///data/user/0/app/cache/';

/** The phone's disk, as far as the app may use it. */
export function fileSystem(phone: Insides): Members {
  const { files, line, failure, bytes } = phone;

  abstract class Entry extends SharedObject {
    uri: string;
    constructor(uri: string) {
      super();
      this.uri = uri;
    }
    validatePath() {
      if (!this.uri.startsWith('file://') && !this.uri.startsWith('content://'))
        throw failure('ERR_INVALID_PATH', `${this.uri} is no address of a file`);
    }
  }

  class FileSystemFile extends Entry {
    get exists() {
      return files.has(this.uri);
    }
    get size() {
      return Buffer.from(files.get(this.uri) ?? '', 'base64').length;
    }
    async base64() {
      return this.#content();
    }
    async bytes() {
      return bytes(Buffer.from(this.#content(), 'base64'));
    }
    async move(to: Entry) {
      const content = this.#content();
      files.delete(this.uri);
      this.uri = to instanceof FileSystemFile ? to.uri : `${to.uri.replace(/\/$/, '')}/${nameOf(this.uri)}`;
      files.set(this.uri, content);
    }
    delete() {
      this.#content();
      files.delete(this.uri);
    }
    #content() {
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
    downloadFileAsync: (url: string, to: Entry) =>
      new Promise((resolve, reject) => {
        line.send({ method: 'GET', url, headers: [], body: null }, (answer) => {
          if (answer?.status !== 200) return reject(failure('ERR_UNABLE_TO_DOWNLOAD', `Can't fetch ${url}`));
          files.set(to.uri, Buffer.from(answer.body).toString('base64'));
          resolve(to.uri);
        });
      }),
  };
}

const nameOf = (uri: string) => uri.split('/').at(-1);

/** Puts a file where the phone's own apps leave theirs for the app. */
export function leaveFile({ files }: Insides, name: string, content: string): string {
  const uri = `${CACHE}${name}`;
  files.set(uri, Buffer.from(content).toString('base64'));
  return uri;
}
