namespace VEM.Events;

/// <summary>The icon of a solo raid's phase, which can be marked as selected and as being fought.</summary>
[FromTemplate]
public sealed class SoloRaidPhaseIconView : Component
{
    SceneObject selectRoot = null!;
    SceneObject challengeRoot = null!;
    SceneObject lockIcon = null!;
    VEMTextLabel number = null!;

    /// <summary>Replaces the number if the phase is the challenge stage.</summary>
    SceneObject crown = null!;

    TimelinePlayer unlock = null!;
    CanvasGroup look = null!;

    [FromTemplate]
    public ButtonWrapper Btn { get; private set; } = null!;

    public void UpdateView(SoloRaidEventStageData stage, bool isLock)
    {
        number.SetText(stage.IsChallengeStage ? "" : $"{stage.StageNo}");
        crown.SetActive(stage.IsChallengeStage);
        lockIcon.SetActive(isLock);
        unlock.Object.SetActive(false);
    }

    public void UpdateSelect(bool isSelect, bool isChallenging)
    {
        selectRoot.SetActive(isSelect);
        challengeRoot.SetActive(isChallenging);
    }

    public void UpdateBtnDisable(bool isDisable)
    {
        Btn.UpdateInteractable(!isDisable);
        look.Alpha = isDisable ? 0.45f : 1;
    }

    public Task UnlockAnim()
    {
        lockIcon.SetActive(false);
        unlock.Object.SetActive(true);
        return unlock.PlayToEnd();
    }
}
