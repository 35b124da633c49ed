namespace VEM.Gacha;

/// <summary>Who cuts into the movie's last cut.</summary>
public enum GachaCutInPattern
{
    None,
    Single,
    All,
}

/// <param name="FileList">Its clips, in the order of their cuts.</param>
public sealed record GachaMovieData(IReadOnlyList<string> FileList, GachaCutInPattern CutInPt)
{
    public IEnumerable<string> Paths => FileList.Select(name => $"{EntranceArt.Folder}/gachaMovie/{name}");

    public static GachaMovieData Of(GachaMovieDataEntity movie) => new(movie.file_list, (GachaCutInPattern)movie.cut_in_pattern);
}
