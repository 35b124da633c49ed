namespace VEM.Missions;

public sealed class PopupEventMissionView : PopupViewBase
{
    [FromTemplate]
    public MissionBoardView board { get; private set; } = null!;

    public void UpdateList(PopupEventMissionModel model)
    {
        board.UpdateTab(model.TabModel, model.IsAllRecive);
        board.UpdateList(model.SubListModel);
    }
}
