using static VEM.Tutorial.ITutorialManageModel;

namespace VEM.Team;

/// <summary>
/// The numbers of the guide's three messages on the team screen: at the button that forms a team, in its popup, and at the start button.
/// </summary>
public sealed record SortieLesson(int Auto, int Confirm, int Start);

/// <summary>
/// The second and the third battle of the tutorial. The player begins with the team of the previous battle, and then lets the game form a
/// new team.
/// </summary>
public class TutorialFamily(ActionPresenter owner, QuestRootModel root) : QuestFamily(owner, root)
{
    public static bool IsDue => Reached < Progress.Battle_3;

    protected static TutorialManager Tutorial => GameManager.Instance.TutorialManager;
    protected static Progress Reached => (Progress)Tutorial.GetCurrentProgress();

    /// <summary>The step of the tutorial whose messages are shown.</summary>
    protected virtual Progress Step => Reached;
    protected int Battle => Step == Progress.Battle_1 ? 2 : 3;

    public override SortieLesson? Lesson =>
        Step switch
        {
            Progress.Battle_1 => new(0, 1, 2),
            Progress.Battle_2 => new(3, 4, 5),
            _ => null,
        };

    public override IReadOnlyList<TeamAutoButtonType> AutoGroups => [TeamAutoButtonType.Attribute, TeamAutoButtonType.MaxPower];
    public override bool IsPractice => true;
    protected override bool ReturnsFromPractice => false;
    protected override ApiName StageEndpoint => ApiName.TutorialStageDetail;

    protected override Teams CreateTeams() => new Presets(this);

    protected override void FillStart(BattleStartRequestEntity request, bool isPractice)
    {
        BattleData battle = Tutorial.GetBattleData(Battle);
        (request.stage_id, request.team_id) = (battle.StageId, battle.TeamId);
    }

    sealed class Presets(TutorialFamily family) : Teams(family)
    {
        public override Task<TeamListRepository> List() => Of(family.Battle - 1);

        public override async Task<TeamListItemEntity> Auto(int teamId, AutoCriteria criteria) =>
            (await Of(family.Battle)).result.team_list[0];

        Task<TeamListRepository> Of(int battle) =>
            Fetch(ApiName.TutorialTeam, new TutorialTeamListRequestEntity { preset_team_id = Tutorial.GetBattleData(battle).TeamId });
    }
}
