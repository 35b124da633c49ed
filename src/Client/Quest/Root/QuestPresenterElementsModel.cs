namespace VEM.Quest;

/// <summary>The parameters for opening the quest scene: the sub-screen, the stage and the team.</summary>
public abstract record QuestPresenterElementsModel : IPresenterElementsModel
{
    /// <summary>The requested sub-screen.</summary>
    public QuestSubPresenterType QuestType { get; init; }

    /// <summary>
    /// The sub-screen that really opens: the requested one, or the quests' main screen if the other parameters don't fit the requested one.
    /// </summary>
    public abstract QuestSubPresenterType Destination { get; }

    /// <summary>The sub-screen to which the back button leads.</summary>
    public QuestSubPresenterType BeforeSubPresenterType { get; init; }
    public BackGroundType BackGroundType { get; init; }

    // The stage ----------------------------------------------------------------------------------------------------

    public QuestCategory QuestCategory { get; init; }

    /// <summary>The difficulty; for a tower, its <see cref="eFinisGateType"/>.</summary>
    public int SelectDifficultyType { get; init; }
    public int QuestId { get; init; }
    public int StageId { get; init; }

    /// <summary>The kind of patrol or practice.</summary>
    public int QuestSearchType { get; init; }

    /// <summary>The type of the stage's cost. What the numbers mean depends on the kind of quest.</summary>
    public int CostType { get; init; }

    /// <summary>The data of the event to which the quest belongs; null for other quests.</summary>
    public EventDataModel? EventDataModel { get; init; }

    // The team -----------------------------------------------------------------------------------------------------

    /// <summary>The id of the selected character or sister.</summary>
    public int CharaId { get; init; }

    /// <summary>The ids of all characters or sisters to which a detail page can turn.</summary>
    public IReadOnlyList<int> IdList { get; init; } = [];

    /// <summary>The open tab of the detail page.</summary>
    public int TabId { get; init; }
    public int SelectTeamId { get; init; }

    /// <summary>The ids of the edited team's five characters; 0 for an empty place.</summary>
    public IReadOnlyList<int> AssigndList { get; init; } = [];

    /// <inheritdoc cref="TeamSelection.WasEmpty"/>
    public bool? WasEmpty { get; init; }
    public IReadOnlyList<SisterRequestEntity> AssigndSisterList { get; init; } = [];

    /// <summary>The member of the team that is borrowed, and from whom; null for none.</summary>
    public TeamCharaFriendData? Borrowed { get; init; }

    /// <summary>Which of the team's two places for sisters is edited. <see cref="SelectSisterId"/> is the sister who was in it.</summary>
    public int SisterSelectIndex { get; init; }
    public int SelectSisterId { get; init; }

    /// <summary>How many sisters can still be borrowed.</summary>
    public int SisterRentalCount { get; init; }
    public bool IsUnlimitedSisterRental { get; init; }

    /// <summary>Whether the requested sub-screen is the sortie screen, or a list or a detail page that opens from it.</summary>
    public bool IsForTeam =>
        QuestType
            is QuestSubPresenterType.TeamTop
                or QuestSubPresenterType.SelectUnit
                or QuestSubPresenterType.SelectSister
                or QuestSubPresenterType.Detail
                or QuestSubPresenterType.SisterDetail;
}
