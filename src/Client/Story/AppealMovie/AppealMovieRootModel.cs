namespace VEM.Story;

/// <param name="Id">The id with which the movie is reported as shown.</param>
/// <param name="Path">The path of the movie in the catalogue.</param>
public sealed record AppealMovieDataModel(int Id, string Path);

public interface IAppealMovieRootModel : IModel
{
    /// <summary>The movies, in the order in which they are shown.</summary>
    IReadOnlyList<AppealMovieDataModel> MovieDataList { get; }
    void InjectData(AppealMovieDataEntity[] movies);
}

public sealed class AppealMovieRootModel : IAppealMovieRootModel
{
    public IReadOnlyList<AppealMovieDataModel> MovieDataList { get; private set; } = [];

    public void InjectData(AppealMovieDataEntity[] movies) =>
        MovieDataList = [
            .. movies.Select(movie => new AppealMovieDataModel(
                movie.movie_play_id,
                $"Assets/AssetBundles/Video/AppealMovie/{movie.movie_file_name}.mp4"
            )),
        ];
}
