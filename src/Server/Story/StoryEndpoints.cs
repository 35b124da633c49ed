using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The reading of an episode. In the library everything is recorded before the scenario plays.</summary>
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

        // Announce now what a won battle has unlocked.
        bool wasWon = book.Won.Remove(episode.Id) && book.Read.Remove(episode.Id);
        Story[] locked = [.. StoryTable.Of(StoryKind.Main).Where(chapter => !call.IsOpen(chapter.Episodes[0]))];
        var result = new PlayStoryEntity();
        if ((wasWon && book.Read.Add(episode.Id) ? FirstReading.RewardsOf(episode) : call.Read(episode)) is { } rewards)
        {
            result.reward_list = [.. rewards.Select(reward => call.Describe(reward).AsStoryReward())];
            result.unlock_list = MusicEndpoints.OpenedBy(call, episode);
        }
        result.scenario_list = call.EpisodesOf(episode.Story);
        result.unlock_scenario_list = [.. locked.Where(chapter => call.IsOpen(chapter.Episodes[0])).Select(StoryEntities.AsUnlocked)];
        if (Sequel(call, episode) is { } next && call.IsOpen(next))
            result.continuous_play_scenario_list = [call.AsContinuation(next)];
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
