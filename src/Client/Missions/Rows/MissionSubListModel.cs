namespace VEM.Missions;

/// <summary>
/// The missions of a list in their order: first those whose reward can be received, last those whose reward was received.
/// </summary>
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
