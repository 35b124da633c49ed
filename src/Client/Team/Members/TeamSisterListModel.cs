using static VEM.Core.SaveManager.Key;

namespace VEM.Team;

/// <summary>
/// The list from which the player chooses one of a team's two sisters. The selected sister joins when the player accepts.
/// </summary>
public sealed class TeamSisterListModel(TeamSelection scene)
    : TeamListModel(SisterListUtility.Store(SisterTeamListSort, SisterTeamListSort_Order, SisterTeamListFilter), SisterListUtility.Choices)
{
    const int Places = TeamModel.SisterPlaces;

    public override UnitType Kind => UnitType.Sister;
    public override TextType Title => TextType.SELECT_SISTER_TO_EDIT;
    public override string Hint => "編成するシスターを選んでください";
    public override int? EditedPlace => Edited;
    public override bool CanAccept => Selected is { IsUsed: false };

    public override IReadOnlyList<RosterEntry?> Members =>
        [
            .. Entries.Select(entry =>
                (entry.is_rental.IsSet() ? Rentals : Own).FirstOrDefault(her => her.GetIdValue() == entry.sister_unit_id)
            ),
        ];

    int Edited => Math.Clamp(scene.SelectSisterIndex, 0, Places - 1);

    /// <summary>The sisters in the team. There are always two entries, even if the scene's model has fewer.</summary>
    SisterRequestEntity[] Entries =>
        [.. Enumerable.Range(0, Places).Select(place => scene.SelectTeamSisterIds.Value.ElementAtOrDefault(place) ?? new())];

    protected override (RosterEntry[] Own, RosterEntry[] Rentals) Read(TeamUnitListEntity answer) =>
        (Sisters(answer.sister_unit_list), Sisters(answer.rental_sister_unit_list));

    static RosterEntry[] Sisters(SisterEntity[]? records)
    {
        SisterModel[] sisters = [.. (records ?? []).Select(SisterModel.Of)];
        Array.ForEach(sisters, sister => sister.IsSelectList = true);
        return [.. sisters];
    }

    protected override bool IsAssigned(RosterEntry entry) => Members.Contains(entry);

    protected override IEnumerable<RosterEntry> ArrangeOwn() => FreeFirst(SisterListUtility.Arrange(Own.Cast<SisterModel>(), InForce));

    protected override IEnumerable<RosterEntry> ArrangeRentals() => FreeFirst(Rentals);

    static IEnumerable<RosterEntry> FreeFirst(IEnumerable<RosterEntry> sisters) => sisters.OrderBy(sister => sister.Assigned);

    public override bool Pick(RosterEntry row) => true;

    public override void TakeOut(int place) => Change([.. Entries.Select((entry, each) => each == place ? new() : entry)]);

    /// <summary>
    /// Puts the chosen sister into the edited place. If she is in the other place, the two swap. The other place is emptied if both sisters
    /// would be borrowed.
    /// </summary>
    public override void Settle(RosterEntry? chosen)
    {
        SisterRequestEntity[] entries = Entries;
        var (here, other) = (entries[Edited], entries[1 - Edited]);
        entries[Edited] = new(chosen?.GetIdValue() ?? 0, chosen?.IsRental == true ? 1 : 0);
        if (chosen is not null)
        {
            SisterRequestEntity partner = other.sister_unit_id == chosen.GetIdValue() ? here : other;
            entries[1 - Edited] = chosen.IsRental && partner.is_rental.IsSet() ? new() : partner;
        }
        Change(entries);
    }

    void Change(SisterRequestEntity[] entries)
    {
        (scene.SelectTeamSisterIds.Value, scene.SelectSisterId) = (entries, entries[Edited].sister_unit_id);
        Arrange();
    }
}
