namespace VEM.Team;

public sealed class PopupChangeTeamNameView : PopupViewBase
{
    [FromTemplate]
    TextField input = null!;

    [FromTemplate]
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
