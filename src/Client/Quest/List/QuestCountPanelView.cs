namespace VEM.Quest;

/// <summary>Shows what is left of the daily count of a patrol or a practice, and the button to recover some of it.</summary>
[FromTemplate]
public sealed class QuestCountPanelView : Component
{
    const string Plenty = "#3f4961";
    const string UsedUp = "#ea6174";

    static readonly Vector2 usualSize = new(365, 54);
    static readonly Vector2 wideSize = new(385, 54);

    VEMTextLabel recoverTitle = null!;
    VEMTextLabel recoverNum = null!;
    ButtonWrapper recoveryButton = null!;

    public Observable<Unit> OnClickRecovery => recoveryButton.OnClick;

    public void Show(SearchQuestCountType type, int current, int max, bool canRecover)
    {
        bool isRewardUp = type == SearchQuestCountType.Rewardup;
        Object.SetActive(true);
        Place.Size = isRewardUp ? wideSize : usualSize;
        recoverTitle.SetText(isRewardUp ? TextType.REWARD_UP_NUM : TextType.CHALLENGE_NUM);
        recoverNum.SetText($"<color={(current == 0 ? UsedUp : Plenty)}>{current}</color>/{max}");
        recoveryButton.UpdateActive(canRecover);
    }

    public void Hide() => Object.SetActive(false);
}
