namespace VEM.Events;

/// <summary>A tab that says, while it is locked, what releases it.</summary>
public sealed class BossRushTabItemView : TabItemViewBase
{
    [FromTemplate]
    CanvasGroup releaseRoot = null!;

    [FromTemplate]
    VEMTextLabel releaseText = null!;

    public override void UpdateTopic(bool isLock) => releaseRoot.Object.SetActive(isLock);

    public override void UpdateTopicText(string text) => releaseText.SetText(text);
}
