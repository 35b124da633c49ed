namespace VEM.Quest;

/// <summary>
/// Shows how many runs of a patrol or a practice are left today, or how many with increased rewards, and the button to recover some.
/// </summary>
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
