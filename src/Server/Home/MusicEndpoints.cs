using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The jukebox, which plays the home screen's music.</summary>
sealed class MusicEndpoints : IEndpoints
{
    /// <param name="File">The id that the client uses.</param>
    /// <param name="Rank">The player rank that unlocks it.</param>
    /// <param name="Episode">Reading this episode unlocks it, too.</param>
    sealed record Music(
        int Id,
        [Asset(AssetAttribute.Music)] string File,
        string Name,
        string[] Credits,
        bool Vocal = false,
        int Rank = 0,
        [KeyOf(typeof(EpisodeTable))] int Episode = 0
    );

    static readonly Music[] pieces = Tables.Read<Music[]>("World/Music");

    public void Add(EndpointTable table)
    {
        table.On(ApiName.JukeboxMusicList, List);
        table.On<JukeboxRequest>(ApiName.JukeboxRequest, Choose);
    }

    static IEnumerable<Music> Known(Call call) =>
        pieces.Where(music => HasRankFor(call, music) || (EpisodeTable.Find(music.Episode) is { } episode && call.HasRead(episode)));

    static bool HasRankFor(Call call, Music music) => music.Rank <= call.Player.Get<ProfileBook>().Rank;

    /// <summary>The music that the first reading of an episode unlocks, each with a link to the jukebox.</summary>
    public static ContentsUnlockListEntity[] OpenedBy(Call call, Episode episode) =>
        [
            .. pieces
                .Where(music => music.Episode == episode.Id && !HasRankFor(call, music))
                .Select(music => new ContentsUnlockListEntity { name = $"ホームの曲「{music.Name}」", move_type = (int)MoveType.Home }),
        ];

    static JukeboxMusicListEntity List(Call call)
    {
        string chosen = call.Player.Get<HomeMusicBook>().Id;
        return new() { music_list = [.. Known(call).Select(music => Describe(music, music.File == chosen))] };
    }

    static JukeboxMusicEntity Describe(Music music, bool isChosen) =>
        new()
        {
            music_id = music.Id,
            music_type = music.Vocal ? 1 : 2,
            music_file_name = music.File,
            music_name = music.Name,
            credit_1 = music.Credits[0],
            credit_2 = music.Credits[1],
            credit_3 = music.Credits[2],
            is_setting = isChosen ? 1 : 0,
        };

    static void Choose(Call call, JukeboxRequest request)
    {
        Music music = Known(call).FirstOrDefault(music => music.Id == request.music_id) ?? throw Refusal.Notice("その曲は設定できません。");
        var chosen = call.Player.Get<HomeMusicBook>();
        // The client sends the current music whenever the jukebox closes.
        if (chosen.Id != music.File)
            call.Did(DeedKind.MusicChosen, music.Id);
        chosen.Id = music.File;
    }
}
