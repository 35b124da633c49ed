namespace VEM.Events;

/// <summary>A guerrilla boss has appeared, after a battle or in the middle of a skip.</summary>
/// <param name="cancelSkipCount">The runs of a skip that did not take place because of it.</param>
public sealed class PopupStampedeBossArrivalModel(int eventId, int cancelSkipCount = 0) : ReadingPopupModel
{
    public string BossPath { get; } = StampedePictures.Boss(eventId);
    public int CancelSkipCount => cancelSkipCount;
}

public sealed class PopupStampedeBossArrivalPresenter()
    : PopupPresenterBase<PopupStampedeBossArrivalModel, PopupStampedeArrivalBossView>(
        "Assets/Prefabs/Popup/Quest/Event/StampedeEvent/PopupStampedeBossArrivalView.prefab"
    );
