/*
 * Lists movies to play and reports those shown: the movie_play_id values of the list entries go
 * back in movie_play_id_list, and the report is answered with an EmptyRepository.
 */
namespace VEM.Network.Domain;

public class AppealMovieRepository : IResult
{
    public AppealMovieEntity result = new();
}

public class AppealMovieEntity
{
    public AppealMovieDataEntity[] movie_play_list = [];
}

public class AppealMovieDataEntity
{
    public int movie_play_id;

    /// <summary>Without folder and extension.</summary>
    public string movie_file_name = "";
    public string movie_url = "";
}

/// <summary>Reports which movies were shown.</summary>
public class AppealMoviePlayRequest : IRequest<EmptyRepository>
{
    public int[] movie_play_id_list = [];
}
