/*
 * Works out the current box gacha's item drops in the main quest, the base amount in Promise and
 * the team's actual amount in Find. The team screens reuse the base methods, but with the event
 * from WithSharedBonus, so they show the bonuses that Find applies.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A box gacha has no stages. Its item drops in the main quest, whose sortie screen asks it for the bonuses of teams.</summary>
sealed class BoxFamily() : EventFamily(EventKind.Box), IMainStageDrops
{
    const int ItemsPerStamina = 4;

    public IEnumerable<Reward> Promise(Call call, Stage stage) =>
        call.MainQuestBox() is { } box ? [Reward.Item(box.Items[0], stage.Stamina * ItemsPerStamina)] : [];

    /// <summary>
    /// FoundBy rounds each run down before Times: 10 stamina with a 25% team gives 40 * 125 / 100 =
    /// 50 a run.
    /// </summary>
    public IEnumerable<Reward> Find(Call call, Stage stage, Team team, int runs) =>
        call.MainQuestBox() is { } box ? [call.WithSharedBonus(box).FoundBy(team, stage.Stamina * ItemsPerStamina).Times(runs)] : [];

    public override TeamListEntity DescribeTeams(EventVisit visit, QuestEventTeamListRequest request) =>
        base.DescribeTeams(InMainQuest(visit), request);

    public override TeamUnitListEntity DescribeCandidates(EventVisit visit, QuestEventTeamListRequest request) =>
        base.DescribeCandidates(InMainQuest(visit), request);

    public override TeamListItemEntity FormTeam(EventVisit visit, EventTeamAutoRequestEntity request) =>
        base.FormTeam(InMainQuest(visit), request);

    static EventVisit InMainQuest(EventVisit visit) => new(visit.Call, visit.Call.WithSharedBonus(visit.Event));
}
