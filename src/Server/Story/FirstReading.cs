using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The rewards of a first reading, and the chapters that start automatically.</summary>
static class FirstReading
{
    /// <summary>Counts an episode as read, and gives its reward if this is the first time.</summary>
    /// <returns>Whether it is the first time.</returns>
    public static bool Read(this Call call, Episode episode)
    {
        if (!call.Player.Get<StoryBook>().Read.Add(episode.Id))
            return false;
        call.Grant(RewardsOf(episode));
        call.Did(DeedKind.EpisodeRead, episode.Id);
        return true;
    }

    /// <summary>The first episode of a chapter that has been unlocked but not begun; null if there is none that begins by itself.</summary>
    static Episode? NextOpening(Call call) =>
        StoryTable
            .Of(StoryKind.Main)
            .FirstOrDefault(each => each is { Id: > 0, IsSideStory: false } && call.IsNew(each.Episodes[0]))
            ?.Episodes[0]
            is { Battle: null } first
            ? first
            : null;

    /// <summary>
    /// When a chapter of the main story is unlocked, its first episode plays on the home screen. The others are read in the library. It
    /// counts as read once it has been played, see <see cref="Finish"/>.
    /// </summary>
    /// <returns>Whether a chapter begins.</returns>
    public static bool BeginNextChapter(this Call call, HomeDataResultEntity home)
    {
        if (NextOpening(call) is not { Story: var chapter } first)
            return false;
        home.play_scenario = first.AsOpening();
        home.home_reward_data =
        [
            Announce(call, first, $"{chapter.Number}「{chapter.Name}」がはじまりました。\n続きは「ストーリー」で読めます。"),
        ];
        return true;
    }

    /// <summary>
    /// Announces the rewards of won story battles on the home screen. The library does so after the battle, unless the game was closed
    /// meanwhile.
    /// </summary>
    public static void TellOfWins(this Call call, HomeDataResultEntity home)
    {
        HashSet<int> won = call.Player.Get<StoryBook>().Won;
        home.home_reward_data =
        [
            .. won.Select(EpisodeTable.Find)
                .OfType<Episode>()
                .Select(episode => Announce(call, episode, $"「{episode.Title}」のバトルに勝利しました。")),
        ];
        won.Clear();
    }

    static HomeRewardEntity Announce(Call call, Episode episode, string text) =>
        new() { popup_text = text, reward_list = [.. RewardsOf(episode).Select(reward => call.Describe(reward).AsRewardItem())] };

    /// <summary>
    /// Counts a scenario as read. The client reports it when the scenario was played to its end or skipped, so an interrupted one brings
    /// nothing yet. One that begins by itself is sent at each visit until then.
    /// </summary>
    public static void Finish(this Call call, int id)
    {
        bool wasBegun = call.Player.Get<StoryBook>().Begun.Remove(id);
        if (EpisodeTable.Find(id) is { } episode && (wasBegun || episode == NextOpening(call)))
            call.Read(episode);
    }

    /// <summary>The opening of an event, if the player has never heard it to its end; otherwise null.</summary>
    public static Episode? Unheard(this Call call, Episode? opening) =>
        opening is not null && (call.IsNew(opening) || call.Player.Get<StoryBook>().Begun.Contains(opening.Id)) ? opening : null;

    public static Reward[] RewardsOf(Episode episode) => episode.Stones > 0 ? [Reward.Stones(episode.Stones)] : [];
}
