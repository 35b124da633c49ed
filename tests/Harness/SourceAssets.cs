using VEM.Engine;

namespace VEM.Harness;

/// <summary>
/// Provides the assets that the game would download, without a download: from the sources, and from the bundles of the last content build.
/// </summary>
sealed class SourceAssets : BundleProvider
{
    readonly string password;
    readonly SourceBundle source;
    readonly AskedIndex index;
    readonly Dictionary<BundleLocation, AssetBundle> open = [];

    /// <summary>The assets that a test has added.</summary>
    SourceBundle? given;

    SourceAssets(BundleCache cache, string password)
        : base(cache, password)
    {
        this.password = password;
        string catalogue = Path.Combine(cache.Folder, "catalogue.bin");
        source = SourceBundle.Open(File.GetLastWriteTimeUtc(catalogue));
        BundleLocation[] built = CatalogueFile.Read(cache.Folder) is { } data ? [.. CatalogueIndex.Read(data).Bundles] : [];
        index = new AskedIndex([.. built, source.Location]);
    }

    public static SourceAssets Open()
    {
        string key = Path.Combine(Project.Build, "content.key");
        return new(
            new BundleCache(Path.Combine(Project.Build, "bundles"), TimeSpan.MaxValue),
            File.Exists(key) ? File.ReadAllText(key).Trim() : ""
        );
    }

    /// <summary>Creates a catalogue like the one after a new start of the game.</summary>
    public Catalogue NewCatalogue()
    {
        var catalogue = new Catalogue(new ContentSettings { Address = "", Password = password }, Cache) { Provider = this };
        catalogue.Use(index);
        return catalogue;
    }

    /// <summary>Adds files to a catalogue that <see cref="NewCatalogue"/> has created.</summary>
    public void Add(Catalogue catalogue, Dictionary<string, string> files)
    {
        given = new SourceBundle(files);
        catalogue.Use(new AskedIndex([.. index.Bundles, given.Location]));
    }

    public override Task<IBundleResource> Provide(BundleRequest request)
    {
        SourceBundle? known = new[] { source, given }.FirstOrDefault(bundle => bundle?.Location == request.Location);
        return known is null ? base.Provide(request) : Task.FromResult<IBundleResource>(known);
    }

    public override void Release(BundleLocation location, IBundleResource? resource)
    {
        if (resource is not SourceBundle)
            base.Release(location, resource);
    }

    /// <summary>Returns a picture immediately, for templates that are built without being loaded first.</summary>
    public Sprite? Picture(string key)
    {
        if (index.Find(key) is not { Bundle: { } bundle } location)
            return null;
        if (bundle == source.Location)
            return Read(source, location);
        if (!open.TryGetValue(bundle, out AssetBundle? opened))
            open[bundle] = opened = Open(bundle.PathIn(Cache.Folder), bundle);
        return Read(opened, location);
    }

    static Sprite Read(AssetBundle bundle, AssetLocation location) =>
        new(bundle.Picture(location), location.PixelsPerUnit, location.Border) { Name = Path.GetFileNameWithoutExtension(location.Key) };
}
