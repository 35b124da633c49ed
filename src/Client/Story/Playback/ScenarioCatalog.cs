using VEM.Novel;

namespace VEM.Story;

/// <summary>Finds the files of scenarios in the catalogue, in the current quality and rating.</summary>
public sealed class ScenarioCatalog : IScenarioSource
{
    const string RootAddress = "Assets/AssetBundles/";

    public static string GetAdress(string fileName)
    {
        if (fileName.Split('/') is [_, "Characters", .., var folder, var file])
            return $"{LoadCharacterSkeleton.DataPath}{folder}/{file}";
        string address = RootAddress + fileName;
        string quality = LoadCharacterSkeleton.Quality;
        return address.Contains("/BackGrounds")
            ? address.Insert(address.LastIndexOf('/'), quality)
            : address.Replace("/HighQuality", quality);
    }

    public Task<T?> Load<T>(string fileName, CancellationToken unwanted)
        where T : class => AssetWrapper<T>.Hold(GetAdress(fileName), unwanted);

    /// <summary>
    /// Downloads files before they are needed. Errors are ignored here: a missing file is downloaded again when it is loaded, and the
    /// player is only told if that fails too.
    /// </summary>
    public async Task Download(IEnumerable<string> fileNames, CancellationToken stop)
    {
        if (Catalogue.Main is not { } catalogue)
            return;
        AssetLocation[] wanted = [.. fileNames.Select(GetAdress).Select(InRating).SelectMany(catalogue.Locate)];
        if (catalogue.DownloadSize(wanted) > 0)
            await catalogue.Download(wanted).Completion.WaitAsync(stop);
    }

    static string InRating(string address) =>
        RatingVariant.Of<SkeletonData>(address) is { } twin && AssetManager.AssetExists(twin) ? twin : address;
}
