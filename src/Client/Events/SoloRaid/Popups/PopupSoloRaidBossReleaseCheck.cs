namespace VEM.Events;

/// <summary>Asks whether to unlock a phase's boss.</summary>
public sealed class PopupSoloRaidBossReleaseCheckModel(string stageName, int dailyClearCount)
    : PopupModel(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: true)
{
    public string StageName => stageName;
    public int DailyClearCount => dailyClearCount;
}

public sealed class PopupSoloRaidBossReleaseCheckPresenter()
    : PopupPresenterBase<PopupSoloRaidBossReleaseCheckModel, PopupSoloRaidBossReleaseCheckView>(
        "Assets/Prefabs/Popup/Quest/Event/SoloRaid/PopupSoloRaidBossReleaseCheckView.prefab"
    );

[FromTemplate]
public sealed class PopupSoloRaidBossReleaseCheckView : PopupViewBase
{
    VEMTextLabel stageText = null!;
    VEMTextLabel attentionText = null!;

    public override Task UpdateView(IModel model)
    {
        var question = (PopupSoloRaidBossReleaseCheckModel)model;
        stageText.SetText(question.StageName);
        attentionText.SetText($"本日はあと{question.DailyClearCount}回までクリアが可能です");
        return base.UpdateView(model);
    }
}
