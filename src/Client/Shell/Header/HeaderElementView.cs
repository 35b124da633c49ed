/*
 * Draws the header's values in one layout and offers the streams of its buttons. HeaderView calls
 * the Update methods with values that HeaderPresenter passes on, mostly from HeaderModel, and each
 * method writes straight to its widget without keeping a copy. Parts marked as optional can be
 * null, so they are reached through null checks, and the streams of missing buttons are null too.
 * Initialize prepares the buttons. The stamina countdown is the one piece of state that this class
 * advances by itself, frame by frame, from the seconds it was last given.
 */
namespace VEM.Header;

/// <summary>One of the header's two layouts. A layout may lack some of these parts; updates of a missing part do nothing.</summary>
[FromTemplate]
public partial class HeaderElementView : Component
{
    /// <summary>
    /// Not optional, like the stamina, both item views and the root of the header's elements. These
    /// five are used without a null check, so a layout that lacks one would fail at the first
    /// update.
    /// </summary>
    RankView rank = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? userName;

    StaminaView stamina = null!;
    ItemView currency = null!;
    ItemView stone = null!;

    [FromTemplate(Optional = true)]
    ButtonWrapper? staminaBtn;

    [FromTemplate(Optional = true)]
    ButtonWrapper? stoneBtn;

    /// <summary>The screen's name with its background.</summary>
    [FromTemplate(Optional = true)]
    SceneObject? screenNameRoot;

    [FromTemplate(Optional = true)]
    VEMTextLabel? screenNameText;

    [FromTemplate(Optional = true)]
    ButtonWrapper? helpBtn;

    /// <summary>The back button. <see cref="UpdateActiveBackBtn"/> shows and hides it together with its parent object.</summary>
    [FromTemplate(Optional = true)]
    ButtonWrapper? backBtn;

    /// <summary>
    /// Switched as a whole by UpdateActiveHeaderElements, always opposite to the drawer place.
    /// </summary>
    SceneObject headerElementsRoot = null!;

    /// <summary>The position of the platform's menu button while the header's elements are hidden.</summary>
    [FromTemplate(Optional = true)]
    SceneObject? drawerPlace;

    [FromTemplate(Optional = true)]
    VEMTextLabel? campaignText;

    [FromTemplate(Optional = true)]
    ButtonWrapper? campaignBtn;

    /// <summary>
    /// Shown and hidden in place of the button itself, while the badge is set on the button. A
    /// layout can therefore have one of the two without the other.
    /// </summary>
    [FromTemplate(Optional = true)]
    SceneObject? beginnerMissionBase;

    [FromTemplate(Optional = true)]
    ButtonWrapper? beginnerMissionBtn;

    [FromTemplate(Optional = true)]
    ButtonWrapper? detailBtn;

    /// <summary>The experience that the player has gained towards the next rank.</summary>
    [FromTemplate(Optional = true)]
    Slider? levelSlider;

    [FromTemplate(Optional = true)]
    SceneObject? detailWindow;

    [FromTemplate(Optional = true)]
    VEMTextLabel? levelValue;

    [FromTemplate(Optional = true)]
    SkeletonGraphic? campaignSkeleton;

    [FromTemplate(Optional = true)]
    ButtonWrapper? recomendBtn;

    /// <summary>
    /// The icon takes its time text and its visibility through separate calls, while clicks come
    /// from the separate recommend button.
    /// </summary>
    [FromTemplate(Optional = true)]
    HomeRecommendIconView? recomendIconView;

    [FromTemplate(Optional = true)]
    HomePopuplarityIconView? popuplarityIconView;

    [FromTemplate(Optional = true)]
    HomeSeasonPassIconView? seasonPassIconView;

    [FromTemplate(Optional = true)]
    ButtonWrapper? popuplarityBtn;

    [FromTemplate(Optional = true)]
    ButtonWrapper? seasonPassBtn;

    /// <summary>The sizes of the badge: for numbers of one or two digits, and for "99+".</summary>
    public Vector2[] BadgeSize { get; set; } = [new(34), new(54, 34)];

    /// <summary>
    /// Each of these streams is null if the layout lacks the button, so a caller must check before
    /// it subscribes. HeaderPresenter replaces null with an empty stream.
    /// </summary>
    public Observable<Unit>? OnClickStaminaBtn => staminaBtn?.OnClick;
    public Observable<Unit>? OnClickStoneBtn => stoneBtn?.OnClick;
    public Observable<Unit>? OnClickHelpBtn => helpBtn?.OnClick;
    public Observable<Unit>? OnClickBackBtn => backBtn?.OnClick;
    public Observable<Unit>? OnClickCampaignBtn => campaignBtn?.OnClick;
    public Observable<PointerEvent>? OnEnterCampaignBtn => campaignBtn?.OnEnter;
    public Observable<PointerEvent>? OnExitCampaignBtn => campaignBtn?.OnExit;
    public Observable<Unit>? OnClickBeginnerMissionBtn => beginnerMissionBtn?.OnClick;
    public Observable<Unit>? OnClickDetailBtn => detailBtn?.OnClick;
    /// <summary>
    /// All the detail streams come from the same button, so a layout has either all of them or
    /// none.
    /// </summary>
    public Observable<long>? OnHoldDetailBtn => detailBtn?.OnHold;
    public Observable<PointerEvent>? OnDownDetailBtn => detailBtn?.OnDown;
    public Observable<PointerEvent>? OnUpDetailBtn => detailBtn?.OnUp;
    public Observable<PointerEvent>? OnEnterDetailBtn => detailBtn?.OnEnter;
    public Observable<PointerEvent>? OnExitDetailBtn => detailBtn?.OnExit;
    public Observable<Unit>? OnClickRecomendBtn => recomendBtn?.OnClick;
    public Observable<Unit>? OnClickPopuplarityBtn => popuplarityBtn?.OnClick;
    public Observable<Unit>? OnClickSeasonPassBtn => seasonPassBtn?.OnClick;

    /// <summary>
    /// Prepares each button that the layout has and skips the missing ones.
    /// </summary>
    public void Initialize()
    {
        // A new button field must be added to this list as well, or it is never initialized here.
        ButtonWrapper?[] buttons =
        [
            staminaBtn,
            stoneBtn,
            helpBtn,
            backBtn,
            campaignBtn,
            beginnerMissionBtn,
            detailBtn,
            recomendBtn,
            popuplarityBtn,
            seasonPassBtn,
        ];
        foreach (ButtonWrapper? button in buttons)
            button?.Initialize();
    }

    public void UpdateRank(int rank) => this.rank.UpdateRank(rank);

    public void UpdateUserName(string name) => userName?.SetText(name);

    /// <summary>
    /// Takes the finished text, with count and maximum already joined by the model, so this class
    /// never needs the two numbers. The parameter hides the field of the same name, hence "this".
    /// </summary>
    public void UpdateStamina(string stamina) => this.stamina.UpdateStamina(stamina);

    public void UpdateCurrency(int currency) => this.currency.UpdateOwn(currency);

    public void UpdateStone(int currency) => stone.UpdateOwn(currency);

    public void UpdateStaminaBtnInteractable(bool value) => staminaBtn?.UpdateInteractable(value);

    public void UpdateStoneBtnActive(bool value) => stoneBtn?.Object.SetActive(value);

    public void UpdateHelpBtnInteractable(bool value) => helpBtn?.UpdateInteractable(value);

    public void UpdateHelpBtnActive(bool active) => helpBtn?.UpdateActive(active);

    /// <summary>
    /// Does nothing if the button is missing or has no parent object.
    /// </summary>
    public void UpdateActiveBackBtn(bool active) => backBtn?.Object.Parent?.SetActive(active);

    public void UpdateActiveHeaderElements(bool active)
    {
        // The two objects take turns: with true the elements are visible and the drawer place is
        // hidden, with false it is the other way round.
        headerElementsRoot.SetActive(active);
        drawerPlace?.SetActive(!active);
    }

    public void UpdateScreenName(TextType screenName)
    {
        VEMDebug.Log(screenName);
        // NONE stands for a screen without a name. It hides the name with its background, and the
        // old text stays in the hidden label until the next real name overwrites it.
        bool isNamed = screenName != TextType.NONE;
        screenNameRoot?.SetActive(isNamed);
        if (isNamed)
            screenNameText?.SetText(screenName);
    }

    public void UpdateCampaignText(string text) => campaignText?.SetText(text);

    public void UpdateCampaignBtnInteractable(bool value) => campaignBtn?.UpdateInteractable(value);

    public void UpdateCampaignBtnActive(bool active) => campaignBtn?.UpdateActive(active);

    /// <summary>
    /// Starts the chosen animation on track 0, where it replaces the one that was playing, and
    /// repeats it until the next call. Nothing happens if the skeleton or its animation state is
    /// missing.
    /// </summary>
    public void UpdateCampaignAnim(bool flag) =>
        campaignSkeleton?.State?.SetAnimation(0, flag ? "campaign_on" : "campaign_off", loop: true);

    public void UpdateBegginerMissionBtnActive(bool active) => beginnerMissionBase?.SetActive(active);

    public void UpdateBeginnerMissionBtnBadged(bool badged) => beginnerMissionBtn?.UpdateBadge(badged);

    /// <summary>
    /// Sets only the number and the size. Whether the badge is visible is decided by
    /// UpdateBeginnerMissionBtnBadged.
    /// </summary>
    public void UpdateBeginnerMissionBtnBadgedCount(int count)
    {
        // 99 is the last number written out: it gives "99" at 34 by 34, while 100 gives "99+" at
        // 54 by 34.
        bool isMany = count >= 100;
        // Needs at least two entries in BadgeSize, the small size first and the wide one second.
        Vector2 size = BadgeSize[isMany ? 1 : 0];
        beginnerMissionBtn?.UpdateBadeText(isMany ? "99+" : $"{count}");
        beginnerMissionBtn?.UpdateBadgeSize(size.X, size.Y);
    }

    public void UpdateDetailBtnInteractable(bool value) => detailBtn?.UpdateInteractable(value);

    public void UpdateDetailWindow(bool _enable) => detailWindow?.SetActive(_enable);

    /// <summary>
    /// The label and the slider are independent, so a layout can have just one of them.
    /// </summary>
    public void UpdateExp(int current, int max)
    {
        // The text shows the raw numbers even where the slider falls back to 0, for example "5/0".
        levelValue?.SetText($"{current}/{max}");
        // The cast makes this a division of fractions: 50 of 200 gives 0.25, where whole numbers
        // would give 0. A maximum of 0, which the model holds until data arrives, must not be
        // divided by, so the slider is then set to empty.
        if (levelSlider is not null)
            levelSlider.Value = max == 0 ? 0 : (float)current / max;
    }

    /// <summary>
    /// Changes the text only. The icon has to be shown separately with UpdateRecomendShow.
    /// </summary>
    public void UpdateRecomendCount(string time) => recomendIconView?.UpdateCount(time);

    public void UpdateRecomendShow(bool show) => recomendIconView?.UpdateShow(show);

    public void UpdatePopuplarityShow(bool _show) => popuplarityIconView?.UpdateShow(_show);

    /// <summary>
    /// Passes on the phase without changing the visibility, so phase and visibility have to be set
    /// by separate calls.
    /// </summary>
    public void UpdatePopuplarityPhase(int _phase) => popuplarityIconView?.UpdatePhase(_phase);

    public void UpdatePopuplarityBadge(bool _isBadge) => popuplarityIconView?.UpdateBadge(_isBadge);

    public void UpdatePOpuplarityLimit(string _limit) => popuplarityIconView?.UpdateCount(_limit);

    public void UpdatePOpuplarityCounterEndAction(Action? _act) => popuplarityIconView?.SetCounterEndAction(_act);

    public void UpdateSeasonPassShow(bool _show) => seasonPassIconView?.UpdateShow(_show);

    public void UpdateSeasonPassBadge(bool isBadge) => seasonPassIconView?.UpdateBadge(isBadge);
}
