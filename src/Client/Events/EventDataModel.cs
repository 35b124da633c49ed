namespace VEM.Events;

/// <summary>
/// The data that the screens of an event share. Each kind of event has its own subclass. It owns nothing that needs disposing, so the
/// history can keep it after the quest scene is gone.
/// </summary>
public class EventDataModel
{
    public const string AssetPath = "Assets/AssetBundles/Sprites/EventQuest/";

    public QuestEventType EventType { get; set; }
    public int QuestId { get; set; }

    /// <summary>The id in the paths of the event's pictures.</summary>
    public int EventId { get; set; }
    public string EventName { get; set; } = "";

    /// <summary>The id of the background; "" until the data of the event's main screen has been fetched.</summary>
    public string BgId { get; set; } = "";
    public string BgmId { get; set; } = "";
    public EventQuestStateType EventStatus { get; set; }
    public bool IsEnded => EventStatus == EventQuestStateType.End;
    public Schedule Schedule { get; set; }
    public bool IsFirstView { get; set; }

    /// <summary>The character on the event's main screen; null for none.</summary>
    public EventTopUnitData? TopUnitData { get; set; }

    // For the buttons of the event's main screen -------------------------------------------------------------------

    public int ShopId { get; set; }
    public bool ShopBatch { get; set; }
    public int GachaId { get; set; }
    public bool IsEnableMission { get; set; }
    public bool MissionBatch { get; set; }
    public IReadOnlyList<QuestEventEffectUnitData> EffectUnitListData { get; set; } = [];
    public IReadOnlyList<QuestEventEffectUnitData> EffectSisterListData { get; set; } = [];

    // What is shown when the player arrives ------------------------------------------------------------------------

    public IReadOnlyList<FirstScenarioData> Scenarios { get; set; } = [];

    /// <summary>
    /// New episodes that the player hasn't been told about yet. The server reports each only once, so they are kept here until they are
    /// announced.
    /// </summary>
    public ScenarioDetailEntity[] UnlockScenarioList { get; set; } = [];

    /// <summary>The id of the key visual; "" if none is to be shown.</summary>
    public string StillIllustId { get; set; } = "";

    /// <summary>The position of the logo on the key visual; null for a picture without the logo.</summary>
    public Vector2? LogoPlace { get; set; }

    // The player's choices, which new data from the server doesn't change ------------------------------------------

    public int CurrentTab { get; set; }
    public bool IsDamageChallenge { get; set; }

    /// <summary>Whether the missions were open when the player left the screen. They open again when the player returns.</summary>
    public bool IsOpenMission { get; set; }

    /// <summary>The ids of the stages between which the sortie screen's arrows move, in the order of the event's list.</summary>
    public IReadOnlyList<int> OpenStageIds { get; set; } = [];

    public virtual string GetBgPath() => $"{AssetPath}BG{GameManager.Instance.QualityFolderName}/event_bg_{BgId}.png";

    public string GetLogoPath() => $"{AssetPath}LOGO/event_logo_{EventId}.png";

    public string GetStillPath() => $"Assets/AssetBundles/Sprites/PictureBook/Still/{StillIllustId}.png";

    /// <summary>Restores the event's state from the parameters for returning to it.</summary>
    public virtual void Resume(QuestEventPresenterElementsModel wayBack) => EventType = wayBack.EventType;

    /// <summary>Sets the values that the server sends for an event's main screen. The event's id is taken from its banner.</summary>
    protected void Take(EventTopEntity top)
    {
        QuestId = top.quest_id;
        EventName = top.event_name;
        BgId = top.bg_id;
        BgmId = top.bgm_id;
        EventId = int.TryParse(top.banner_id, out int id) ? id : 0;
        (EventStatus, Schedule) = ((EventQuestStateType)top.event_status, Schedule.Of(top.event_period_data));
        IsFirstView = top.is_first_view.IsSet();
        if (top is MissionEventTopEntity missions)
        {
            (IsEnableMission, MissionBatch) = (missions.mission_button_status > 0, missions.mission_batch.IsSet());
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
            ShopId = shop.shop_id;
            ShopBatch = shop.shop_batch.IsSet();
            GachaId = shop.gacha_id;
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
