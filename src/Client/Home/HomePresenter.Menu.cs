/*
 * Opens the home menu and runs what its buttons stand for. Attend passes each press to
 * OnClickHomeMenu, whose result says whether the menu stays open. OpenEntry maps a button to a
 * task, or to null for a button that closes the menu. Screens reached through MenuChangeScene get
 * a history entry that brings the player back to the open menu.
 */
namespace VEM.Home;

// The menu and where it leads.
public sealed partial class HomePresenter
{
    /// <param name="immediately">Without its motion, for a screen that is still covered.</param>
    Task OpenHomeMenuPopup(bool immediately)
    {
        // The ids are the enum's own values, so that the pressed BtnId can be cast straight back
        // to a button.
        int[] ids = [.. Enum.GetValues<PopupHomeMenuModelButtons>().Cast<int>()];
        var menu = new PopupMenuModel(PopupLayer.First, ids, [Se.Cancel, Se.Cancel], autoHide: false);
        return Attend<PopupHomeMenuPresenter>(menu, pressed => OnClickHomeMenu((PopupHomeMenuModelButtons)pressed.BtnId), immediately);
    }

    /// <returns>Whether the menu stays open.</returns>
    async Task<bool> OnClickHomeMenu(PopupHomeMenuModelButtons button)
    {
        PlaySe(Se.Select);
        // The serial code popup decides for itself whether the menu stays, so it can't go through
        // OpenEntry, after which the answer is always true.
        if (button == PopupHomeMenuModelButtons.SerialCode)
            return await OpenSerialcodePopup();
        // Calling OpenEntry already starts the entry; the await below only waits for its end.
        // Help, for example, returns a task, so the menu stays once the help popup has been
        // answered.
        if (OpenEntry(button) is not { } entry)
            return false;
        await entry;
        return true;
    }

    /// <returns>None for whatever closes the menu.</returns>
    Task? OpenEntry(PopupHomeMenuModelButtons button) =>
        button switch
        {
            PopupHomeMenuModelButtons.Profile => MenuChangeScene(Presenter.Profile),
            PopupHomeMenuModelButtons.Favorite => OpenFavoritePopup(),
            PopupHomeMenuModelButtons.Item => MenuChangeScene(Presenter.Warehouse),
            PopupHomeMenuModelButtons.Friend => MenuChangeScene(Presenter.Friend),
            PopupHomeMenuModelButtons.Picturebook => MenuChangeScene(Presenter.PictureBook),
            PopupHomeMenuModelButtons.Datalink => OpenDataLinkAttentionPopup(),
            PopupHomeMenuModelButtons.Music => OpenJukeboxPopup(),
            PopupHomeMenuModelButtons.Help => HelpPopup(),
            PopupHomeMenuModelButtons.Setting => OpenSettingsPopup(),
            PopupHomeMenuModelButtons.Support => GameManager.Instance.KavSDKManager.OpenInquiry(),
            PopupHomeMenuModelButtons.Title => GotoTitle(),
            PopupHomeMenuModelButtons.Agreement => Ask<PopupConsentPresenter>(PopupConsentModel.ToReadAgain()),
            PopupHomeMenuModelButtons.Trophy => MenuChangeScene(Presenter.Trophy),
            _ => null,
        };

    Task HelpPopup() => Ask<PopupHelpPresenter>(new PopupHelpModel(PopupLayer.First, [0], [Se.Cancel], autoHide: true));

    /// <summary>Leaves for another screen, whose way back opens the menu again.</summary>
    Task MenuChangeScene(Presenter next)
    {
        var back = new HistoryModel(Presenter.Home, new HomePresenterElementsModel(HomeOpenPopupType.Menu, TabId: 0));
        // Calls ChangeScene directly, since GoTo would make the change a simple one for screens
        // such as Profile that aren't in its list.
        return ChangeScene(new PresenterModel(next, null), back, isSimple: false);
    }
}
