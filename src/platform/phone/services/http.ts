export interface HttpRequest {
  url: string;
  method: "GET" | "POST";
  header: Record<string, string>;
  /** Sent as the query of a GET, without its empty fields, and as the JSON body of a POST. */
  data: object;
}

export interface HttpResponse {
  statusCode: number;
  /** The parsed body, or its text where it isn't JSON. */
  data: unknown;
}

export interface UploadRequest {
  url: string;
  filePath: string;
  /** Name of the form field that carries the file. */
  name: string;
  header: Record<string, string>;
  formData: Record<string, string>;
}

/**
 * Gives up after 60 s, a file's transfer when nothing has moved for so long. Rejects when no
 * answer came; an HTTP error status is an answer.
 */
export interface HttpService {
  /** Never answered from a cache. */
  request(request: HttpRequest): Promise<HttpResponse>;
  upload(request: UploadRequest): Promise<{ statusCode: number; data: string }>;
  /** Gives the path of a temporary file; `files.save` keeps it. */
  download(
    url: string,
    onProgress?: (progress: { downloadedSize: number; totalSize: number }) => void,
  ): Promise<{ statusCode: number; tempFilePath: string }>;
}
