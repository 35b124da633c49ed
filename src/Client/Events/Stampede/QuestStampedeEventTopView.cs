namespace VEM.Events;

[FromTemplate]
public sealed class QuestStampedeEventTopView : EventTopView
{
    ListView listView = null!;
    ListView challengeListView = null!;
    GuerrillaBossGaugeView gauge = null!;
    ButtonWrapper rewardBtn = null!;
    VEMTextLabel medalCount = null!;
    TimelinePlayer warningRoot = null!;

    public GuerrillaBossGaugeView Gauge => gauge;
    public Observable<Unit> OnClickReward => rewardBtn.OnClick;
    public Observable<CustomEventData> OnClickStage => listView.OnClick.Merge(challengeListView.OnClick);

    public void UpdateMedals(long count) => medalCount.SetText($"{count}");

    public void UpdateBattleList(QuestStampedeEventTopModel model, int tab)
    {
        ListView shown = tab == QuestStampedeEventTopModel.BossTab ? challengeListView : listView;
        listView.Object.SetActive(shown == listView);
        challengeListView.Object.SetActive(shown == challengeListView);
        shown.Show(model.ListOf(tab), fromTop: true);
        stageWindow!.ShowTabs(model.BattleTabModel, hearsLocked: true);
    }

    /// <summary>Plays the warning that announces a boss. The warning stays until <see cref="OffWarning"/> is called.</summary>
    public Task PlayWarning()
    {
        BattleSe.Play(SoundData.BattleSe.Warning);
        warningRoot.Object.SetActive(true);
        return warningRoot.PlayToEnd();
    }

    public void OffWarning() => warningRoot.Object.SetActive(false);
}
