using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using VEM.Engine;

namespace VEM.ContentBuilding;

/// <summary>One run over all sources: makes what is new and writes the resource pack, the bundles and the catalogue.</summary>
sealed class ContentBuild(Folders folders, IEnumerable<IContentKit> kits)
{
    /// <summary>Raise it when the file format of the results changes.</summary>
    const int Version = 2;

    const string PasswordLetters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    /// <summary>By how much the process may grow before it returns memory.</summary>
    const long Growth = 200 << 20;

    readonly PieceStore store = new(folders.Store);
    readonly BundleFolder bundles = new(folders.Bundles);

    /// <summary>The size from which on the process returns memory.</summary>
    long enough;

    /// <summary>Errors of sources that could not be read or drawn. Everything else is built all the same.</summary>
    public ConcurrentQueue<string> Problems { get; } = [];

    public string Summary { get; private set; } = "nothing has changed";

    /// <param name="onlyBuiltIn">Stops as soon as the game can start. A later run makes the downloads.</param>
    public void Run(bool onlyBuiltIn = false)
    {
        using (store.Hold())
            Build(onlyBuiltIn);
        if (store.Made > 0)
            store.RemoveUnused();
    }

    void Build(bool onlyBuiltIn)
    {
        if (!Fonts.HasJapanese)
        {
            Problems.Enqueue("The pictures' lettering needs a Japanese font. On Debian or Ubuntu: sudo apt-get install fonts-noto-cjk");
            return;
        }
        foreach (string problem in new RecipeWords(folders.Sources).UnreadKeys())
            Problems.Enqueue(problem);
        List<Source> sources = FindSources();
        string password = ReadPassword();
        var labels = new Labels(folders.Sources);
        string state = StateOf(
            sources
                .OrderBy(source => source.Key, StringComparer.Ordinal)
                .Select(source => $"{source.Key} {source.Fingerprint}")
                .Prepend($"{Version} {password} {labels.Fingerprint}")
        );
        if (
            File.Exists(folders.StateFile)
            && File.ReadAllText(folders.StateFile) == state
            && File.Exists(folders.ResourcePack)
            && bundles.AreWhole()
        )
        {
            File.SetLastWriteTimeUtc(folders.StateFile, DateTime.UtcNow);
            return;
        }

        // This run changes the results, so the stored state is no longer true. If it stayed, this run ended early, and its changes were then
        // undone, the next run would believe that the results are up to date.
        File.Delete(folders.StateFile);
        // Drawings can take more than a gigabyte within a second, so the size is checked several times a second.
        using var cleaning = new Timer(ReturnMemory, null, TimeSpan.Zero, TimeSpan.FromSeconds(0.2));
        StoredFile[] resources = Make(sources, areDownloaded: false);
        WriteResources(resources);
        if (onlyBuiltIn)
        {
            Summary = $"{store.Made} of {resources.Length} built-in files made";
            return;
        }
        StoredFile[] assets = Make(sources, areDownloaded: true);
        int written = bundles.Write(assets, labels, password);
        if (Problems.IsEmpty)
            File.WriteAllText(folders.StateFile, state);
        Summary = $"{store.Made} of {resources.Length + assets.Length} files made, {written} bundles written";
    }

    /// <summary>
    /// Returns the memory of finished drawings to the system whenever the process has grown. The garbage collector doesn't know how large
    /// they are, and would keep gigabytes.
    /// </summary>
    void ReturnMemory(object? _)
    {
        if (Environment.WorkingSet < enough)
            return;
        // Meanwhile the timer goes on.
        enough = long.MaxValue;
        GC.Collect();
        GC.WaitForPendingFinalizers();
        NativeHeap.ReturnAll();
        enough = Environment.WorkingSet + Growth;
    }

    List<Source> FindSources()
    {
        (Source Source, string Place)[] sources =
        [
            .. kits.SelectMany(kit =>
                KitFiles.Of([kit], folders.Sources, Problems).Select(source => (source, $"a recipe of {kit.GetType().Name}"))
            ),
            .. HandWrittenFiles.In(folders.Sources).Select(source => (source, "a file in its place below content")),
        ];
        foreach (var twice in sources.GroupBy(each => each.Source.Key).Where(group => group.Count() > 1))
            Problems.Enqueue($"{twice.Key} has more than one source: {string.Join(" and ", twice.Select(each => each.Place))}.");
        return [.. sources.Select(each => each.Source).DistinctBy(source => source.Key)];
    }

    /// <summary>Makes the files of the sources that are downloaded, or of those that are built in.</summary>
    /// <param name="sources">
    /// Each source is removed before it is made. Sources share gigabytes of drawings, which are released with the last of them.
    /// </param>
    StoredFile[] Make(List<Source> sources, bool areDownloaded)
    {
        var files = new ConcurrentBag<StoredFile>();
        Queue<Source[]> families = TakeFamilies(sources, areDownloaded);
        HashSet<string> keys = [.. families.SelectMany(family => family).Select(source => source.Key)];
        int total = keys.Count + keys.Count(key => LowQuality.TwinKey(key, keys) is not null);
        using Timer progress = ReportProgress(() => files.Count, total);
        Parallel.ForEach(
            Partitioner.Create(Drain(families), EnumerablePartitionerOptions.NoBuffering),
            // Some wait for a drawing that another one makes, so there are two more than processors. Without a limit, the runtime would begin
            // ever more of them meanwhile.
            new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount + 2 },
            family =>
            {
                string key = "";
                try
                {
                    foreach (Source source in family)
                    {
                        key = source.Key;
                        StoredFile file = store.Get(source);
                        files.Add(file);
                        if (LowQuality.TwinKey(key, keys) is { } twin)
                            files.Add(store.Get(LowQuality.Twin(file, key = twin)));
                    }
                }
                catch (Exception error)
                {
                    string hint = error is KeyNotFoundException ? " Perhaps a word of its recipe is misspelt." : "";
                    Problems.Enqueue($"{key}: {error.Message}{hint}");
                }
            }
        );
        return [.. files.OrderBy(file => file.Key, StringComparer.Ordinal)];
    }

    /// <summary>
    /// A skeleton, its atlas and its page come from one drawing, so they are a family: on separate threads, they would only wait for each
    /// other.
    /// </summary>
    static Queue<Source[]> TakeFamilies(List<Source> sources, bool areDownloaded)
    {
        var families = new Queue<Source[]>(
            sources
                .Where(source => Source.IsDownloaded(source.Key) == areDownloaded)
                .GroupBy(source => (source.Origin, source.Stem))
                .Select(family => family.ToArray())
        );
        sources.RemoveAll(source => Source.IsDownloaded(source.Key) == areDownloaded);
        return families;
    }

    static IEnumerable<T> Drain<T>(Queue<T> queue)
    {
        while (queue.TryDequeue(out T? next))
            yield return next;
    }

    /// <summary>Prints the progress every second.</summary>
    static Timer ReportProgress(Func<int> count, int total)
    {
        int reported = 0;
        void Now(object? _)
        {
            int ready = count();
            if (ready != reported)
                Console.WriteLine($"Content: {ready} of {total} files are ready");
            reported = ready;
        }
        return new Timer(Now, null, 1000, 1000);
    }

    void WriteResources(StoredFile[] files)
    {
        var pack = new MemoryStream();
        ResourcePack.Write(pack, [.. files.Select(file => file.Asset)], files.Select(file => file.Read()));
        // A running game has the file open, so it is replaced only if it has changed.
        if (File.Exists(folders.ResourcePack) && File.ReadAllBytes(folders.ResourcePack).AsSpan().SequenceEqual(pack.ToArray()))
            return;
        File.WriteAllBytes(folders.ResourcePack + ".new", pack.ToArray());
        // Windows deletes a file that a game has open, but doesn't overwrite it.
        if (OperatingSystem.IsWindows())
            File.Delete(folders.ResourcePack);
        File.Move(folders.ResourcePack + ".new", folders.ResourcePack, overwrite: true);
    }

    /// <summary>Returns the hash of the lines. They are hashed one by one, because all recipes in one text would take hundreds of megabytes.</summary>
    static string StateOf(IEnumerable<string> everything)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string line in everything)
            hash.AppendData(Encoding.UTF8.GetBytes(line + '\n'));
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }

    /// <summary>The bundles' password is a setting of each installation. If there is none, this build generates one.</summary>
    string ReadPassword()
    {
        if (!File.Exists(folders.KeyFile))
            File.WriteAllText(folders.KeyFile, RandomNumberGenerator.GetString(PasswordLetters, 43));
        return File.ReadAllText(folders.KeyFile).Trim();
    }
}
