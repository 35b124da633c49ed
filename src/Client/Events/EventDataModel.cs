namespace VEM.Events;

/// <summary>
/// What the screens of one event share; each kind of event adds its own. It holds nothing that must be disposed of, so it outlives
/// the quest scene in a way back.
/// </summary>
public class EventDataModel
{
    public const string AssetPath = "Assets/AssetBundles/Sprites/EventQuest/";

    public QuestEventType EventType { get; set; }
    public int QuestId { get; set; }

    /// <summary>The number in the paths of its pictures.</summary>
    public int EventId { get; set; }
    public string EventName { get; set; } = "";

    /// <summary>Empty until the event's top has been fetched.</summary>
    public string BgId { get; set; } = "";
    public string BgmId { get; set; } = "";
    public EventQuestStateType EventStatus { get; set; }
    public bool IsEnded => EventStatus == EventQuestStateType.End;
    public Schedule Schedule { get; set; }
    public bool IsFirstView { get; set; }

    /// <summary>The character who stands on the top, if any.</summary>
    public EventTopUnitData? TopUnitData { get; set; }

    // The screens behind its buttons -------------------------------------------------------------------------------

    public int ShopId { get; set; }
    public bool ShopBatch { get; set; }
    public int GachaId { get; set; }
    public bool IsEnableMission { get; set; }
    public bool MissionBatch { get; set; }
    public IReadOnlyList<QuestEventEffectUnitData> EffectUnitListData { get; set; } = [];
    public IReadOnlyList<QuestEventEffectUnitData> EffectSisterListData { get; set; } = [];

    // What it tells on the way in ----------------------------------------------------------------------------------

    public IReadOnlyList<FirstScenarioData> Scenarios { get; set; } = [];

    /// <summary>The new episodes that are still to be announced. The server tells of each only once, and the player may leave before.</summary>
    public ScenarioDetailEntity[] UnlockScenarioList { get; set; } = [];

    /// <summary>Empty when no key visual is to be shown.</summary>
    public string StillIllustId { get; set; } = "";

    /// <summary>Where the logo stands on the key visual; null for one without.</summary>
    public Vector2? LogoPlace { get; set; }

    // What the player has chosen; a new answer leaves it alone -----------------------------------------------------

    public int CurrentTab { get; set; }
    public bool IsDamageChallenge { get; set; }

    /// <summary>The player has left from the missions, and is to find them open again.</summary>
    public bool IsOpenMission { get; set; }

    /// <summary>The stages that the sortie screen's arrows turn through, in the order of the top's list.</summary>
    public IReadOnlyList<int> OpenStageIds { get; set; } = [];

    public virtual string GetBgPath() => $"{AssetPath}BG{GameManager.Instance.QualityFolderName}/event_bg_{BgId}.png";

    public string GetLogoPath() => $"{AssetPath}LOGO/event_logo_{EventId}.png";

    public string GetStillPath() => $"Assets/AssetBundles/Sprites/PictureBook/Still/{StillIllustId}.png";

    /// <summary>Takes what the way back into the event says of it.</summary>
    public virtual void Resume(QuestEventPresenterElementsModel wayBack) => EventType = wayBack.EventType;

    /// <summary>Takes all that a top's answer has in common with those of other kinds. The event's id is its banner's.</summary>
    protected void Take(EventTopEntity top)
    {
        (QuestId, EventName, BgId, BgmId) = (top.quest_id, top.event_name, top.bg_id, top.bgm_id);
        EventId = int.TryParse(top.banner_id, out int id) ? id : 0;
        (EventStatus, Schedule) = ((EventQuestStateType)top.event_status, Schedule.Of(top.event_period_data));
        IsFirstView = top.is_first_view > 0;
        if (top is MissionEventTopEntity missions)
        {
            (IsEnableMission, MissionBatch) = (missions.mission_button_status > 0, missions.mission_batch > 0);
            AddNewEpisodes(missions.unlock_scenario_list);
        }
        if (top is ScenarioEventTopEntity told)
            Scenarios = [new(told.play_scenario)];
        if (top is KeyVisualEventTopEntity still)
        {
            StillIllustId = still.still_illust_id ?? "";
            LogoPlace = still.is_display_logo == 1 ? new(still.logo_x_coordinate, still.logo_y_coordinate) : null;
        }
        if (top is ShopEventTopEntity shop)
        {
            (ShopId, ShopBatch, GachaId) = (shop.shop_id, shop.shop_batch > 0, shop.gacha_id);
            TakeBonuses(shop.effect_unit_list, shop.effect_sister_unit_list);
        }
    }

    protected void AddNewEpisodes(ScenarioDetailEntity[]? episodes) =>
        UnlockScenarioList = [.. UnlockScenarioList.UnionBy(episodes ?? [], episode => episode.adv_id)];

    protected void TakeBonuses(EventEffectUnitEntity[]? characters, EventEffectUnitEntity[]? sisters) =>
        (EffectUnitListData, EffectSisterListData) = (
            QuestEventEffectUnitData.ListOf(characters),
            QuestEventEffectUnitData.ListOf(sisters)
        );
}
