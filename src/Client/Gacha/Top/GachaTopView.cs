/*
 * Draws one gacha out of a lineup and exposes the touches on the screen as streams. InitializeList
 * sizes the indicator and fills the list for a lineup; ChangeGachaData then redraws the parts that
 * depend on the lineup's current entry. The view stores no gacha itself, so each redraw works from
 * the model passed in.
 */
namespace VEM.Gacha;

[FromTemplate]
public sealed class GachaTopView : SubViewBase
{
    GachaListView listView = null!;
    CarouselIndicator indicator = null!;
    ArrowButtonView arrowView = null!;
    GachaSwaipeView swaipeView = null!;
    GachaHeaderView headerView = null!;
    GachaEventLogoView logoView = null!;
    GachaPickupAnimView pickupAnimationView = null!;

    /// <summary>The draw buttons, from right to left.</summary>
    GachaButtonView[] gachaButtons = [];

    /// <summary>One button for each <see cref="GachaOtherButton"/>.</summary>
    ButtonWrapper[] otherButtons = [];

    VEMTextLabel stampProgressText = null!;
    GachaStepView stepView = null!;
    GachaSelectPuView selectPuView = null!;
    GachaTokenView pickupTicket = null!;
    GachaTokenView lottery = null!;

    [FromTemplate]
    public ButtonWrapper DebugButton { get; private set; } = null!;

    public Observable<Unit> OnClickListWindow => listView.OnClick;

    /// <summary>Raised when a banner is clicked. The event's id is the gacha's index in the lineup.</summary>
    public Observable<CustomEventData> OnClickList => listView.OnClickList;

    /// <summary>Raised with 1 for the next gacha, and with -1 for the previous one.</summary>
    public Observable<int> OnTurn => arrowView.OnClick.Merge(swaipeView.OnDrag.Select(isLeftwards => isLeftwards ? 1 : -1));
    public Observable<GachaHeaderButtonType> OnClickHeaderButton => headerView.OnClick;
    public Observable<GachaDetailModel> OnClickGachaButton => gachaButtons.Select(button => button.OnClick).Merge();
    /// <summary>
    /// A button's index in the array is cast to the enum, so the order of the buttons must match
    /// the enum's values; Other relies on the same order in reverse.
    /// </summary>
    public Observable<GachaOtherButton> OnClickOtherButton =>
        otherButtons.Select((button, i) => button.OnClick.Select(_ => (GachaOtherButton)i)).Merge();
    public Observable<CustomEventData> OnClickSelectPickup => selectPuView.OnClick;

    public override void Initialize() => arrowView.Initialize();

    public void InitializeList(GachaTopModel lineup)
    {
        indicator.CreateIndicator(lineup.GachaDataList.Length, isNotDefaltSizeOver: false);
        arrowView.SetActiveArrow(lineup.GachaDataList.Length > 1);
        listView.InitializeList(lineup);
    }

    public bool IsListOpen => listView.IsOpen;

    public async Task ToggleListWindow(int current)
    {
        // The arrows are hidden before the list starts to move, and come back afterwards only if
        // the toggle has closed it.
        arrowView.Object.SetActive(false);
        await listView.Toggle(current);
        arrowView.Object.SetActive(!listView.IsOpen);
    }

    /// <summary>Shows the lineup's current gacha. The task ends when its logo is loaded.</summary>
    public Task ChangeGachaData(GachaTopModel lineup)
    {
        GachaModel gacha = lineup.Current;
        indicator.SetIndicator(lineup.CurrentIndex);
        listView.UpdateList(lineup);
        headerView.Show(gacha);
        // Slots run from right to left, so the details are read from the end. With three buttons
        // and two details, slot 0 gets detail 1, slot 1 gets detail 0, and slot 2 is out of range
        // and gets the default value.
        for (int slot = 0; slot < gachaButtons.Length; slot++)
            gachaButtons[slot].Show(gacha.GachaDetailList.ElementAtOrDefault(^(slot + 1)));
        stepView.Show(gacha);
        ShowPickUps(gacha);
        ShowTokens(gacha);
        return logoView.Show(gacha);
    }

    /// <summary>
    /// Can also be called alone when only the selected pick-ups have changed; the header, the draw
    /// buttons and the logo stay as they are.
    /// </summary>
    public void ShowPickUps(GachaModel gacha)
    {
        selectPuView.Show(gacha);
        Other(GachaOtherButton.CharaDetail).Object.SetActive(gacha.IsExistUnitDetail);
        Other(GachaOtherButton.GachaRate).SetGrayOut(gacha.IsNotSetSelectedPickup);
        // Step-up gachas, and types whose value is at least that of tutorial, get an empty list
        // here, whatever characters they contain.
        pickupAnimationView.Play(gacha.GachaType is GachaType.Stepup or >= GachaType.tutorial ? [] : gacha.CharaIdList);
    }

    void ShowTokens(GachaModel gacha)
    {
        Other(GachaOtherButton.GachaStamp).Object.SetActive(gacha.StampCard is not null);
        stampProgressText.SetText($"{gacha.StampCard?.StampCount ?? 0}/10");

        // The ticket itself must not be null: an item_id of 0 marks its absence and hides the
        // counter, which is still filled. The shop button depends on shop_id alone.
        GachaPickupTicketEntity ticket = gacha.PickupTicket;
        pickupTicket.Object.SetActive(ticket.item_id > 0);
        pickupTicket.Show(ticket.illust_id, ticket.item_count, ticket.limit_date_text);
        Other(GachaOtherButton.PickupTicketShop).Object.SetActive(ticket.shop_id > 0);

        lottery.Object.SetActive(gacha.IsLottery);
        lottery.Show(gacha.LotteryIllustId, gacha.HaveLotteryCount, "福引券の所持数");
    }

    ButtonWrapper Other(GachaOtherButton button) => otherButtons[(int)button];
}
