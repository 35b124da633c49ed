namespace VEM.Events;

/// <summary>Tells the player that a guerrilla boss has appeared, after a battle or during a skip.</summary>
/// <param name="cancelSkipCount">The number of skipped runs that were cancelled because of the boss.</param>
public sealed class PopupStampedeBossArrivalModel(int eventId, int cancelSkipCount = 0) : ReadingPopupModel
{
    public string BossPath { get; } = StampedePictures.Boss(eventId);
    public int CancelSkipCount => cancelSkipCount;
    public override bool IsShownOnce => true;
}

public sealed class PopupStampedeBossArrivalPresenter()
    : PopupPresenterBase<PopupStampedeBossArrivalModel, PopupStampedeArrivalBossView>(
        "Assets/Prefabs/Popup/Quest/Event/StampedeEvent/PopupStampedeBossArrivalView.prefab"
    );
