namespace VEM.Events;

/// <summary>Asks whether to start a practice battle against a round.</summary>
public sealed class PopupSoloRaidMockBattleCheckModel(string stageName, int difficulty, int waveCount)
    : PopupDialogModel(
        PopupLayer.First,
        ["キャンセル", "開始する"],
        "模擬戦闘",
        $"{stageName} 第{difficulty}段階\nWAVE{waveCount}",
        PopupButtons.CrossNoYes,
        autoHide: true
    );

public sealed class PopupSoloRaidMockBattleCheckPresenter()
    : PopupDialogPresenterBase("Assets/Prefabs/Popup/Quest/Event/SoloRaid/PopupSoloRaidMockBattleCheckView.prefab");
