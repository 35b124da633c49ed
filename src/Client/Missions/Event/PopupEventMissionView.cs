namespace VEM.Missions;

public sealed class PopupEventMissionView : PopupViewBase
{
    [FromTemplate]
    public MissionBoardView board { get; private set; } = null!;

    public override Task UpdateView(IModel model)
    {
        // All tabs share the window, which must not jump between them.
        window.Place.Size -= new Vector2(0, board.SpareWith(((PopupEventMissionModel)model).LongestList));
        return base.UpdateView(model);
    }

    public void UpdateList(PopupEventMissionModel model)
    {
        board.UpdateTab(model.TabModel, model.IsAllRecive);
        board.UpdateList(model.SubListModel);
    }
}
