using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The rewards of a first reading, and the chapters that start automatically.</summary>
static class FirstReading
{
    /// <returns>The rewards of the first reading; null if the episode was read before.</returns>
    public static Reward[]? Read(this Call call, Episode episode)
    {
        if (!call.Player.Get<StoryBook>().Read.Add(episode.Id))
            return null;
        Reward[] rewards = RewardsOf(episode);
        call.Grant(rewards);
        call.Did(DeedKind.EpisodeRead, episode.Id);
        return rewards;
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
    public static void BeginNextChapter(this Call call, HomeDataResultEntity home)
    {
        if (NextOpening(call) is not { Story: var chapter } first)
            return;
        home.play_scenario = first.AsOpening();
        home.home_reward_data =
        [
            new()
            {
                popup_text = $"{chapter.Number}「{chapter.Name}」がはじまりました。\n続きは「ストーリー」で読めます。",
                reward_list = [.. RewardsOf(first).Select(reward => call.Describe(reward).AsRewardItem())],
            },
        ];
    }

    /// <summary>
    /// A scenario counts as read once it has been played to its end, or skipped: the game may have been closed meanwhile. Until then, one
    /// that begins by itself is sent at each visit.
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
