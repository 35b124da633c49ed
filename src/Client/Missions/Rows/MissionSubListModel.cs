namespace VEM.Missions;

/// <summary>Missions in the order of their rows: first those that can be received, last those that have been.</summary>
public sealed class MissionSubListModel : ListModel
{
    public MissionSubListModel(IEnumerable<MissionDataEntity> missions, string? stamp = null)
        : base(CustomeEventType.Click) =>
        SetListItems([
            .. missions
                .Select(entity => new MissionContentModel(entity, stamp))
                .OrderBy(mission => mission.ReceiveFlg)
                .ThenByDescending(mission => mission.AchievementFlg)
                .ThenBy(mission => mission.OrderNum)
                .Select(mission => new MissionSubListItemModel(mission)),
        ]);

    public IEnumerable<MissionContentModel> Missions => ListItems.Select(row => ((MissionSubListItemModel)row).Mission);
}
