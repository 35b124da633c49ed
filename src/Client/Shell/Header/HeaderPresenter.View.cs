/*
 * Links the header's model and view in both directions. Bind subscribes the view to the model's
 * properties, so a change in the model is drawn without a further call. The buttons' streams go
 * the other way, from the view to whoever subscribes. The remaining methods mostly pass a value
 * straight to the view: it is not kept in the model, and it is lost if there is no view yet.
 */
namespace VEM.Header;

// Passes values and events between the model, the view and the controller.
public partial class HeaderPresenter
{
    /// <summary>
    /// The view is looked up each time the property is read. A stream taken before Initialize is
    /// empty and completes at once, and it does not switch to a view created later. Screens
    /// therefore have to subscribe after Initialize, and again if it is repeated.
    /// </summary>
    public Observable<Unit> OnClickStaminaBtn => From(view?.OnClickStaminaBtn);
    public Observable<Unit> OnClickStoneBtn => From(view?.OnClickStoneBtn);
    public Observable<Unit> OnClickHelpBtn => From(view?.OnClickHelpBtn);
    public Observable<Unit> OnClickBackBtn => From(view?.OnClickBackBtn);
    public Observable<Unit> OnClickCampaignBtn => From(view?.OnClickCampaignBtn);
    public Observable<PointerEvent> OnEnterCampaignBtn => From(view?.OnEnterCampaignBtn);
    public Observable<PointerEvent> OnExitCampaignBtn => From(view?.OnExitCampaignBtn);
    public Observable<Unit> OnClickBeginnerMissionBtn => From(view?.OnClickBeginnerMissionBtn);
    public Observable<Unit> OnClickDetailBtn => From(view?.OnClickDetailBtn);
    public Observable<long> OnHoldDetailBtn => From(view?.OnHoldDetalBtn);
    public Observable<PointerEvent> OnDownDetailBtn => From(view?.OnDownDetailBtn);
    public Observable<PointerEvent> OnUpDetailBtn => From(view?.OnUpDetailBtn);
    public Observable<PointerEvent> OnEnterDetailBtn => From(view?.OnEnterDetailBtn);
    public Observable<PointerEvent> OnExitDetailBtn => From(view?.OnExitDetailBtn);
    public Observable<Unit> OnClickRecomendBtn => From(view?.OnClickRecomendBtn);
    public Observable<Unit> OnClickPopuplarityBtn => From(view?.OnClickPopuplarityBtn);
    public Observable<Unit> OnClickSeasonPassBtn => From(view?.OnClickSeasonPassBtn);

    /// <summary>Returns the stream, or an empty one if there is no view.</summary>
    static Observable<T> From<T>(Observable<T>? stream) => stream ?? Observable.Empty<T>();

    /// <summary>Connects the model's values with the view, which draws each of them whenever it changes.</summary>
    void Bind(HeaderView view)
    {
        // Each subscription delivers the current value immediately, so by the end of Bind the view
        // shows the model's starting values.
        Draw(model.Rank, view.UpdateRank);
        Draw(model.UserName, view.UpdateUserName);
        // Count and maximum appear in one text, so a change of either redraws it with both numbers
        // read afresh from the model.
        Draw(model.Stamina.Count, _ => view.UpdateStamina(model.Stamina.GetStringCountAndMax()));
        Draw(model.Stamina.Max, _ => view.UpdateStamina(model.Stamina.GetStringCountAndMax()));
        Draw(model.CurrencyCount, view.UpdateCurrency);
        Draw(model.StoneCount, view.UpdateStone);
        Draw(model.StaminaBtn.Interactable, view.UpdateStaminaBtnInteractable);
        Draw(model.HelpBtn.Interactable, view.UpdateHelpBtnInteractable);
        Draw(model.HelpBtn.Active, view.UpdateHelpBtnActive);
        Draw(model.ScreenName, view.UpdateScreenName);
        Draw(model.UseBackBtn, view.UpdateActiveBackBtn);
        Draw(model.ShowHeaderElements, view.UpdateActiveHeaderElements);
        Draw(model.CampaignText, view.UpdateCampaignText);
        Draw(model.CampaignBtn.Interactable, view.UpdateCampaignBtnInteractable);
        Draw(model.CampaignBtn.Active, view.UpdateCampaignBtnActive);
        Draw(model.BeinnerMissionBtn.Active, view.UpdateBeginnerMissionBtnActive);
        // Whether the badge is shown and its number are drawn independently, so either can change
        // alone.
        Draw(model.BeginnerMissionBadge.Badged, view.UpdateBeginnerMissionBtnBadged);
        Draw(model.BeginnerMissionBadge.BadgeCount, view.UpdateBeginnerMissionBtnBadgedCount);
        Draw(model.DetailBtn.Interactable, view.UpdateDetailBtnInteractable);
        // Combines the new value with the current other half. When 50 of 100 becomes 20 of 200 and
        // the maximum is set first, the view draws "50/200" and then "20/200".
        Draw(model.CurrentExp, exp => view.UpdateDetailExp(exp, model.GetMaxExp()));
        Draw(model.MaxExp, exp => view.UpdateDetailExp(model.GetCurrentExp(), exp));
        // Starts the view's countdown from a new number. An equal number raises no event, so
        // InjectData also restarts the countdown directly.
        Draw(model.AllRecoveryTime, view.UpdateAllRecoveryTime);
        Draw(model.NextRecoveryTime, view.UpdateNextRecoveryTime);
        Draw(model.RecoveryInterval, view.UpdateRecoveryInterval);
        // Skips the null that the property holds at the start, so the view gets only real texts.
        // Every later value comes from SetRecommendTime, which takes no null.
        Draw(model.RecommendTime.Skip(1), time => view.UpdateRecommendTime(time!));

        // Ends the subscription when the view reports that it is gone, so the model does not go on
        // drawing in a destroyed view.
        void Draw<T>(Observable<T> value, Action<T> draw) => value.TakeUntil(view.Gone).Subscribe(draw);
    }

    public void EnableDetailWindow(bool _enable) => view?.EnableDetailWindow(_enable);

    public void UpdateCampaignAnim(bool flag) => view?.UpdateCampaignAnim(flag);

    /// <summary>
    /// Goes past the model, so the state is not remembered: after another Initialize it has to be
    /// set again.
    /// </summary>
    public void UpdateStoneBtnActive(bool active) => view?.UpdateStoneBtnActive(active);

    public void UpdateRecommendIcon(bool show) => view?.UpdateRecomendShow(show);

    /// <summary>
    /// Unlike its neighbours, this goes through the model, and the subscription in Bind draws it. A
    /// text equal to the current one is not drawn again.
    /// </summary>
    public void UpdateRecommendTime(string time) => model.SetRecommendTime(time);

    public void UpdatePopuplarityIcon(bool _show) => view?.UpdatePopuplarityShow(_show);

    public void UpdatePopuplarityPhase(int _phase) => view?.UpdatePopuplarityPhase(_phase);

    public void UpdatePopuplarityBadge(bool _isBadge) => view?.UpdatePopuplarityBadge(_isBadge);

    public void UpdatePopuplarityLimit(string _limit) => view?.UpdatePopuplarityLimit(_limit);

    /// <summary>
    /// Passes null on unchanged, for callers that have nothing to run at the end of the countdown.
    /// </summary>
    public void UpdatePopuplarityCounterEndAction(Action? _act) => view?.UpdatePopuplaritCounterEndAction(_act);

    public void UpdateSeasonPassIcon(bool _show) => view?.UpdateSeasonPassShow(_show);

    public void UpdateSeasonPassBadge(bool _isBadge) => view?.UpdateSeasonPassBadge(_isBadge);
}
