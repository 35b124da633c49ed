using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The data that the top screens of all kinds of events share.</summary>
public static class EventTops
{
    const string FirstView = "first view";

    /// <summary>The position of the logo on the key visual, from its middle. The lower left of the pictures is left free for it.</summary>
    static readonly (int X, int Y) logo = (-340, -170);

    public static bool HasEntered(this EventVisit visit) => visit.Progress.Told.Contains(FirstView);

    /// <summary>Returns whether the player enters this run for the first time, and remembers it.</summary>
    public static bool TakeFirstView(this EventVisit visit) => visit.Progress.TakeFirst(FirstView);

    /// <summary>
    /// Fills all fields that the records of several kinds have. What is only shown once is marked as shown: the first view of a run with its
    /// picture, and new episodes. The opening plays in the first run only. Until it has been heard to its end, each visit counts as the first.
    /// </summary>
    public static T Top<T>(this EventVisit visit)
        where T : EventTopEntity, new()
    {
        GameEvent of = visit.Event;
        var top = new T
        {
            quest_id = of.Id,
            event_name = of.Name,
            bg_id = $"{of.Look}",
            banner_id = $"{of.Look}",
            bgm_id = of.Music,
            event_status = visit.Status,
            event_period_data = visit.Run.AsSchedule(),
        };
        Episode? opening = top is ScenarioEventTopEntity ? visit.Call.Unheard(StoryTable.Find(of.Id)?.Episodes[0]) : null;
        bool isFirst = visit.TakeFirstView() || opening is not null;
        top.is_first_view = isFirst.AsFlag();
        if (top is MissionEventTopEntity withMissions)
            TellMissions(visit, withMissions);
        if (top is ScenarioEventTopEntity withScenario)
            withScenario.play_scenario = opening?.AsOpening() ?? new();
        if (isFirst && top is KeyVisualEventTopEntity visual)
        {
            visual.still_illust_id = $"event_{of.Look}";
            visual.is_display_logo = 1;
            (visual.logo_x_coordinate, visual.logo_y_coordinate) = logo;
        }
        if (top is ShopEventTopEntity withShop)
            TellOffers(visit.Call, of, withShop);
        return top;
    }

    public static EventTopUnitEntity Host(this EventVisit visit) => visit.Event.Host!.AsEntity();

    /// <summary>The protocol's <c>mission_batch</c>.</summary>
    public static int MissionBadge(this EventVisit visit) => visit.Missions().CanReceiveAnyFlag();

    /// <summary>The protocol's <c>shop_batch</c>.</summary>
    public static int ShopBadge(this Call call, GameEvent of) => (call.FindShop(of.Shop) is { } shop && call.IsNew(shop)).AsFlag();

    /// <summary>An item with the number that the player has.</summary>
    public static CostItemDataEntity AsHeld(this Call call, int item) =>
        new()
        {
            item_id = item,
            illust_id = call.Describe(Reward.Item(item)).Illust,
            have_count = call.Held(item),
        };

    public static FirstPlayScenarioEntity AsOpening(this Episode episode) =>
        new()
        {
            adv_type = (int)episode.Story.Kind,
            adv_id = episode.Id,
            adv_file_name = episode.Story.File,
            adv_label_name = episode.Label,
        };

    /// <summary>Returns those episodes that the event has unlocked but not announced yet, and marks them as announced.</summary>
    public static Episode[] TakeNewEpisodes(this Call call, IEnumerable<Episode> episodes) =>
        [
            .. episodes.Where(each =>
                (each.EventStage > 0 || each.Waits is not null) && call.IsNew(each) && call.Player.Get<EventBook>().Announced.Add(each.Id)
            ),
        ];

    static RunningMissions[] Missions(this EventVisit visit) => visit.Call.Missions(list => list.Quest == visit.Event.Id);

    static void TellMissions(EventVisit visit, MissionEventTopEntity top)
    {
        (top.mission_button_status, top.mission_batch) = ((visit.Missions().Length > 0).AsFlag(), visit.MissionBadge());
        top.unlock_scenario_list =
        [
            .. visit.Call.TakeNewEpisodes(StoryTable.Find(visit.Event.Id)?.Episodes ?? []).Select(visit.Call.AsDetail),
        ];
    }

    static void TellOffers(Call call, GameEvent of, ShopEventTopEntity top)
    {
        top.shop_id = of.Shop;
        top.shop_batch = call.ShopBadge(of);
        top.gacha_id = of.Gacha;
        (top.effect_unit_list, top.effect_sister_unit_list) = (call.BonusCharacters(of), call.BonusSisters(of));
    }
}
