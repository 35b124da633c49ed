using static VEM.Team.TeamAutoButtonType;

namespace VEM.Team;

/// <summary>The sub-screens for editing a team. The team menu and the quest scene both have them, with different enum values.</summary>
public enum TeamPage
{
    Top,
    Members,
    Sisters,

    /// <summary>A character's detail page, on the tab that was used last.</summary>
    Detail,
    SisterDetail,
}

/// <summary>
/// What a team is edited for: a kind of quest (<see cref="QuestFamily"/>), or no particular stage (<see cref="TeamMenu"/>). It defines
/// everything in the editing of teams that depends on the scene, the category or the event. Each screen creates its own when it opens.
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

    /// <summary>Whether the event bonuses of characters and sisters are ignored.</summary>
    public virtual bool IsBonusOff => false;

    /// <summary>Whether an automatic formation can prefer characters with a bonus.</summary>
    public virtual bool OffersBonusChoice => false;

    /// <summary>Whether all members must have the same attribute, so that filters and formations don't offer a choice of it.</summary>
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

    /// <summary>The id of the team that the player chose last. It is saved, so it is still known after a restart.</summary>
    public int SavedTeamId
    {
        get => GameManager.Instance.SaveManager.GetValue(SavedTeamKey);
        set
        {
            GameManager.Instance.SaveManager.SetValue(SavedTeamKey, value);
            GameManager.Instance.SaveManager.Save();
        }
    }

    /// <summary>The id of the team to show first, if the list contains it.</summary>
    public virtual int WantedTeamId => SavedTeamId;

    /// <summary>Lends a character to friends. The place is 1 or 2, because two characters can be lent; 0 ends the lending.</summary>
    public virtual Task Lend(int place, int unitId) => throw new NotSupportedException($"{GetType().Name} lends nobody.");

    /// <summary>Starts the music and shows the background.</summary>
    public abstract Task Enter();

    /// <summary>Returns the history entry that leads back to the current sub-screen.</summary>
    public abstract HistoryModel History();

    /// <summary>Opens another sub-screen and ends the running action.</summary>
    public abstract void Open(TeamPage page);

    protected CharaDetailTabType DetailTab => (CharaDetailTabType)host.SelectedTabOf(UnitType.Chara);
}
