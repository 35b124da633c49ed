using System.Net;
using System.Net.Http.Headers;
using System.Net.Sockets;
using System.Text;

namespace VEM.Engine;

/// <summary>
/// A request to a web server. Sending it never throws: check the outcome and the error text. Unencrypted http is only allowed for this
/// machine.
/// </summary>
public sealed class WebRequest
{
    /// <summary>Players can try again if an error text contains one of these two.</summary>
    public const string NoConnection = "No Internet Connection";
    public const string UnknownError = "Unknown Error";

    /// <summary>The maximum length of an answer that isn't saved to a file, because it would fill the memory.</summary>
    const int LongestData = 64 << 20;

    static readonly HttpClient nearby = NewClient(useProxy: false);
    static volatile HttpClient distant = NewClient(useProxy: true);

    readonly HttpMethod method;
    readonly List<(string Name, string Value)> headers = [];
    long received;

    WebRequest(HttpMethod method, string address)
    {
        this.method = method;
        Address = address;
    }

    public static WebRequest Get(string address) => new(HttpMethod.Get, address);

    /// <summary>A POST doesn't follow redirects: its body and tokens are only for the given address.</summary>
    public static WebRequest Post(string address) => new(HttpMethod.Post, address);

    /// <summary>
    /// Lets the next requests open new connections. Must be called after the machine was asleep: the old ones are dead, but don't seem old.
    /// </summary>
    public static void ForgetConnections() => distant = NewClient(useProxy: true);

    public string Address { get; }

    public IReadOnlyList<(string Name, string Value)> Headers => headers;

    /// <summary>The body of a POST.</summary>
    public byte[] Body { get; set; } = [];

    /// <summary>The maximum time for the whole answer or, if it is saved to a file, until more data arrives. Zero means no limit.</summary>
    public TimeSpan Timeout { get; set; }

    public int RedirectLimit { get; set; } = 16;

    /// <summary>Whether a redirect to another server is refused.</summary>
    public bool StaysOnHost { get; set; }

    /// <summary>The address that has answered, after redirects.</summary>
    public Uri? Answered { get; private set; }

    /// <summary>The file for the answer's body. It is deleted if the request fails.</summary>
    public string? File { get; set; }

    /// <summary>Whether the download continues at the end of an existing file. If the request fails, the file is kept.</summary>
    public bool Resume { get; set; }

    /// <summary>The maximum length of the file. If the answer is longer, the request fails.</summary>
    public long LongestFile { get; set; } = long.MaxValue;

    public WebOutcome Outcome { get; private set; }

    /// <summary>The error; null after success.</summary>
    public string? Error { get; private set; }

    public int Status { get; private set; }

    public IReadOnlyDictionary<string, string> ResponseHeaders { get; private set; } = new Dictionary<string, string>();

    /// <summary>The answer's body, even with an error status; empty if it was saved to a file.</summary>
    public byte[] Data { get; private set; } = [];

    public string Text => Encoding.UTF8.GetString(Data);

    /// <summary>The current length of the file, including what it contained before.</summary>
    public long Received => Interlocked.Read(ref received);

    /// <summary>Evaluates a successful answer on a background thread, so that no frame has to wait for it.</summary>
    public Action<WebRequest>? Evaluate { get; set; }

    public void AddHeader(string name, string value) => headers.Add((name, value));

    public Task<WebRequest> Send(CancellationToken stop = default) =>
        BackgroundWork.Run(async () =>
        {
            (Outcome, Error) = await Exchange(stop);
            if (Outcome == WebOutcome.Success && Evaluate is not null)
            {
                using IDisposable? place = SpareProcessor.Borrow();
                Evaluate(this);
            }
            return this;
        });

    async Task<(WebOutcome, string?)> Exchange(CancellationToken stop)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(stop);
        if (Timeout > TimeSpan.Zero)
            limit.CancelAfter(Timeout);
        (WebOutcome Outcome, string? Error) end;
        try
        {
            using HttpResponseMessage response = await Ask(limit.Token);
            end = await Read(response, limit);
        }
        catch (OperationCanceledException error) when (error.InnerException is TimeoutException)
        {
            // The server couldn't even be connected.
            end = (WebOutcome.ConnectionError, $"{NoConnection}: no connection in time");
        }
        catch (OperationCanceledException)
        {
            end = (WebOutcome.ConnectionError, stop.IsCancellationRequested ? "Request aborted" : UnknownError + ": no answer in time");
        }
        catch (HttpRequestException error)
        {
            end = (WebOutcome.ConnectionError, Describe(error));
        }
        // If the connection is interrupted during a download, either of these exceptions is thrown.
        catch (IOException error) when (error is HttpIOException or { InnerException: SocketException })
        {
            end = (WebOutcome.ConnectionError, $"{UnknownError}: {error.Message}");
        }
        catch (Exception error) when (error is InvalidOperationException or FormatException)
        {
            end = (WebOutcome.ConnectionError, error.Message);
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            end = (WebOutcome.DataError, error.Message);
        }
        if (end.Outcome != WebOutcome.Success && !Resume && System.IO.File.Exists(File))
            System.IO.File.Delete(File);
        return end;
    }

    static string Describe(HttpRequestException error) =>
        error.HttpRequestError switch
        {
            HttpRequestError.NameResolutionError or HttpRequestError.ConnectionError or HttpRequestError.ProxyTunnelError =>
                $"{NoConnection}: {error.Message}",
            HttpRequestError.SecureConnectionError or HttpRequestError.UserAuthenticationError => error.Message,
            _ => $"{UnknownError}: {error.Message}",
        };

    async Task<HttpResponseMessage> Ask(CancellationToken stop)
    {
        var first = new Uri(Address);
        Uri target = first;
        for (int redirects = 0; ; redirects++)
        {
            if (target.Scheme != Uri.UriSchemeHttps && !(target.Scheme == Uri.UriSchemeHttp && target.IsLoopback))
                throw new InvalidOperationException($"Insecure connection not allowed: {target.Scheme}://{target.Host}");
            HttpClient client = target.IsLoopback ? nearby : distant;
            using HttpRequestMessage message = Message(target, target.Authority == first.Authority);
            HttpResponseMessage response = await client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, stop);
            bool moved = method == HttpMethod.Get && (int)response.StatusCode is 301 or 302 or 303 or 307 or 308;
            if (!moved || response.Headers.Location is not { } next)
            {
                Answered = target;
                return response;
            }
            response.Dispose();
            if (redirects == RedirectLimit)
                throw new InvalidOperationException("Redirect limit exceeded");
            target = new Uri(target, next);
            if (StaysOnHost && (target.Scheme, target.Authority) != (first.Scheme, first.Authority))
                throw new InvalidOperationException("Redirect to another server refused");
        }
    }

    HttpRequestMessage Message(Uri target, bool withHeaders)
    {
        var message = new HttpRequestMessage(method, target);
        if (method == HttpMethod.Post)
            message.Content = new ByteArrayContent(Body);
        foreach (var (name, value) in withHeaders ? headers : [])
        {
            if (!message.Headers.TryAddWithoutValidation(name, value))
                message.Content?.Headers.TryAddWithoutValidation(name, value);
        }
        if (Resume && File is not null && new FileInfo(File) is { Exists: true, Length: > 0 } started)
            message.Headers.Range = new RangeHeaderValue(started.Length, null);
        return message;
    }

    async Task<(WebOutcome, string?)> Read(HttpResponseMessage response, CancellationTokenSource limit)
    {
        Status = (int)response.StatusCode;
        ResponseHeaders = response
            .Headers.Concat(response.Content.Headers)
            .ToDictionary(header => header.Key, header => string.Join(", ", header.Value), StringComparer.OrdinalIgnoreCase);
        if (File is null || !response.IsSuccessStatusCode)
        {
            await response.Content.LoadIntoBufferAsync(LongestData, limit.Token);
            Data = await response.Content.ReadAsByteArrayAsync(limit.Token);
        }
        else
            await Save(response, File, limit);
        return response.IsSuccessStatusCode
            ? (WebOutcome.Success, null)
            : (WebOutcome.ProtocolError, $"HTTP/{response.Version} {Status} {response.ReasonPhrase}");
    }

    async Task Save(HttpResponseMessage response, string file, CancellationTokenSource limit)
    {
        // A server that can't continue a download sends the whole file again.
        bool goesOn = response.StatusCode == HttpStatusCode.PartialContent;
        await using var target = new FileStream(
            file,
            goesOn ? FileMode.Append : FileMode.Create,
            FileAccess.Write,
            FileShare.Read | FileShare.Delete,
            0
        );
        if (goesOn && response.Content.Headers.ContentRange?.From != target.Position)
            throw new InvalidDataException("The server went on at another place than asked.");
        Interlocked.Exchange(ref received, target.Position);
        await using Stream body = await response.Content.ReadAsStreamAsync(limit.Token);
        byte[] buffer = new byte[1 << 16];
        while (await ReadPart(body, buffer, limit.Token) is > 0 and int count)
        {
            if (target.Position + count > LongestFile)
                throw new InvalidDataException("The file is longer than it should be.");
            await target.WriteAsync(buffer.AsMemory(0, count), limit.Token);
            Interlocked.Add(ref received, count);
            if (Timeout > TimeSpan.Zero)
                limit.CancelAfter(Timeout);
        }
    }

    /// <summary>
    /// Reads the next part of the answer. If an encrypted connection breaks off, .NET throws the same exception as for a full disk, so this
    /// method throws a more precise one.
    /// </summary>
    static async ValueTask<int> ReadPart(Stream body, Memory<byte> buffer, CancellationToken stop)
    {
        try
        {
            return await body.ReadAsync(buffer, stop);
        }
        catch (IOException error) when (error is not HttpIOException)
        {
            throw new HttpIOException(HttpRequestError.ResponseEnded, error.Message, error);
        }
    }

    static HttpClient NewClient(bool useProxy) =>
        new(
            new SocketsHttpHandler
            {
                AllowAutoRedirect = false,
                UseCookies = false,
                UseProxy = useProxy,
                ConnectTimeout = TimeSpan.FromSeconds(20),
                PooledConnectionLifetime = TimeSpan.FromMinutes(5),
            }
        )
        {
            Timeout = System.Threading.Timeout.InfiniteTimeSpan,
        };
}
