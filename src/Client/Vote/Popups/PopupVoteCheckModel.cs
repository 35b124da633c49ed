namespace VEM.Vote;

/// <summary>How many tickets go to a character. The vote is confirmed with <see cref="DialogButton.Yes"/>.</summary>
public sealed class PopupVoteCheckModel(PopuplarityUnitModel unit, EventCostItemData tickets) : PopupQuestionModel
{
    public PopuplarityUnitModel Unit => unit;
    public EventCostItemData Tickets => tickets;
    public int UseTicketNum { get; private set; }
    public int VotesAfter => unit.IndividualVoteCount + UseTicketNum;

    public void Step(StepCountBtn button) => UseTicketNum = button.Step(UseTicketNum, tickets.HaveCount);
}
