/*
 * Holds the header's state as reactive properties, which HeaderPresenter subscribes to and draws
 * in the view. Callers change it through the Set methods, which return the model so that calls can
 * be chained, and read it through read-only properties or the plain Get methods. A new subscriber
 * receives the current value at once, and setting an equal value raises no event. The recovery
 * times stay as they were last set, because the countdown itself runs in the view and reports each
 * recovered point through UpdateStaminaUp.
 */
namespace VEM.Header;

/// <summary>The values that the header shows. They are kept from screen to screen until they are set again.</summary>
public class HeaderModel : IHeaderModel
{
    /// <summary>
    /// The fields are private and writable, and the properties below expose them through read-only
    /// types. Changes therefore have to pass through the Set methods.
    /// </summary>
    readonly ReactiveProperty<int> rank = new();
    readonly ReactiveProperty<string> userName = new("");
    /// <summary>
    /// Stamina needs both a count and a maximum, since the two are shown together and the maximum
    /// limits the recovery.
    /// </summary>
    readonly ItemModel stamina = new();
    readonly ItemModel currency = new();
    readonly ItemModel stone = new();
    readonly ButtonModel staminaBtn = new();
    readonly ButtonModel helppBtn = new();
    /// <summary>
    /// Starts without a name, so the first drawing hides the name's background.
    /// </summary>
    readonly ReactiveProperty<TextType> screenName = new(TextType.NONE);
    readonly ReactiveProperty<bool> useBackBtn = new(false);
    /// <summary>
    /// Starts as true, so the header's elements are visible until a screen asks otherwise.
    /// </summary>
    readonly ReactiveProperty<bool> showHeaderElements = new(true);
    readonly ReactiveProperty<string> campaignText = new("キャンペーン実施中");
    readonly ButtonModel campaignBtn = new();
    /// <summary>
    /// Serves as both the button and its badge: BeinnerMissionBtn and BeginnerMissionBadge return
    /// this same object through two interfaces.
    /// </summary>
    readonly ButtonModel beinnerMissionBtn = new();
    readonly ButtonModel detailBtn = new();
    readonly ReactiveProperty<int> currentExp = new();
    /// <summary>
    /// Is 0 until the first data arrives, so code that divides by it must handle 0.
    /// </summary>
    readonly ReactiveProperty<int> maxExp = new();
    /// <summary>
    /// The three recovery values are what the server last sent, not what is left now. They do not
    /// run down here.
    /// </summary>
    readonly ReactiveProperty<int> allRecoveryTime = new();
    readonly ReactiveProperty<int> nextRecoveryTime = new();
    readonly ReactiveProperty<int> recoveryInterval = new();
    /// <summary>
    /// Starts as null, which is why the presenter skips the first value when it subscribes. The
    /// setter accepts only text that is not null.
    /// </summary>
    readonly ReactiveProperty<string?> recommendTime = new();

    public ReadOnlyReactiveProperty<int> Rank => rank;
    public ReadOnlyReactiveProperty<string> UserName => userName;
    public IOwnModel Stamina => stamina;
    public IItemModel Currency => currency;
    public IItemModel Stone => stone;

    /// <summary>
    /// A shortcut to the count inside the item model, so SetCurrencyCount changes both this and
    /// Currency.
    /// </summary>
    public ReadOnlyReactiveProperty<int> CurrencyCount => currency.Count;
    public ReadOnlyReactiveProperty<int> StoneCount => stone.Count;
    public IButtonModel StaminaBtn => staminaBtn;
    public IButtonModel HelpBtn => helppBtn;
    public ReadOnlyReactiveProperty<TextType> ScreenName => screenName;
    public ReadOnlyReactiveProperty<bool> UseBackBtn => useBackBtn;
    public ReadOnlyReactiveProperty<bool> ShowHeaderElements => showHeaderElements;
    public ReadOnlyReactiveProperty<string> CampaignText => campaignText;
    public IButtonModel CampaignBtn => campaignBtn;
    public IButtonModel BeinnerMissionBtn => beinnerMissionBtn;
    public IBadgeModel BeginnerMissionBadge => beinnerMissionBtn;
    public IButtonModel DetailBtn => detailBtn;

    /// <summary>The experience that the player has gained towards the next rank, for which <see cref="MaxExp"/> is needed.</summary>
    public ReadOnlyReactiveProperty<int> CurrentExp => currentExp;
    public ReadOnlyReactiveProperty<int> MaxExp => maxExp;

    /// <summary>The seconds until the stamina is full.</summary>
    public ReadOnlyReactiveProperty<int> AllRecoveryTime => allRecoveryTime;

    /// <summary>The seconds until the next point of stamina.</summary>
    public ReadOnlyReactiveProperty<int> NextRecoveryTime => nextRecoveryTime;

    /// <summary>The seconds that each point of stamina takes.</summary>
    public ReadOnlyReactiveProperty<int> RecoveryInterval => recoveryInterval;

    /// <summary>How long the recommended products are still sold; null until the server has sent it.</summary>
    public ReadOnlyReactiveProperty<string?> RecommendTime => recommendTime;

    /// <summary>
    /// The setters come in two kinds: those for a plain property go through Set, those for a part
    /// with several values go through With. Both return this model.
    /// </summary>
    public IHeaderModel SetRank(int rank) => Set(this.rank, rank);

    public IHeaderModel SetUserName(string name) => Set(userName, name);

    /// <summary>
    /// Sets the count as it is, without limiting it to the maximum. A count above the maximum is
    /// allowed and stops UpdateStaminaUp from adding more.
    /// </summary>
    public IHeaderModel SetStaminaCount(int count) => With(stamina.SetCount(count));

    public IHeaderModel SetStaminaMax(int max) => With(stamina.SetMax(max));

    public IHeaderModel SetCurrencyCount(int count) => With(currency.SetCount(count));

    public IHeaderModel SetStoneCount(int count) => With(stone.SetCount(count));

    public IHeaderModel SetStaminaBtnInteractable(bool interactable) => With(staminaBtn.SetInteractable(interactable));

    public IHeaderModel SetHelpBtnInteractable(bool interactable) => With(helppBtn.SetInteractable(interactable));

    public IHeaderModel SetHelpBtnActive(bool active) => With(helppBtn.SetActive(active));

    public IHeaderModel SetScreenName(TextType screenName) => Set(this.screenName, screenName);

    public IHeaderModel SetUseBackBtn(bool useBackBtn) => Set(this.useBackBtn, useBackBtn);

    public IHeaderModel SetShowHeaderElements(bool show) => Set(showHeaderElements, show);

    public IHeaderModel SetCampaignText(string text) => Set(campaignText, text);

    public IHeaderModel SetCampaignBtnInteractable(bool interactable) => With(campaignBtn.SetInteractable(interactable));

    public IHeaderModel SetCampaignBtnActive(bool active) => With(campaignBtn.SetActive(active));

    public IHeaderModel SetBeginnerMissionBtnActive(bool active) => With(beinnerMissionBtn.SetActive(active));

    public IHeaderModel SetBeginnerMissionBtnBadged(bool badged) => With(beinnerMissionBtn.SetBadged(badged));

    /// <summary>
    /// Changes the number only. Whether the badge is shown is set by SetBeginnerMissionBtnBadged.
    /// </summary>
    public IHeaderModel SetBeginnerMissionBtnBadgedCount(int count) => With(beinnerMissionBtn.SetBadgeCount(count));

    public IHeaderModel SetDetailBtnInteractable(bool interactable) => With(detailBtn.SetInteractable(interactable));

    /// <summary>
    /// The experience consists of two properties that raise their events one after the other, so a
    /// subscriber to one should read the other with its Get method.
    /// </summary>
    public IHeaderModel SetMaxExp(int exp) => Set(maxExp, exp);

    public IHeaderModel SetCurrentExp(int exp) => Set(currentExp, exp);

    public IHeaderModel SetAllRecoveryTime(int seconds) => Set(allRecoveryTime, seconds);

    public IHeaderModel SetNextRecoveryTime(int seconds) => Set(nextRecoveryTime, seconds);

    public IHeaderModel SetRecoveryInterval(int seconds) => Set(recoveryInterval, seconds);

    public IHeaderModel SetRecommendTime(string time) => Set(recommendTime, time);

    /// <summary>
    /// Plain reads for code that needs the value once and not a subscription, such as the presenter
    /// when it draws both halves of the experience.
    /// </summary>
    public int GetMaxExp() => maxExp.Value;

    public int GetCurrentExp() => currentExp.Value;

    public TextType GetScreenName() => screenName.Value;

    public bool GetUseBackBtnCondition() => useBackBtn.Value;

    /// <summary>Adds one recovered point of stamina. If a potion has raised the stamina above its maximum, nothing changes.</summary>
    public void UpdateStaminaUp()
    {
        // With a maximum of 100, a count of 99 becomes 100, while 100 and 120 stay as they are.
        // The lower limit keeps a negative count from being shown: -5 becomes 0 and not -4.
        if (stamina.GetCountValue() < stamina.GetMax())
            stamina.SetCount(Math.Max(0, stamina.GetCountValue() + 1));
    }

    HeaderModel Set<T>(ReactiveProperty<T> property, T value)
    {
        // Raises an event only if the value differs from the current one. Code that must react to
        // a repeated equal value cannot rely on this.
        property.Value = value;
        return this;
    }

    /// <summary>Returns this model, so that calls that change one of its parts can be chained.</summary>
    HeaderModel With(object _) => this;
}
