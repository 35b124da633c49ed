namespace VEM.Events;

/// <summary>
/// The data of the camp quest, in the form that events use. The server sends no picture ids for it; they depend on <see cref="QuestType"/>.
/// </summary>
public sealed class QuestCampDataModel : EventDataModel
{
    const int FirstKind = 300;
    const int FirstLook = 3030;

    public CampQuestType QuestType { get; private set; }

    public void InjectData(QuestCampTopEntity top)
    {
        QuestType = (CampQuestType)Math.Clamp(top.quest_type - FirstKind, 0, (int)CampQuestType.All);
        EventId = FirstLook + (int)QuestType;
        QuestId = top.quest_id;
        ShopId = top.shop_id;
        BgId = $"{EventId}";
        BgmId = QuestRootPresenter.Music;
        (IsEnableMission, MissionBatch) = (true, top.mission_batch.IsSet());
        (IsFirstView, Schedule) = (top.is_first_view.IsSet(), Schedule.Of(top.period_data));
        TakeBonuses(top.effect_unit_list, sisters: []);
    }
}
