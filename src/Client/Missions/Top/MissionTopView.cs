namespace VEM.Missions;

[FromTemplate]
public sealed class MissionTopView : SubViewBase, IView
{
    HomeSeasonPassIconView homeSeasonPassIconView = null!;
    ButtonWrapper seasonPassBtn = null!;

    [FromTemplate]
    public MissionBoardView board { get; private set; } = null!;

    /// <summary>The groups of the special tab. On this tab they replace the board's list.</summary>
    [FromTemplate]
    public MissionGroupsView groups { get; private set; } = null!;

    public Observable<Unit> OnClickSeasonPass => seasonPassBtn.OnClick;

    public void UpdateView(MissionTopModel model, MissionDataModel data)
    {
        board.UpdateTab(model.TabModel, data.IsAllReceive);
        board.UpdateList(model.MissionSubListModel);
        groups.Object.SetActive(model.MissionSubListModel is null);
        if (model.MissionSubListModel is null)
            groups.UpdateView(data.SpecialMissionData.MissionGroupList);
        homeSeasonPassIconView.UpdateShow(data.SeasonPassData is not null);
        homeSeasonPassIconView.UpdateBadge(data.SeasonPassData?.IsBatch == true);
        homeSeasonPassIconView.UpdateCount(data.SeasonPassData?.LimitText);
    }
}
