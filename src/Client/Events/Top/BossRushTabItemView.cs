namespace VEM.Events;

/// <summary>A tab that shows its unlock condition while it is locked.</summary>
[FromTemplate]
public sealed class BossRushTabItemView : TabItemViewBase
{
    CanvasGroup releaseRoot = null!;
    VEMTextLabel releaseText = null!;

    public override void UpdateTopic(bool isLock) => releaseRoot.Object.SetActive(isLock);

    public override void UpdateTopicText(string text) => releaseText.SetText(text);
}
