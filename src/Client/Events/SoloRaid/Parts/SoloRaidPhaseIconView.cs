namespace VEM.Events;

/// <summary>A phase as a medallion: plain, chosen, or being fought.</summary>
public sealed class SoloRaidPhaseIconView : Component
{
    [FromTemplate]
    SceneObject selectRoot = null!;

    [FromTemplate]
    SceneObject challengeRoot = null!;

    [FromTemplate]
    SceneObject lockIcon = null!;

    [FromTemplate]
    VEMTextLabel number = null!;

    /// <summary>Stands for the number on the challenge stage's.</summary>
    [FromTemplate]
    SceneObject crown = null!;

    [FromTemplate]
    TimelinePlayer unlock = null!;

    [FromTemplate]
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
