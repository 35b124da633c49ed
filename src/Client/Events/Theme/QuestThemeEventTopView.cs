namespace VEM.Events;

[FromTemplate]
public sealed class QuestThemeEventTopView : EventTopView
{
    ListView listView = null!;
    ListView challengeListView = null!;
    ButtonWrapper charaBtn = null!;
    ButtonWrapper trophyBtn = null!;
    ButtonWrapper rewardBtn = null!;

    /// <summary>The tags of the theme, which are shown if there are no tabs.</summary>
    ThemeTagRowView tags = null!;

    bool isEnded;

    public Observable<CustomEventData> OnClickList => listView.OnClick;
    public Observable<CustomEventData> OnClickChallengeList => challengeListView.OnClick;
    public Observable<Unit> OnClickChara => charaBtn.OnClick;
    public Observable<Unit> OnClickTrophy => trophyBtn.OnClick;
    public Observable<Unit> OnClickReward => rewardBtn.OnClick;

    public void UpdateButtons(ThemeEventDataModel data, bool hasRewards)
    {
        isEnded = data.IsEnded;
        charaBtn.Object.SetActive(!isEnded && data.ThemeUnitDataList.Count > 0);
        trophyBtn.Object.SetActive(!isEnded && data.TrophyDataList.Count > 0);
        rewardBtn.Object.SetActive(hasRewards);
        tags.Show(data.ThemeDataList).Forget();
    }

    public void UpdateBattleList(QuestThemeEventTopModel model, int firstRow)
    {
        listView.Show(ListModel.OfClickable(model.NormalRows), fromTop: true);
        listView.SetCenterItem(firstRow, model.NormalRows.Length);
        challengeListView.Show(ListModel.OfClickable(model.ChallengeRows), fromTop: true);
    }

    public void UpdateTab(QuestThemeEventTopModel model)
    {
        stageWindow!.ShowTabs(model.TabModel, outlastsEvent: true);
        tags.Object.SetActive(!isEnded && model.TabModel.GetTabsValue().Count < 2);
        listView.Object.SetActive(model.Shown == ThemeEventSubListType.Normal);
        challengeListView.Object.SetActive(model.Shown == ThemeEventSubListType.Challenge);
    }

    public void PlayAdvance(int stageId)
    {
        foreach (ChallengeListItemView row in challengeListView.GetItemViews().OfType<ChallengeListItemView>())
            row.PlayAdvance(stageId);
    }
}
