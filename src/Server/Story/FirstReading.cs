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
        Reward[] rewards = episode.Stones > 0 ? [Reward.Stones(episode.Stones)] : [];
        call.Grant(rewards);
        call.Did(DeedKind.EpisodeRead, episode.Id);
        return rewards;
    }

    /// <summary>
    /// When a chapter of the main story is unlocked, its first episode plays on the home screen. The others are read in the library.
    /// </summary>
    public static void BeginNextChapter(this Call call, HomeDataResultEntity home)
    {
        Story? chapter = StoryTable
            .Of(StoryKind.Main)
            .FirstOrDefault(each => each is { Id: > 0, IsSideStory: false } && call.IsNew(each.Episodes[0]));
        if (chapter?.Episodes[0] is not { Battle: null } first || call.Read(first) is not { } rewards)
            return;
        home.play_scenario = first.AsOpening();
        home.home_reward_data =
        [
            new()
            {
                popup_text = $"{chapter.Number}「{chapter.Name}」がはじまりました。\n続きは「ストーリー」で読めます。",
                reward_list = [.. rewards.Select(reward => call.Describe(reward).AsRewardItem())],
            },
        ];
    }
}
