using System.Security.Cryptography;
using System.Text;
using Microsoft.AspNetCore.Http;

namespace VEM.Engine.Tests;

/// <summary>A content server on this machine with very little content. Tests can make it fail in several ways.</summary>
sealed class ContentServer : IDisposable
{
    const string Password = "0123456789012345678901234567890123456789abc";

    readonly TestFolder published = new();
    readonly TestFolder player = new();
    readonly LoopbackServer server;
    int publications;

    public ContentServer() => server = new LoopbackServer(Answer);

    /// <summary>After this number of bytes, the connection breaks off during the next bundle; null for never.</summary>
    public int? CutAfter { get; set; }

    /// <summary>Whether the server goes on at the wrong place after a connection broke off.</summary>
    public bool IsMisplacing { get; set; }

    /// <summary>Whether bundles arrive with a wrong byte.</summary>
    public bool IsDamaging { get; set; }

    /// <summary>Whether the server sends each bundle again and again without end.</summary>
    public bool IsEndless { get; set; }

    /// <summary>Whether only the next bundle arrives with a wrong byte.</summary>
    public bool DamageNext { get; set; }

    /// <summary>Whether the server breaks off the connection whenever a bundle is requested.</summary>
    public bool IsRefusing { get; set; }

    public string CacheFolder => player.Path;

    /// <summary>The range of each request for a bundle so far, or "" where the whole bundle was requested.</summary>
    public string[] BundleRequests =>
        [
            .. server
                .Requests.Where(request => request.Contains(".bundle"))
                .Select(request => request[(request.IndexOf(".bundle") + 7)..].Trim()),
        ];

    /// <summary>Publishes one bundle for each group of files, with the group's name as its label.</summary>
    public void Publish(params (string Label, (string Key, byte[] Data)[] Files)[] groups)
    {
        publications++;
        var bundles = groups.Select(group =>
            BundleWriter.Write(
                published.Path,
                group.Label,
                $"{group.Label}_{publications}",
                [.. group.Files.Select(file => Describe(file.Key, file.Data.Length))],
                [.. group.Files.Select(file => (byte[])file.Data.Clone())],
                [group.Label],
                Password
            )
        );
        CatalogueFile.Save(published.Path, new CatalogueIndex([.. bundles]));
    }

    /// <summary>Returns the description of a file. Pictures have a size of 2 x 2.</summary>
    static AssetLocation Describe(string key, int length) =>
        key.EndsWith(".png") ? new(key, 0, length) { Width = 2, Height = 2 } : new(key, 0, length);

    public void Publish(string key, string text) => Publish(("all", [(key, Encoding.UTF8.GetBytes(text))]));

    /// <summary>Publishes a catalogue in a form that only a newer game can read.</summary>
    public void PublishLaterForm()
    {
        byte[] data = "Another form"u8.ToArray();
        File.WriteAllBytes(published["catalogue.bin"], data);
        File.WriteAllText(published["catalogue.hash"], Convert.ToHexStringLower(SHA256.HashData(data)));
    }

    /// <summary>Opens the catalogue as the game does at its start.</summary>
    public async Task<Catalogue> StartGame(long restingBytes = 0)
    {
        var settings = new ContentSettings
        {
            Address = server.Address,
            Password = Password,
            RestingBytes = restingBytes,
            Requests = new BundleRequestOptions { FirstRetryDelay = TimeSpan.Zero },
        };
        var catalogue = new Catalogue(settings, new BundleCache(CacheFolder));
        await catalogue.Start();
        return catalogue;
    }

    public void GoOffline() => server.Dispose();

    async Task Answer(HttpContext context)
    {
        string file = published[context.Request.Path.Value!.TrimStart('/')];
        if (file.EndsWith(".bundle") && IsRefusing)
            context.Abort();
        else if (file.EndsWith(".bundle") && CutAfter is { } count)
        {
            CutAfter = null;
            byte[] data = File.ReadAllBytes(file);
            context.Response.ContentLength = data.Length;
            await context.Response.Body.WriteAsync(data.AsMemory(0, count));
            await context.Response.Body.FlushAsync();
            // Wait until the game has received these bytes: they would be lost if the connection broke earlier.
            while (!context.RequestAborted.IsCancellationRequested && BytesReceived() < count)
                await Task.Delay(10);
            context.Abort();
        }
        else if (file.EndsWith(".bundle") && IsMisplacing && context.Request.Headers.Range.Count > 0)
        {
            context.Response.StatusCode = StatusCodes.Status206PartialContent;
            context.Response.Headers.ContentRange = "bytes 5-9/300000";
            await context.Response.Body.WriteAsync(new byte[5]);
        }
        else if (file.EndsWith(".bundle") && IsEndless)
        {
            while (!context.RequestAborted.IsCancellationRequested)
                await context.Response.Body.WriteAsync(File.ReadAllBytes(file));
        }
        else if (file.EndsWith(".bundle") && (IsDamaging || DamageNext))
        {
            DamageNext = false;
            await context.Response.Body.WriteAsync(Damage(File.ReadAllBytes(file)));
        }
        else
            await Results.File(file, enableRangeProcessing: true).ExecuteAsync(context);
    }

    /// <summary>Returns the number of bytes of unfinished bundles in the game's cache.</summary>
    long BytesReceived() => Directory.GetFiles(CacheFolder, "*.part", SearchOption.AllDirectories).Sum(part => new FileInfo(part).Length);

    public static byte[] Damage(byte[] data)
    {
        data[data.Length / 2] ^= 1;
        return data;
    }

    public void Dispose()
    {
        server.Dispose();
        published.Dispose();
        player.Dispose();
    }
}
