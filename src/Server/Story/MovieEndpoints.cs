using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Shows each movie of <c>content/World/Movies.json</c> once.</summary>
sealed class MovieEndpoints : IEndpoints
{
    sealed record Movie(int Id, [Asset("Video/AppealMovie/{0}.mp4")] string File);

    static readonly Movie[] movies = Tables.Read<Movie[]>("World/Movies");

    public void Add(EndpointTable table)
    {
        table.On(ApiName.AppealMovieData, List);
        table.On<AppealMoviePlayRequest>(ApiName.AppealMoviePlay, Remember);
    }

    static AppealMovieEntity List(Call call)
    {
        // The client asks for the movies when it has shown the last login bonus.
        call.Player.Get<LoginBonusBook>().Unseen.Clear();
        var book = call.Player.Get<MovieBook>();
        // The client asks before it shows any. Whatever has begun earlier was interrupted.
        book.Begun.Clear();
        // On the first day, the player sees the prologue's movie instead.
        bool isLater = !call.Player.Get<ProfileBook>().IsNewOn(call.Today);
        return new()
        {
            movie_play_list =
            [
                .. movies
                    .Where(movie => isLater && !book.Ids.Contains(movie.Id))
                    .Select(movie => new AppealMovieDataEntity { movie_play_id = movie.Id, movie_file_name = movie.File }),
            ],
        };
    }

    /// <summary>
    /// The client reports a movie when it begins and when all have ended. Only the second report counts, so that one that was interrupted
    /// comes again.
    /// </summary>
    static void Remember(Call call, AppealMoviePlayRequest request)
    {
        var book = call.Player.Get<MovieBook>();
        book.Ids.UnionWith(request.movie_play_id_list.Intersect(movies.Select(movie => movie.Id)).Where(id => !book.Begun.Add(id)));
    }
}
