namespace VEM.Vote;

public sealed class PopupVoteCheckView : PopupViewBase
{
    [FromTemplate]
    CommonIconView iconView = null!;

    [FromTemplate]
    VEMTextLabel unitName = null!;

    [FromTemplate]
    VEMTextLabel BodyText = null!;

    [FromTemplate]
    Cost votes = null!;

    [FromTemplate]
    Cost tickets = null!;

    [FromTemplate]
    StepCountView stepCountView = null!;

    public Observable<StepCountBtn> OnClickBtn => stepCountView.OnClickBtn;

    public override Task UpdateView(IModel model)
    {
        var check = (PopupVoteCheckModel)model;
        stepCountView.Initialize();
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
