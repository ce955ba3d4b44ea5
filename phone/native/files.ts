import type { Device, Members } from './device';
import { SharedObject } from './expoCore';

const CACHE = 'file:///data/user/0/app/cache/';

export function fileSystem({ files, network, failure }: Device): Members {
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
      return to.uri;
    },
  };
}

/** Puts a file where the phone's own apps leave theirs for the app. */
export function leaveFile({ files }: Device, name: string, content: string): string {
  const uri = `${CACHE}${files.size}-${name}`;
  files.set(uri, Buffer.from(content).toString('base64'));
  return uri;
}
