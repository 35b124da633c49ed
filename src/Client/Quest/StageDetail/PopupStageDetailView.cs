namespace VEM.Quest;

[FromTemplate]
public sealed class PopupStageDetailView : ScrollingPopupView
{
    const int LastOrdinaryRank = 100;

    TabView tabView = null!;

    /// <summary>The page of each tab.</summary>
    SceneObject[] tabTargets = [];

    PopupStageListView enemyListView = null!;
    PopupStageRankView rankView = null!;
    PopupStageRankView finisRankView = null!;
    SceneObject noCondition = null!;
    PopupStageListView firstRewardListView = null!;
    PopupStageListView dropRewardListView = null!;

    public Observable<int> OnClickTab => tabView.OnClick;
    public Observable<CustomEventData> EnemyOnClick => enemyListView.OnClickList;
    public Observable<CustomEventData> FirstRewardOnClick => firstRewardListView.OnClickList;
    public Observable<CustomEventData> DoropRewardOnClick => dropRewardListView.OnClickList;

    public override Task UpdateView(IModel model)
    {
        var stage = (PopupStageDetailModel)model;
        enemyListView.UpdateList(stage.EnemyListModel);
        firstRewardListView.UpdateList(stage.FirstRewardListModel);
        dropRewardListView.UpdateList(stage.DropRewardListModel);
        ShowConditions(stage.DetailRepository.stage_rank_condition_list);
        return base.UpdateView(model);
    }

    public void UpdateTabs(TabModel tabs)
    {
        tabView.Show(tabs);
        foreach ((int tab, SceneObject page) in tabTargets.Index())
            page.SetActive(tab == tabs.GetSelectedTabValue());
    }

    void ShowConditions(QusetStageDetailRankConditionEntity[] conditions)
    {
        bool isTower = conditions is [{ rank: > LastOrdinaryRank }, ..];
        noCondition.SetActive(conditions.Length == 0);
        rankView.UpdateScoreCondition(isTower ? [] : conditions);
        finisRankView.UpdateScoreCondition(isTower ? conditions : []);
    }
}
