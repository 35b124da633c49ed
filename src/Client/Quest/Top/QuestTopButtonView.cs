namespace VEM.Quest;

/// <summary>The button of one kind of quest, with its lock, its campaigns and its period.</summary>
[FromTemplate]
public sealed class QuestTopButtonView : Component
{
    ButtonWrapper btn = null!;
    CaptionTicker campaigns = null!;
    SceneObject dateRoot = null!;
    Image limitHead = null!;

    /// <summary>The pictures above the period: while the event runs, and while only its rewards can be collected.</summary>
    [FromTemplate]
    Sprite[] limitHeadSprites = [];

    VEMTextLabel dateTitleText = null!;
    VEMTextLabel dateDetailText = null!;

    /// <summary>The animation in which the chains and the lock break. Before it plays, they cover a locked button.</summary>
    TimelinePlayer locked = null!;

    VEMTextLabel unlockConditionText = null!;

    public QuestType Family { get; set; }
    public ButtonWrapper Button => btn;

    public void UpdateView(QuestTopButtonModel model)
    {
        locked.Stop();
        locked.Object.SetActive(!model.IsUnlocked);
        unlockConditionText.SetText(model.UnlockText);
        btn.UpdateInteractable(model.IsUnlocked);
        btn.UpdateBadge(model.Badged);
        campaigns.Show(model.CampaignTexts);
        dateRoot.SetActive(model.DateText.Length > 0);
        limitHead.Sprite = limitHeadSprites[model.IsProgress ? 0 : 1];
        dateTitleText.SetText(model.DateTitle);
        dateDetailText.SetText(model.DateText);
    }

    /// <summary>Plays the unlock animation. Completes at its end.</summary>
    public Task UnlockAnim()
    {
        unlockConditionText.SetText("");
        btn.SetGrayOut(false);
        return locked.PlayToEnd();
    }
}
