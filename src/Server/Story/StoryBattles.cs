using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The battles that are episodes of a story. They cost nothing, and only give the episode's own reward.</summary>
sealed class StoryBattles : IQuestFamily, IEndpoints
{
    /// <summary>Added to an episode's id to get the id of its battle's stage.</summary>
    const int FirstStage = 1_000_000_000;

    public void Add(EndpointTable table) =>
        table.On<StoryGetStageRequest, StoryGetStageEntity>(ApiName.StoryGetStageId, (call, request) =>
            call.EnterEpisode(request.adv_id) is { Battle: not null } episode
                ? new StoryGetStageEntity { stage_id = FirstStage + episode.Id }
                : throw Refusal.Notice("このストーリーにバトルはありません。")
        );

    public bool Has(int stage) => stage > FirstStage && EpisodeTable.Find(stage - FirstStage)?.Battle is not null;

    public BattlePlan EnterStage(Call call, BattleStartRequestEntity order, bool isPractice)
    {
        Episode episode = call.EnterEpisode(order.stage_id - FirstStage);
        EpisodeBattle battle = episode.Battle!;
        var team = new BattleTeam([.. battle.Team.Select(member => new BattleTeam.Member(member))]);
        return new BattlePlan(episode.Story.Name, episode.Title, EncounterTable.Get(battle.Encounter).At(battle.Level), team);
    }

    /// <summary>
    /// A defeat also counts: the client then offers to continue as after a win, and doesn't tell the server which one the player chose.
    /// </summary>
    public void Settle(Call call, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        if (battle.Report.is_retire.IsSet())
            return;
        Episode episode = EpisodeTable.Find(battle.Start.Stage - FirstStage)!;
        var book = call.Player.Get<StoryBook>();
        book.Fought.Add(episode.Id);
        // Remember the win, because the game may be closed before the library can announce it.
        if (battle.IsWon && call.Read(episode))
            book.Won.Add(episode.Id);
    }
}
