namespace VEM.Events;

/// <summary>A tab that says, while it is locked, what releases it.</summary>
[FromTemplate]
public sealed class BossRushTabItemView : TabItemViewBase
{
    CanvasGroup releaseRoot = null!;
    VEMTextLabel releaseText = null!;

    public override void UpdateTopic(bool isLock) => releaseRoot.Object.SetActive(isLock);

    public override void UpdateTopicText(string text) => releaseText.SetText(text);
}
