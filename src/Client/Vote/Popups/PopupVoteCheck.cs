namespace VEM.Vote;

/// <summary>
/// The number of tickets that the player wants to spend on a character. The vote is confirmed with <see cref="DialogButton.Yes"/>.
/// </summary>
public sealed class PopupVoteCheckModel(PopuplarityUnitModel unit, EventCostItemData tickets) : PopupQuestionModel
{
    public PopuplarityUnitModel Unit => unit;
    public EventCostItemData Tickets => tickets;
    public int UseTicketNum { get; private set; }
    public int VotesAfter => unit.IndividualVoteCount + UseTicketNum;

    public void Step(StepCountBtn button) => UseTicketNum = button.Step(UseTicketNum, tickets.HaveCount);
}

[FromTemplate]
public sealed class PopupVoteCheckView : PopupViewBase
{
    CommonIconView iconView = null!;
    VEMTextLabel unitName = null!;
    VEMTextLabel BodyText = null!;
    Cost votes = null!;
    Cost tickets = null!;
    StepCountView stepCountView = null!;

    public Observable<StepCountBtn> OnClickBtn => stepCountView.OnClickBtn;

    public override Task UpdateView(IModel model)
    {
        var check = (PopupVoteCheckModel)model;
        unitName.SetText(check.Unit.Name);
        BodyText.SetText($"{check.Unit.Name}に投票しますか？");
        tickets.ShowItem(check.Tickets.IconPath, check.Tickets.ItemData.Name);
        UpdateCount(check);
        return Task.WhenAll(check.Unit.ShowIn(iconView), base.UpdateView(model));
    }

    public void UpdateCount(PopupVoteCheckModel check)
    {
        int held = check.Tickets.HaveCount;
        votes.ShowChange(check.Unit.IndividualVoteCount, check.VotesAfter);
        tickets.ShowChange(held, held - check.UseTicketNum);
        stepCountView.UpdateView(check.UseTicketNum, held);
        btns[DialogButton.Yes].UpdateInteractable(check.UseTicketNum > 0);
    }
}

public sealed class PopupVoteCheckPresenter()
    : PopupPresenterBase<PopupVoteCheckModel, PopupVoteCheckView>("Assets/Prefabs/Popup/Popuplarity/PopupVoteCheckView.prefab")
{
    protected override Task Setup(PopupVoteCheckModel model, PopupVoteCheckView view)
    {
        On(view.OnClickBtn, Step, Se.Select);
        return view.UpdateView(model);

        void Step(StepCountBtn button)
        {
            model.Step(button);
            view.UpdateCount(model);
        }
    }
}
