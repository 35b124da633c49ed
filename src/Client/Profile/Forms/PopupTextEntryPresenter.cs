namespace VEM.Profile;

/// <summary>Asks for a text: it is cleaned while it is typed, and laid out as others will see it when the player leaves the field.</summary>
public abstract class PopupTextEntryPresenter(string layout) : PopupPresenterBase<PopupTextEntryModel, PopupTextEntryView>(layout)
{
    protected override Task Setup(PopupTextEntryModel model, PopupTextEntryView view)
    {
        Bind(view.OnEdit, text => view.Show(model, InputFieldUtiltiy.ChangeInputValue(text)));
        Bind(view.OnEndEdit, text =>
        {
            model.Text = text;
            view.Show(model, model.Text);
        });
        On(view.OnSubmit.Where(model.Accepts), () => Answer(DialogButton.Yes), Se.Decide);
        view.Show(model, model.Text);
        view.Focus();
        return Task.CompletedTask;
    }
}

public sealed class PopupProfileUserNameChangePresenter()
    : PopupTextEntryPresenter("Assets/Prefabs/Popup/Profile/PopupProfileUserNameChangeView.prefab");

public sealed class PopupProfileCommentChangePresenter()
    : PopupTextEntryPresenter("Assets/Prefabs/Popup/Profile/PopupProfileCommentChangeView.prefab");

public sealed class PopupFriendSeachPresenter() : PopupTextEntryPresenter("Assets/Prefabs/Popup/Friend/PopupSearchFriendView.prefab");
