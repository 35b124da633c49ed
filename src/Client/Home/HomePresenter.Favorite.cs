/*
 * Lets the player choose who stands at the center, left and right of the home screen.
 * OpenFavoritePopup fetches the units and shows the places; a place leads to the list of
 * characters, and a choice there goes to the server before the slots are reloaded. Each step
 * passes on the data of the popups beneath it, so that closing one level returns to the level
 * below, down to the menu. ListenTo carries control between the steps: they share one disposer, so
 * a new listener replaces the last.
 */
namespace VEM.Home;

// Who stands on the screen: over the menu lies the popup with the places, over that one the characters to choose from. Only
// the topmost of them is listened to.
public sealed partial class HomePresenter
{
    async Task OpenFavoritePopup(IPopupData menu)
    {
        ShowLoading(true).Forget();
        if (await RepositoryClient.Get<RequestBase, HomeUnitListRepository>(ApiName.HomeUnitList, new RequestBase()) is not { } answer)
        {
            // Without the list no popup opens, so the overlay goes and control returns straight to
            // the menu.
            await HideLoading();
            BackToMenu(menu);
            return;
        }
        var favorites = new FavoriteModel();
        favorites.InjectData(answer.result);
        int[] ids = [.. Enum.GetValues<PopupFavoriteButtons>().Cast<int>()];
        var places = new PopupFavoriteModel(PopupLayer.Second, ids, false, favorites);
        Observable<IPopupData> choice = await PopupController.Show<PopupFavoritePresenter>(places);
        await HideLoading();
        ListenTo(choice, popup => OnClickFavoritePopupButton(popup, favorites, menu));
    }

    /// <summary>Listens to this popup alone. Its answer silences whoever greets the player.</summary>
    void ListenTo(Observable<IPopupData> answer, Func<IPopupData, Task> then)
    {
        // Drops the earlier subscriptions first, so that one press can't reach the handlers of two
        // popups.
        disposer.Clear();
        answer
            .TakeUntil(view.Gone)
            .Subscribe(popup =>
            {
                ctsContainers[(int)HomeTokenList.OnPlayingVoice]?.Cancel();
                // Ends this subscription after a single answer. It has to come before the handler,
                // which may call ListenTo again: clearing afterwards could remove the listener
                // just added.
                disposer.Clear();
                then(popup).Forget();
            })
            .AddTo(disposer);
    }

    /// <summary>
    /// Whatever isn't one of the three places closes the popup and returns to the menu.
    /// </summary>
    Task OnClickFavoritePopupButton(IPopupData places, FavoriteModel favorites, IPopupData menu) =>
        (PopupFavoriteButtons)places.BtnId switch
        {
            PopupFavoriteButtons.Center => OpenFavoriteSelectPopup(places, HomeFavoritePosition.Center, favorites, menu),
            PopupFavoriteButtons.Left => OpenFavoriteSelectPopup(places, HomeFavoritePosition.Left, favorites, menu),
            PopupFavoriteButtons.Right => OpenFavoriteSelectPopup(places, HomeFavoritePosition.Right, favorites, menu),
            _ => CloseFavoritePopup(places, menu),
        };

    async Task CloseFavoritePopup(IPopupData places, IPopupData menu)
    {
        PlaySe("SE_2004");
        await PopupController.Hide(places);
        BackToMenu(menu);
    }

    async Task OpenFavoriteSelectPopup(IPopupData places, HomeFavoritePosition position, FavoriteModel favorites, IPopupData menu)
    {
        PlaySe("SE_2003");
        int[] ids = [(int)PopupFavoriteSelectButtons.Close, (int)PopupFavoriteSelectButtons.CloseBtn];
        var choice = new PopupFavoriteSelectModel(PopupLayer.Second, ids, false, position, favorites);
        ListenTo(await PopupController.Show<PopupFavoriteSelectPresenter>(choice), async list =>
        {
            if (list.BtnId == (int)PopupFavoriteSelectButtons.UnitSelect)
                await SetFavoriteUnit(list, places, choice, menu);
            else
                await CloseFavoriteSelectPopup(list, places, favorites, menu);
        });
    }

    async Task CloseFavoriteSelectPopup(IPopupData list, IPopupData places, FavoriteModel favorites, IPopupData menu)
    {
        PlaySe("SE_2004");
        await PopupController.Hide(list);
        // The places popup stayed open beneath the list, so it is listened to again rather than
        // shown anew.
        ListenTo(PopupController.Resubscribe(places), popup => OnClickFavoritePopupButton(popup, favorites, menu));
    }

    /// <summary>Tells the server who was chosen, and lets them come.</summary>
    async Task SetFavoriteUnit(IPopupData list, IPopupData places, PopupFavoriteSelectModel choice, IPopupData menu)
    {
        ShowLoading(true).Forget();
        var request = new HomeUnitChangeRequestEntity
        {
            post_type = (int)choice.Position,
            unit_id = choice.SelectUnitId,
            unit_view_type = choice.SelectUnitId == 0 ? 0 : (int)choice.ViewType,
        };
        var change = await RepositoryClient.Get<HomeUnitChangeRequestEntity, HomeUnitChangeRepository>(ApiName.HomeUnitChange, request);
        if (change is not null)
            choice.FavoriteModel.InjectData(change.result.set_unit_list);
        // Runs after a failed call too: the list closes and the places answer again, but nothing
        // is injected or reloaded.
        await CloseFavoriteSelectPopup(list, places, choice.FavoriteModel, menu);
        if (change is not null)
            await ReloadCharas();
        await HideLoading();
    }

    async Task ReloadCharas()
    {
        if (await RepositoryClient.Get<RequestBase, HomeUnitOnlyRepository>(ApiName.HomeUnitOnly, new RequestBase()) is not { } answer)
            return;
        // Has to run before InjectData, because IsNew compares the answer with what the model
        // still holds. Positions count from 1 and slots from 0, so a new unit at position 3
        // unloads slot 2.
        foreach (HomeUnitEntity unit in answer.result.home_unit_list.Where(IsNew))
            view.UnloadChara(unit.position - 1);
        model.InjectData(answer.result.home_unit_list);
    }

    /// <summary>Whether a slot shows somebody else, or the same one in other clothing.</summary>
    bool IsNew(HomeUnitEntity unit)
    {
        HomeCharaPictureModel slot = model.CharaPictures[unit.position - 1];
        // Only view type 2 counts as transformed. The same id with view type 1 is therefore new to
        // a slot that shows the transformed picture.
        return slot.GetIdValue() != unit.unit_illust_id || slot.GetTransformedValue() != (unit.unit_view_type == 2);
    }
}
