/*
 * Serves the tutorial's battles from a fixed list of lessons, in which one id stands for both the
 * stage and its team. The client can ask for the team and the stage's details, and EnterStage then
 * builds the battle from the same lesson. Nothing here reads or writes the player's own characters
 * or results.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The tutorial's four battles, from <c>content/World/Tutorial.json</c>. They use prepared teams, and give no rewards.</summary>
sealed class TutorialBattles : IQuestFamily, IEndpoints
{
    /// <param name="Id">The id of its stage and of its team.</param>
    sealed record Lesson(int Id, string TeamName, OwnedCharacter[] Team, [KeyOf(typeof(EncounterTable))] string Encounter, int Level)
    {
        /// <summary>
        /// Built anew on each access. With no stamina cost, first rewards or drops, it costs and
        /// gives nothing.
        /// </summary>
        public Stage Stage => new(Encounter, Level, Stamina: 0, First: [], Drops: []) { Id = Id };
    }

    static readonly Lesson[] lessons = Tables.Read<Lesson[]>("World/Tutorial");

    /// <summary>
    /// Ids come from the client, so an unknown one ends in a refusal instead of a null that each
    /// caller would have to check.
    /// </summary>
    static Lesson Find(long id) => Array.Find(lessons, lesson => lesson.Id == id) ?? throw Refusal.Notice("そのステージは見つかりません。");

    public void Add(EndpointTable table)
    {
        table.On<TutorialTeamListRequestEntity, TeamListEntity>(ApiName.TutorialTeam, ShowTeam);
        table.On<QuestStageDetailRequestEntity, QuestStageDetailResultEntity>(ApiName.TutorialStageDetail, ShowStage);
    }

    static TeamListEntity ShowTeam(Call call, TutorialTeamListRequestEntity request)
    {
        Lesson lesson = Find(request.preset_team_id);
        var team = new TeamListItemEntity
        {
            team_id = lesson.Id,
            team_name = lesson.TeamName,
            unit_list = [.. lesson.Team.Select(member => member.AsEntity())],
        };
        return new() { team_list = [team] };
    }

    static QuestStageDetailResultEntity ShowStage(Call call, QuestStageDetailRequestEntity request)
    {
        Lesson lesson = Find(request.stage_id);
        // The empty results make the stage look unplayed each time, whatever the player has done
        // before.
        var detail = call.AsDetail<QuestStageDetailResultEntity>(lesson.Stage, new StageResults());
        detail.is_skip = 0;
        // The previous lesson's team is weaker than this, and the team that the player learns to form is strong enough.
        detail.hint_power = lesson.Team.Sum(member => member.AsEntity().power) / 100 * 100;
        return detail;
    }

    public bool Has(int stage) => lessons.Any(lesson => lesson.Id == stage);

    public BattlePlan EnterStage(Call call, BattleStartRequestEntity order, bool isPractice)
    {
        Lesson lesson = Find(order.stage_id);
        // Only practice battles are let in. An unknown stage is refused before this, by Find.
        if (!isPractice)
            throw Refusal.Notice("このステージには出撃できません。");
        // The team comes from the lesson; whatever team the order names is ignored.
        var team = new BattleTeam([.. lesson.Team.Select(member => new BattleTeam.Member(member))]);
        return new BattlePlan("はじまりの旅", lesson.Stage.Name, lesson.Stage.Opposition(), team);
    }

    /// <summary>
    /// Empty because these battles leave nothing to record; the tutorial step is saved by
    /// TutorialEndpoints.
    /// </summary>
    public void Settle(Call call, BattleReport battle, BattleEndBattleResultDataEntity result) { }
}
