using static VEM.Team.TeamAutoButtonType;

namespace VEM.Team;

/// <summary>The sub-screens of a team, which both the team menu and the quest scene have under numbers of their own.</summary>
public enum TeamPage
{
    Top,
    Members,
    Sisters,

    /// <summary>A character's detail, on the tab that was used last.</summary>
    Detail,
    SisterDetail,
}

/// <summary>
/// What a team is formed for: the team menu, or a <see cref="QuestFamily"/>. A team's screens get it once per visit, and never ask
/// for the scene, the category or the event themselves.
/// </summary>
public abstract class TeamPurpose(ActionPresenter owner, TeamSelection host) : ActionPart(owner)
{
    public static TeamPurpose Of(ActionPresenter owner, TeamSelection host) =>
        host switch
        {
            QuestRootModel quest => QuestFamily.Of(owner, quest),
            TeamRootModel { Type.Value: TeamSubPresenterType.Tutorial } => new TeamTutorialFamily(owner),
            _ => new TeamMenu(owner, (TeamRootModel)host),
        };

    public abstract eTeamScreenType ScreenType { get; }

    public Teams Teams => field ??= CreateTeams();

    protected virtual Teams CreateTeams() => new(this);

    /// <summary>Whether an event's bonuses count for nothing here.</summary>
    public virtual bool IsBonusOff => false;

    /// <summary>Whether an automatic formation can put those first who bring a bonus.</summary>
    public virtual bool OffersBonusChoice => false;

    /// <summary>Whether all members have one attribute, so that no filter and no formation asks for it.</summary>
    public virtual bool HidesAttribute => false;

    public virtual IReadOnlyList<TeamAutoButtonType> AutoGroups =>
        [
            .. Enum.GetValues<TeamAutoButtonType>()
                .Where(group =>
                    group switch
                    {
                        TeamAutoButtonType.Attribute => !HidesAttribute,
                        Effect => OffersBonusChoice,
                        _ => true,
                    }
                ),
        ];

    protected virtual SaveManager.Key SavedTeamKey => SaveManager.Key.SelectTeamId;

    /// <summary>The team that the player has chosen last; it outlasts the run.</summary>
    public int SavedTeamId
    {
        get => GameManager.Instance.SaveManager.GetValue(SavedTeamKey);
        set
        {
            GameManager.Instance.SaveManager.SetValue(SavedTeamKey, value);
            GameManager.Instance.SaveManager.Save();
        }
    }

    /// <summary>The team to begin with, if the list has it.</summary>
    public virtual int WantedTeamId => SavedTeamId;

    /// <summary>Puts a character into one of the places from which the player lends; the place 0 takes her back.</summary>
    public virtual Task Lend(int place, int unitId) => throw new NotSupportedException($"{GetType().Name} lends nobody.");

    /// <summary>Sets music and background.</summary>
    public abstract Task Enter();

    /// <summary>The way back to the sub-screen that is shown, for those who leave the scene.</summary>
    public abstract HistoryModel History();

    /// <summary>Switches the sub-screen; the running action ends.</summary>
    public abstract void Open(TeamPage page);

    protected CharaDetailTabType DetailTab => (CharaDetailTabType)host.SelectedTabOf(UnitType.Chara);
}
