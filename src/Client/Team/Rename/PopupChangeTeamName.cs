namespace VEM.Team;

/// <summary>A team's name while the player changes it. The caller sends it to the server.</summary>
public sealed class PopupChangeTeamNameModel(string before) : PopupQuestionModel
{
    public const int LimitTextCount = 12;

    readonly string before = before;

    /// <summary>The edited name. Forbidden characters are removed, and it is cut to the maximum length.</summary>
    public string TeamName
    {
        get;
        set => field = string.Concat(InputFieldUtiltiy.ChangeInputValue(value).Take(LimitTextCount));
    } = before;

    public bool CanDecide => !string.IsNullOrWhiteSpace(TeamName) && TeamName != before;
}

[FromTemplate]
public sealed class PopupChangeTeamNameView : PopupViewBase
{
    TextField input = null!;
    VEMTextLabel countText = null!;

    public Observable<string> OnEdit => input.OnChange;
    public Observable<string> OnSubmit => input.OnSubmit;

    public void Focus() => input.Focus();

    public void Show(PopupChangeTeamNameModel model)
    {
        input.MaxLength = PopupChangeTeamNameModel.LimitTextCount;
        input.Text = model.TeamName;
        countText.SetText($"{model.TeamName.Length}/{PopupChangeTeamNameModel.LimitTextCount} 文字");
        btns[DialogButton.Yes].UpdateInteractable(model.CanDecide);
    }
}

/// <summary>Asks for a team's new name. A blank or an unchanged one can't be confirmed.</summary>
public sealed class PopupChangeTeamNamePresenter()
    : PopupPresenterBase<PopupChangeTeamNameModel, PopupChangeTeamNameView>(
        "Assets/Prefabs/Popup/Preaparation/Team/PopupChangeTeamName.prefab"
    )
{
    protected override Task Setup(PopupChangeTeamNameModel model, PopupChangeTeamNameView view)
    {
        view.Show(model);
        Bind(view.OnEdit, text =>
        {
            model.TeamName = text;
            view.Show(model);
        });
        On(view.OnSubmit.Where(_ => model.CanDecide), () => Answer(DialogButton.Yes), Se.Decide);
        view.Focus();
        return Task.CompletedTask;
    }
}
