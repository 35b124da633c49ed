namespace VEM.Events;

public sealed class PopupSoloRaidBossReleaseCheckView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel stageText = null!;

    [FromTemplate]
    VEMTextLabel attentionText = null!;

    public override Task UpdateView(IModel model)
    {
        var question = (PopupSoloRaidBossReleaseCheckModel)model;
        stageText.SetText(question.StageName);
        attentionText.SetText($"本日はあと{question.DailyClearCount}回までクリアが可能です");
        return base.UpdateView(model);
    }
}
