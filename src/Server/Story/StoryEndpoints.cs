using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// The reading of an episode. Before the scenario plays, the client asks what the reading will bring. The server gives it when the client
/// reports the end.
/// </summary>
sealed class StoryEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On<PlayStoryRequestEntity, PlayStoryEntity>(ApiName.PlayStory, Play);
        // The server doesn't need to know how an episode was read.
        table.On<StorySaveDataRequest>(ApiName.StoryDataSave, (call, request) =>
        {
            call.Finish(request.adv_id);
        });
    }

    static PlayStoryEntity Play(Call call, PlayStoryRequestEntity request)
    {
        Episode episode = call.EnterEpisode(request.adv_id);
        var book = call.Player.Get<StoryBook>();
        if (episode.Battle is not null && !book.Fought.Contains(episode.Id))
            throw Refusal.Notice("先にバトルをクリアしてください。");

        // The reward of a won battle was given before it could be announced here. In worlds of an earlier version, the same is true of an
        // event's opening that was interrupted.
        bool wasGiven = (book.Won.Remove(episode.Id) || book.Begun.Contains(episode.Id)) && book.Read.Remove(episode.Id);
        Story[] locked = [.. StoryTable.Of(StoryKind.Main).Where(chapter => !call.IsOpen(chapter.Episodes[0]))];
        // The answer describes everything as it will be after the reading.
        bool isFirst = book.Read.Add(episode.Id);
        var result = new PlayStoryEntity { scenario_list = call.EpisodesOf(episode.Story) };
        if (isFirst)
        {
            result.reward_list = [.. FirstReading.RewardsOf(episode).Select(reward => call.Describe(reward).AsStoryReward())];
            result.unlock_list = MusicEndpoints.OpenedBy(call, episode);
        }
        result.unlock_scenario_list = [.. locked.Where(chapter => call.IsOpen(chapter.Episodes[0])).Select(StoryEntities.AsUnlocked)];
        if (Sequel(call, episode) is { } next && call.IsOpen(next))
            result.continuous_play_scenario_list = [call.AsContinuation(next)];
        if (isFirst && !wasGiven)
        {
            // The reading only counts when the client reports that the scenario was played. A battle has none, so it counts at once.
            book.Read.Remove(episode.Id);
            if (episode.Battle is null)
                book.Begun.Add(episode.Id);
            else
                call.Read(episode);
        }
        return result;
    }

    /// <summary>
    /// The next episode to read. A battle that was won is passed over, and one of another chapter is left out, because the client would
    /// look for it in the current chapter.
    /// </summary>
    static Episode? Sequel(Call call, Episode episode) =>
        episode.Story.Episodes.Skip(episode.Number).FirstOrDefault(next => next.Battle is null || !call.HasRead(next))
        ?? EpisodeTable.All.FirstOrDefault(next => next.After == episode.Id && next.Battle is null);
}
