/*
 * Shows the weekly stages as a clickable list with a reward button that is active only while the
 * model has rewards, and exposes clicks as observables for a subscriber to handle.
 */
namespace VEM.Events;

[FromTemplate]
public sealed class EnchantQuestTopView : EventTopView
{
    ListView questList = null!;
    ButtonWrapper rewardBtn = null!;
    ButtonWrapper plusBtn = null!;

    public Observable<CustomEventData> OnClickList => questList.OnClick;
    public Observable<Unit> OnClickMission => Common!.MissionBtn!.OnClick;
    public Observable<Unit> OnClickRewardList => rewardBtn.OnClick;
    public Observable<Unit> OnClickPlus => plusBtn.OnClick;

    public void UpdateList(EnchantQuestTopModel model)
    {
        questList.Show(ListModel.OfClickable(model.Stages), fromTop: false);
        rewardBtn.Object.SetActive(model.RewardList.Length > 0);
    }

    public void PlayAdvance(int stageId)
    {
        // Each row gets the same stage id and decides itself what to play; item views of other
        // types are skipped.
        foreach (EnchantQuestListItemView row in questList.GetItemViews().OfType<EnchantQuestListItemView>())
            row.PlayAdvance(stageId);
    }
}
