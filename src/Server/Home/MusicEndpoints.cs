using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The jukebox, which plays the home screen's music.</summary>
sealed class MusicEndpoints : IEndpoints
{
    /// <param name="File">By which the client knows it.</param>
    /// <param name="Rank">The player's rank from which it is there.</param>
    sealed record Music(int Id, [Asset(AssetAttribute.Music)] string File, string Name, string[] Credits, bool Vocal = false, int Rank = 0);

    static readonly Music[] pieces = Tables.Read<Music[]>("World/Music");

    public void Add(EndpointTable table)
    {
        table.On(ApiName.JukeboxMusicList, List);
        table.On<JukeboxRequest, JukeboxRequestRepository>(ApiName.JukeboxRequest, Choose);
    }

    static IEnumerable<Music> Known(Call call) => pieces.Where(music => music.Rank <= call.Player.Get<PlayerProfile>().Rank);

    static JukeboxMusicListRepository List(Call call)
    {
        string chosen = call.Player.Get<HomeMusic>().Id;
        return new() { result = { music_list = [.. Known(call).Select(music => Describe(music, music.File == chosen))] } };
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

    static JukeboxRequestRepository Choose(Call call, JukeboxRequest request)
    {
        Music music = Known(call).FirstOrDefault(music => music.Id == request.music_id) ?? throw Refusal.Notice("その曲は設定できません。");
        call.Player.Get<HomeMusic>().Id = music.File;
        call.Did(DeedKind.MusicChosen, music.Id);
        return new JukeboxRequestRepository();
    }
}
