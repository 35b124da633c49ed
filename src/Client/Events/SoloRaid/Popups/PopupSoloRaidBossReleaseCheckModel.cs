namespace VEM.Events;

/// <summary>Asks whether to release a phase's boss.</summary>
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
