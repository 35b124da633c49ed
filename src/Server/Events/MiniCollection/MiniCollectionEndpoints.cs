using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A collection has one item and two reward tracks: first the player's own, then that of all players.</summary>
sealed class MiniCollectionEndpoints : IEndpoints
{
    /// <summary>The step of the player's own track that unlocks the rest of the story.</summary>
    const int StoryStep = 1;

    public void Add(EndpointTable table) =>
        table.On<MiniCollectionEventRequest, MiniCollectionEventEntity>(ApiName.MiniCollectionEventTop, Top);

    static MiniCollectionEventEntity Top(Call call, MiniCollectionEventRequest request)
    {
        EventVisit visit = call.VisitEvent(request.quest_id, EventKind.MiniCollection);
        GameEvent of = visit.Event;
        var (own, shared) = (of.Tracks[0], of.Tracks[1]);
        ReleaseStory(visit);
        var top = visit.Top<MiniCollectionEventEntity>();
        // Only this top screen needs the complete file name of its music.
        top.bgm_id += "_loop";
        top.event_id = of.Look;
        top.event_top_unit = visit.Host();
        top.display_story_button = 1;
        top.gacha_id = visit.IsRunning ? of.Gacha : 0;
        top.event_item_illust_id = call.Describe(Reward.Item(of.Items[0])).Illust;
        Dictionary<int, Reward> given = visit.GiveSteps(own);
        top.get_reward_achieved_ids = [.. given.Keys];
        // The client only announces the player's own rewards.
        visit.SendSteps(shared, $"「{of.Name}」の全体報酬");
        (top.acquisition_count, top.all_acquisition_count) = (visit.TotalOf(own), visit.TotalOf(shared));
        top.acquisition_reward_list = [.. of.Tracks.Select(track => visit.Describe(track, given))];
        top.next_reward = [.. of.Tracks.Select(track => Next(visit, track, top.event_item_illust_id)).OfType<NextRewardEntity>()];
        return top;
    }

    /// <summary>Unlocks the rest of the story, if the player has collected enough for it.</summary>
    internal static void ReleaseStory(EventVisit visit)
    {
        RewardTrack own = visit.Event.Tracks[0];
        if (visit.TotalOf(own) < own.Steps[StoryStep].Need)
            return;
        IEnumerable<Episode> waiting = StoryTable.Find(visit.Event.Id)!.Episodes.Where(each => each.Waits is not null);
        visit.Call.Player.Get<StoryBook>().Released.UnionWith(waiting.Select(each => each.Id));
    }

    static NextRewardEntity? Next(EventVisit visit, RewardTrack track, string itemIllust) =>
        visit.NextStep(track) is { } step
            ? new()
            {
                achieved_reward_type = track.Type,
                reward_type = (int)step.Reward.Kind,
                reward_id = step.Reward.Id,
                reward_count = step.Reward.Count,
                remain_value = step.Need - visit.TotalOf(track),
                event_item_illust_id = itemIllust,
            }
            : null;
}
