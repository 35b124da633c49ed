namespace VEM.Events;

[FromTemplate]
public sealed class QuestEventListitemView : ListItemViewBase<QuestEventSubListItemModel>
{
    SpriteView banner = null!;
    SceneObject scheduleRoot = null!;
    VEMTextLabel scheduleText = null!;
    SceneObject batch = null!;
    SceneObject LockRoot = null!;
    VEMTextLabel unlockText = null!;

    /// <summary>Two headers: for a running event, and for one that has ended.</summary>
    SceneObject[] headerObjects = [];

    protected override void Draw(QuestEventSubListItemModel row)
    {
        eventView.Object.Name = $"Event{row.QuestId}";
        eventView.UpdateInteractable(row.IsUnlock);
        LockRoot.SetActive(!row.IsUnlock);
        unlockText.SetText(row.UnlockCondition);
        batch.SetActive(row.IsBatch);
        scheduleRoot.SetActive(row.ScheduleText != "");
        scheduleText.SetText(row.ScheduleText);
        headerObjects[0].SetActive(row.Status == EventQuestStateType.Progress);
        headerObjects[1].SetActive(row.Status == EventQuestStateType.End);
        banner.UpdateRender(row.IllustId).Forget();
    }
}
