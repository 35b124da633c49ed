/*
 * Fans each call out to the header's layouts, which is how one change in the model reaches all of
 * them. HeaderPresenter calls these methods, either from its subscriptions or directly, and All
 * runs the matching method on every HeaderElementView in turn. Nothing is stored or checked here:
 * a layout that lacks a part ignores the call by itself.
 */
namespace VEM.Header;

// Passes every value to both layouts, so that the one that is shown next is up to date.
public partial class HeaderView
{
    /// <summary>
    /// Runs the update on the layouts one after another, before it returns. A new value needs a
    /// method here and one in HeaderElementView, and should go through All, or the layouts will
    /// differ.
    /// </summary>
    void All(Action<HeaderElementView> update) => elementViews.ForEach(update);

    public void UpdateRank(int rank) => All(element => element.UpdateRank(rank));

    public void UpdateUserName(string name) => All(element => element.UpdateUserName(name));

    public void UpdateStamina(string stamina) => All(element => element.UpdateStamina(stamina));

    public void UpdateCurrency(int currency) => All(element => element.UpdateCurrency(currency));

    public void UpdateStone(int currency) => All(element => element.UpdateStone(currency));

    public void UpdateStaminaBtnInteractable(bool value) => All(element => element.UpdateStaminaBtnInteractable(value));

    /// <summary>
    /// Affects only layouts that have a stone button.
    /// </summary>
    public void UpdateStoneBtnActive(bool value) => All(element => element.UpdateStoneBtnActive(value));

    public void UpdateHelpBtnInteractable(bool value) => All(element => element.UpdateHelpBtnInteractable(value));

    public void UpdateHelpBtnActive(bool active) => All(element => element.UpdateHelpBtnActive(active));

    public void UpdateScreenName(TextType screenName) => All(element => element.UpdateScreenName(screenName));

    public void UpdateActiveBackBtn(bool active) => All(element => element.UpdateActiveBackBtn(active));

    /// <summary>
    /// Each layout also switches its own drawer place to the opposite state.
    /// </summary>
    public void UpdateActiveHeaderElements(bool active) => All(element => element.UpdateActiveHeaderElements(active));

    public void UpdateCampaignText(string text) => All(element => element.UpdateCampaignText(text));

    public void UpdateCampaignBtnInteractable(bool value) => All(element => element.UpdateCampaignBtnInteractable(value));

    public void UpdateCampaignBtnActive(bool active) => All(element => element.UpdateCampaignBtnActive(active));

    /// <summary>
    /// Restarts the looping animation in each layout that has one, even if the flag is the same as
    /// before.
    /// </summary>
    public void UpdateCampaignAnim(bool flag) => All(element => element.UpdateCampaignAnim(flag));

    public void UpdateBeginnerMissionBtnActive(bool active) => All(element => element.UpdateBegginerMissionBtnActive(active));

    public void UpdateBeginnerMissionBtnBadged(bool badged) => All(element => element.UpdateBeginnerMissionBtnBadged(badged));

    public void UpdateBeginnerMissionBtnBadgedCount(int count) => All(element => element.UpdateBeginnerMissionBtnBadgedCount(count));

    public void UpdateDetailBtnInteractable(bool value) => All(element => element.UpdateDetailBtnInteractable(value));

    public void EnableDetailWindow(bool _enable) => All(element => element.UpdateDetailWindow(_enable));

    /// <summary>
    /// Takes both numbers together, because each layout needs them for the text and for the
    /// slider's fraction.
    /// </summary>
    public void UpdateDetailExp(int current, int max) => All(element => element.UpdateExp(current, max));

    /// <summary>
    /// Gives each layout the same seconds. Every layout keeps its own remaining time from then on,
    /// so a restart has to reach all of them.
    /// </summary>
    public void UpdateAllRecoveryTime(int time) => All(element => element.UpdateAllRecoveryTime(time));

    public void UpdateNextRecoveryTime(int time) => All(element => element.UpdateNextRecoveryTime(time));

    /// <summary>
    /// Used when the time to the next point has run out: each layout adds it to start the next
    /// wait. With 0 the countdown ends after one point.
    /// </summary>
    public void UpdateRecoveryInterval(int time) => All(element => element.UpdateRecoveryInterval(time));

    /// <summary>
    /// Each layout keeps one callback, so a later call replaces the earlier one.
    /// </summary>
    public void SetStaminaUpdateCallback(Action callback) => All(element => element.SetStaminaUpdateCallback(callback));

    /// <summary>
    /// Reaches the layouts as the count text of the recommend icon, and does not make the icon
    /// visible.
    /// </summary>
    public void UpdateRecommendTime(string time) => All(element => element.UpdateRecomendCount(time));

    public void UpdateRecomendShow(bool show) => All(element => element.UpdateRecomendShow(show));

    public void UpdatePopuplarityShow(bool _show) => All(element => element.UpdatePopuplarityShow(_show));

    public void UpdatePopuplarityPhase(int _phase) => All(element => element.UpdatePopuplarityPhase(_phase));

    public void UpdatePopuplarityBadge(bool _isBadge) => All(element => element.UpdatePopuplarityBadge(_isBadge));

    public void UpdatePopuplarityLimit(string _limit) => All(element => element.UpdatePOpuplarityLimit(_limit));

    /// <summary>
    /// Hands the same action to the vote icon of each layout that has one.
    /// </summary>
    public void UpdatePopuplaritCounterEndAction(Action? _act) => All(element => element.UpdatePOpuplarityCounterEndAction(_act));

    public void UpdateSeasonPassShow(bool _show) => All(element => element.UpdateSeasonPassShow(_show));

    public void UpdateSeasonPassBadge(bool _isBadge) => All(element => element.UpdateSeasonPassBadge(_isBadge));
}
