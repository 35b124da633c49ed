namespace VEM.Quest;

/// <summary>The parameters for opening the quest scene: with which sub-screen, stage and team.</summary>
public abstract record QuestPresenterElementsModel : IPresenterElementsModel
{
    /// <summary>The sub-screen that is asked for.</summary>
    public QuestSubPresenterType QuestType { get; init; }

    /// <summary>The sub-screen that really opens. This is the quest top if the parameters don't fit the one that is asked for.</summary>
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

    /// <summary>The id of the character or sister that was shown.</summary>
    public int CharaId { get; init; }

    /// <summary>The ids of all characters or sisters to which a detail page can turn.</summary>
    public IReadOnlyList<int> IdList { get; init; } = [];

    /// <summary>The open tab of the detail page.</summary>
    public int TabId { get; init; }
    public int SelectTeamId { get; init; }

    /// <summary>The ids of the edited team's five characters; 0 for an empty place.</summary>
    public IReadOnlyList<int> AssigndList { get; init; } = [];
    public IReadOnlyList<SisterRequestEntity> AssigndSisterList { get; init; } = [];

    /// <summary>The member of the team that is borrowed, and from whom; null for none.</summary>
    public TeamCharaFriendData? Borrowed { get; init; }

    /// <summary>The number of the edited place for a sister. <see cref="SelectSisterId"/> is the sister who was there.</summary>
    public int SisterSelectIndex { get; init; }
    public int SelectSisterId { get; init; }

    /// <summary>How many sisters can still be borrowed.</summary>
    public int SisterRentalCount { get; init; }
    public bool IsUnlimitedSisterRental { get; init; }

    /// <summary>Whether the sortie screen is asked for, or a list or a detail page that belongs to it.</summary>
    public bool IsForTeam =>
        QuestType
            is QuestSubPresenterType.TeamTop
                or QuestSubPresenterType.SelectUnit
                or QuestSubPresenterType.SelectSister
                or QuestSubPresenterType.Detail
                or QuestSubPresenterType.SisterDetail;
}
