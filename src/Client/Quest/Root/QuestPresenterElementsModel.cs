namespace VEM.Quest;

/// <summary>What every way into the quest scene says: where to arrive, at which stage, and with which team.</summary>
public abstract record QuestPresenterElementsModel : IPresenterElementsModel
{
    /// <summary>The sub-screen that is asked for.</summary>
    public QuestSubPresenterType QuestType { get; init; }

    /// <summary>The sub-screen that opens: the quest top where the record does not fit the one that it asks for.</summary>
    public abstract QuestSubPresenterType Destination { get; }

    /// <summary>Where the way back leads.</summary>
    public QuestSubPresenterType BeforeSubPresenterType { get; init; }
    public BackGroundType BackGroundType { get; init; }

    // The stage ----------------------------------------------------------------------------------------------------

    public QuestCategory QuestCategory { get; init; }

    /// <summary>In a tower, its <see cref="eFinisGateType"/>.</summary>
    public int SelectDifficultyType { get; init; }
    public int QuestId { get; init; }
    public int StageId { get; init; }

    /// <summary>The kind of patrol or practice.</summary>
    public int QuestSearchType { get; init; }

    /// <summary>What the stage is paid with.</summary>
    public int CostType { get; init; }

    /// <summary>The event that is played.</summary>
    public EventDataModel? EventDataModel { get; init; }

    // The team -----------------------------------------------------------------------------------------------------

    /// <summary>The character or sister who was shown.</summary>
    public int CharaId { get; init; }

    /// <summary>Those whom a detail page turns through.</summary>
    public IReadOnlyList<int> IdList { get; init; } = [];

    /// <summary>The detail page's tab.</summary>
    public int TabId { get; init; }
    public int SelectTeamId { get; init; }

    /// <summary>The edited team's five places; 0 is an empty one.</summary>
    public IReadOnlyList<int> AssigndList { get; init; } = [];
    public IReadOnlyList<SisterRequestEntity> AssigndSisterList { get; init; } = [];

    /// <summary>Whose character is among them.</summary>
    public TeamCharaFriendData? Borrowed { get; init; }

    /// <summary>The sister's place that was edited, and who stood there.</summary>
    public int SisterSelectIndex { get; init; }
    public int SelectSisterId { get; init; }

    /// <summary>How many sisters may be borrowed.</summary>
    public int SisterRentalCount { get; init; }
    public bool IsUnlimitedSisterRental { get; init; }

    /// <summary>Whether it asks for the sortie screen, or for a list or a detail page behind that.</summary>
    public bool IsForTeam =>
        QuestType
            is QuestSubPresenterType.TeamTop
                or QuestSubPresenterType.SelectUnit
                or QuestSubPresenterType.SelectSister
                or QuestSubPresenterType.Detail
                or QuestSubPresenterType.SisterDetail;
}
