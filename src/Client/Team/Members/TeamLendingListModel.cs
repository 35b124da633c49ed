namespace VEM.Team;

/// <summary>
/// The list from which the player chooses a character to lend to friends. Two can be lent. Nothing changes until the player accepts.
/// </summary>
/// <param name="place">Which of the two lent characters is changed: 1 or 2.</param>
public sealed class TeamLendingListModel(TeamSelection scene, int place) : TeamCharaListModel(scene)
{
    const int Places = 2;

    /// <summary>The place number that ends the lending of a character.</summary>
    const int Nowhere = 0;

    public override TextType Title => TextType.SELECT_RENTAL_UNIT;
    public override string Hint => "貸し出すOrvaneを選んでください";
    public override int? EditedPlace => place - 1;
    public override int? MarkedPlace => EditedPlace;
    public override IReadOnlyList<RosterEntry?> Members => [.. base.Members.Take(Places)];
    public override bool CanAccept => Selected is { Assigned: false };
    public override bool CanEmptyPlace => Members[place - 1] is not null;

    public override bool Pick(RosterEntry row) => !row.Assigned;

    public override void TakeOut(int place) { }

    /// <param name="chosen">The character to lend; null to end the lending of the current one.</param>
    public (int Place, int UnitId) ChangeFor(RosterEntry? chosen) =>
        chosen is null ? (Nowhere, Members[place - 1]!.GetIdValue()) : (place, chosen.GetIdValue());
}
