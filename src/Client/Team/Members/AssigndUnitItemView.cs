namespace VEM.Team;

/// <summary>A member in one of the places of the edited team.</summary>
public sealed class AssigndUnitItemView : UnitListItemView
{
    protected override bool WearsRentalMark(RosterEntry? entry) => entry is { IsRental: true };

    protected override bool IsTaken(RosterEntry? entry) => false;
}
