/*
 * Draws the top screen of a boss rush. Bosses and damage challenges have separate list views, of
 * which UpdateBattleList activates the one that suits the tab. Clicks from both are merged, so the
 * presenter handles a row without knowing which list it came from.
 */
namespace VEM.Events;

[FromTemplate]
public sealed class QuestBossRushEventTopView : EventTopView
{
    ListView listView = null!;
    ListView challengeListView = null!;

    /// <summary>The button that opens the box gacha.</summary>
    ButtonWrapper oracleBtn = null!;

    ButtonWrapper rewardBtn = null!;

    public Observable<int> OnClickList => listView.OnClick.Merge(challengeListView.OnClick).Select(touch => touch.Id);
    public Observable<int> OnClickBattleTab => stageWindow!.OnClickTab;
    public Observable<Unit> OnClickOracle => oracleBtn.OnClick;
    public Observable<Unit> OnClickReward => rewardBtn.OnClick;

    public void UpdateButtons(BossRushEventDataModel data, bool hasRewards)
    {
        oracleBtn.Object.SetActive(data.BoxGachaQuestId > 0);
        oracleBtn.UpdateText(data.MoveButtonText);
        // The story button needs both conditions: a damage challenge event that hasn't ended.
        common!.StoryBtn!.Object.SetActive(data is { IsEnded: false, EventPattern: BossRushEventPattern.DamageChallenge });
        rewardBtn.Object.SetActive(hasRewards);
    }

    public void UpdateBattleList(TabModel tabs, BossRushEventSubListModel stages)
    {
        stageWindow!.ShowTabs(tabs);
        listView.Object.SetActive(!stages.IsChallenge);
        challengeListView.Object.SetActive(stages.IsChallenge);
        ListView shown = stages.IsChallenge ? challengeListView : listView;
        shown.Show(stages.Rows(), fromTop: true);
        // Centres the highest unlocked stage, counted from the lowest as 1: with five stages and
        // FirstOpen at 2, the item is 3 of 5. If all are locked, FirstOpen is 0 and the highest
        // stage is centred.
        shown.SetCenterItem(stages.Stages.Length - stages.FirstOpen, stages.Stages.Length);
    }

    /// <summary>Plays the animation of the reward steps for the challenge that was just fought.</summary>
    public void PlayAdvance(int stageId)
    {
        foreach (ChallengeListItemView row in challengeListView.GetItemViews().OfType<ChallengeListItemView>())
            row.PlayAdvance(stageId);
    }
}
