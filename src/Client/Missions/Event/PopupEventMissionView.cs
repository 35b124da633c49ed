namespace VEM.Missions;

public sealed class PopupEventMissionView : PopupViewBase
{
    [FromTemplate]
    public MissionBoardView board { get; private set; } = null!;

    public override Task UpdateView(IModel model)
    {
        // Fit the window to the longest tab, so that its size stays the same when the player changes tabs.
        window.Place.Size -= new Vector2(0, board.SpareWith(((PopupEventMissionModel)model).LongestList));
        return base.UpdateView(model);
    }

    public void UpdateList(PopupEventMissionModel model)
    {
        board.UpdateTab(model.TabModel, model.IsAllRecive);
        board.UpdateList(model.SubListModel);
    }
}
