namespace VEM.Gacha;

/// <summary>Which characters appear in the cut-in at the end of the movie.</summary>
public enum GachaCutInPattern
{
    None,
    Single,
    All,
}

/// <param name="FileList">The movie's clips, in their order.</param>
public sealed record GachaMovieData(IReadOnlyList<string> FileList, GachaCutInPattern CutInPt)
{
    public IEnumerable<string> Paths => FileList.Select(name => $"{EntranceArt.Folder}/gachaMovie/{name}");

    public static GachaMovieData Of(GachaMovieDataEntity movie) => new(movie.file_list, (GachaCutInPattern)movie.cut_in_pattern);
}
