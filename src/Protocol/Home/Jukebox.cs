/*
 * Lists the music for the home screen and saves the player's choice. The music_id of a list entry
 * is what JukeboxRequest sends, and the answer to that adds nothing to EmptyRepository.
 */
namespace VEM.Network.Domain;

public class JukeboxMusicListRepository : IResult
{
    public JukeboxMusicListEntity result = new();
}

public class JukeboxMusicListEntity
{
    public JukeboxMusicEntity[] music_list = [];
}

public class JukeboxMusicEntity
{
    public int music_id;

    /// <summary>1 with vocals, 2 without.</summary>
    public int music_type;
    public string music_file_name = "";
    public string music_name = "";
    public string credit_1 = "";
    public string credit_2 = "";
    public string credit_3 = "";
    /// <summary>
    /// Belongs to the single entry, as the list itself has no field for the current choice.
    /// </summary>
    public int is_setting;
}

/// <summary>Chooses the music of the home screen.</summary>
public class JukeboxRequest : IRequest<JukeboxRequestRepository>
{
    public int music_id;
}

public class JukeboxRequestRepository : EmptyRepository;
