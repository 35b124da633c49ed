namespace VEM.Events;

/// <summary>The view of the world raid's main screen: a gate, through which the current boss can be seen.</summary>
[FromTemplate]
public sealed class QuestWorldRaidEventTopView : EventTopView
{
    WorldRaidTicketView tickets = null!;
    SpriteView gateBg = null!;
    ButtonWrapper startBtn = null!;
    ButtonWrapper rentalBtn = null!;
    SceneObject eventEndIcon = null!;

    public Observable<Unit> OnClickStart => startBtn.OnClick;
    public Observable<Unit> OnClickRental => rentalBtn.OnClick;
    public Observable<Unit> OnClickTicketAdd => tickets.OnClickTicketRecovery;

    public Task UpdateView(WorldRaidEventDataModel data)
    {
        tickets.Show(data.CostItemData, data.IsEnded);
        startBtn.UpdateBadge(data.IsNotice);
        startBtn.SetGrayOut(data.IsEnded);
        rentalBtn.UpdateBadge(data.IsFriendRentalRewardBatch);
        eventEndIcon.SetActive(data.IsEnded);
        gateBg.UpdateColor(data.IsEnded ? UIUtility.disabledColor : SKColors.White);
        return gateBg.UpdateRender(WorldRaidArt.Gate(data.GateBgId), keepActive: true);
    }

    public override Task Hide()
    {
        gateBg.UpdateToBlank();
        return base.Hide();
    }
}
