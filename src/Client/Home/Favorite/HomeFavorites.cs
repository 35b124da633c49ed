/*
 * Runs two nested popups on one shared FavoriteModel, which is fetched once when the first opens.
 * An accepted choice is written back into that model, whose OnSetUnit event redraws the cards of
 * the position popup. The home screen's own characters are fetched again only after the second
 * popup has ended with a change.
 */
namespace VEM.Home;

/// <summary>Lets the player choose the characters on the home screen: first a position, then the character for it.</summary>
sealed class HomeFavorites(HomePresenter home, HomeModel model, HomeView view, HomeVoices voices) : ActionPart(home)
{
    public async Task OpenFavoritePopup()
    {
        var favorites = new FavoriteModel();
        favorites.InjectData((await Fetch<HomeUnitListRepository>(ApiName.HomeUnitList)).result);
        await ShowWhile<PopupFavoritePresenter>(new PopupFavoriteModel(PopupLayer.Second, autoHide: false, favorites), async pressed =>
        {
            voices.Hush();
            HomeFavoritePosition? position = PositionOf((PopupFavoriteButtons)pressed.BtnId);
            if (position is not null)
                await OpenFavoriteSelectPopup(position.Value, favorites);
            // True after one of the three position buttons, false after either way of closing.
            return position is not null;
        });
    }

    static HomeFavoritePosition? PositionOf(PopupFavoriteButtons button) =>
        button switch
        {
            PopupFavoriteButtons.Center => HomeFavoritePosition.Center,
            PopupFavoriteButtons.Left => HomeFavoritePosition.Left,
            PopupFavoriteButtons.Right => HomeFavoritePosition.Right,
            _ => null,
        };

    /// <summary>Lets the player choose a character, sends the choice to the server, and shows the character on the home screen.</summary>
    async Task OpenFavoriteSelectPopup(HomeFavoritePosition position, FavoriteModel favorites)
    {
        var choice = new PopupFavoriteSelectModel(PopupLayer.Second, autoHide: false, position, favorites);
        bool isChanged = false;
        await ShowWhile<PopupFavoriteSelectPresenter>(choice, async pressed =>
        {
            // Closing skips the request because the right side of && is not evaluated. A failed
            // request also leaves isChanged false, so the home screen is not reloaded.
            isChanged = pressed.BtnId == (int)PopupFavoriteSelectButtons.UnitSelect && await SetFavoriteUnit(choice);
            return false;
        });
        if (isChanged)
            await ReloadCharas();
    }

    async Task<bool> SetFavoriteUnit(PopupFavoriteSelectModel choice)
    {
        // If the game is to choose, both the unit and its clothing are sent as 0; for the centre
        // that gives 1, 0, 0.
        var request = new HomeUnitChangeRequestEntity
        {
            post_type = (int)choice.Position,
            unit_id = choice.SelectUnitId,
            unit_view_type = choice.SelectUnitId == 0 ? 0 : (int)choice.ViewType,
        };
        var change = await TryFetch(ApiName.HomeUnitChange, request);
        if (change is not null)
            choice.FavoriteModel.InjectData(change.result.set_unit_list);
        return change is not null;
    }

    async Task ReloadCharas()
    {
        var answer = await Fetch<HomeUnitOnlyRepository>(ApiName.HomeUnitOnly);
        // Must run before InjectData, because IsNew compares the answer with the characters still
        // in the model. Positions count from 1 and slots from 0, so position 1 unloads slot 0.
        foreach (HomeUnitEntity unit in answer.result.home_unit_list.Where(IsNew))
            view.UnloadChara(unit.position - 1);
        model.InjectData(answer.result.home_unit_list);
    }

    /// <summary>Returns whether the slot now gets another character, or the same one in other clothing.</summary>
    bool IsNew(HomeUnitEntity unit)
    {
        HomeCharaPictureModel slot = model.CharaPictures[unit.position - 1];
        // For example, a slot that shows illustration 1001 untransformed is new if the answer has
        // 1001 with view type 2, since false differs from true.
        return slot.GetIdValue() != unit.unit_illust_id || slot.GetTransformedValue() != (unit.unit_view_type == 2);
    }
}
