using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The six buttons of the quest screen.</summary>
public enum QuestKind
{
    Main,
    Patrol,
    Practice,
    Camp,
    Tower,
    Event,
}

/// <summary>
/// What a quest family adds to its button on the quest screen, such as a badge or a period. Locks and campaigns are already set.
/// </summary>
public interface IQuestTopPart : IFeature
{
    void Fill(Call call, QuestTopResultEntity top);
}

sealed class QuestTop : IEndpoints
{
    public void Add(EndpointTable table) => table.On(ApiName.QuestTop, Show);

    static QuestTopResultEntity Show(Call call)
    {
        var top = new QuestTopResultEntity();
        Fill(call, top.main, QuestKind.Main);
        Fill(call, top.search, QuestKind.Patrol);
        Fill(call, top.practice, QuestKind.Practice);
        Fill(call, top.camp, QuestKind.Camp);
        Fill(call, top.tower, QuestKind.Tower);
        Fill(call, top.events, QuestKind.Event);
        foreach (IQuestTopPart part in call.World.Features.All<IQuestTopPart>())
            part.Fill(call, top);
        return top;
    }

    static void Fill(Call call, QuestContentEntity button, QuestKind kind)
    {
        Unlock? unlock = Unlocks.Of(kind);
        bool isNew = unlock is not null && call.TakeNewUnlocks(call.Player.Get<UnlockBook>().OnTop, [unlock]).Length > 0;
        button.is_unlock = (call.LockOf(unlock) is null).AsFlag();
        button.is_first_unlock = isNew.AsFlag();
        // Also set for an open family, because the client shows the text until its unlock animation has played.
        button.unlock_condition = unlock?.LockText ?? "";
        button.campaign_list =
        [
            .. call.RunningCampaigns()
                .Where(campaign => campaign.Quest == kind && (campaign.Difficulty is null || campaign.Lock(call) is null))
                .Select(campaign => campaign.ForQuests(call)),
        ];
    }
}
