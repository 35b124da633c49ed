namespace VEM.Team;

/// <summary>
/// The state of the list of members: the rows and their order, the selected member, and the team. What a tap does to the team depends on
/// the subclass. The team itself is stored in the scene's model, so it isn't lost while a detail page is open.
/// </summary>
/// <param name="hiddenGroup">The filter group that isn't used here. Its stored setting is kept.</param>
public abstract class TeamListModel(ListSettingsStore store, DisplayChoices choices, int? hiddenGroup = null) : ModelBase
{
    public const int OwnTab = 0;
    public const int RentalTab = 1;

    protected RosterEntry[] Own { get; private set; } = [];
    protected RosterEntry[] Rentals { get; private set; } = [];

    public abstract UnitType Kind { get; }
    public abstract TextType Title { get; }

    /// <summary>The instruction that is shown above a list without tabs.</summary>
    public abstract string Hint { get; }

    /// <summary>The members by place; null for an empty place.</summary>
    public abstract IReadOnlyList<RosterEntry?> Members { get; }

    /// <summary>The place for which a member is chosen; null if the list fills the whole team.</summary>
    public virtual int? EditedPlace => null;

    /// <summary>The place that the next chosen member fills.</summary>
    public virtual int? MarkedPlace => EditedPlace;
    public virtual bool CanAccept => Selected is not null;

    /// <summary>Whether the edited place can be emptied. This is possible even if the filter hides everybody.</summary>
    public virtual bool CanEmptyPlace => Everyone.Any();

    public ListModel Filtered { get; } = new(CustomeEventType.Click, CustomeEventType.Hold_S);

    /// <summary>The member that the status pane shows; null if there are no rows.</summary>
    public RosterEntry? Selected { get; private set; }
    public int ListTab { get; private set; }
    public bool HasRentals => Rentals.Length > 0;
    public int SisterShopId { get; private set; }

    public DisplayChoices Choices { get; } = hiddenGroup is { } group ? choices.Without(group) : choices;
    public ListSettings Settings { get; private set; } = store.Load();
    public ListSettings InForce => hiddenGroup is { } group ? Settings with { Filter = Settings.Filter.With(group) } : Settings;
    public string SortText => Choices.TextOf(Settings.SortType);

    IEnumerable<RosterEntry> Rows => Filtered.ListItems.Cast<RosterEntry>();
    IEnumerable<RosterEntry> Everyone => Own.Concat(Rentals);

    // The rows -----------------------------------------------------------------------------------------------------

    /// <param name="isEffectOff">Whether event bonuses are ignored here.</param>
    /// <param name="selectedId">The id of the member to select first, if it has a row.</param>
    public void InjectData(TeamUnitListEntity answer, bool isEffectOff, int selectedId)
    {
        (Own, Rentals) = Read(answer);
        (SisterShopId, ListTab) = (answer.sister_exchange_shop_id, OwnTab);
        foreach (RosterEntry entry in Everyone)
            (entry.IsRental, entry.EffectRate) = (Rentals.Contains(entry), isEffectOff ? 0 : entry.EffectRate);
        Selected = Own.FirstOrDefault(entry => entry.GetIdValue() == selectedId);
        Arrange();
    }

    public void Apply(ListSettings settings)
    {
        Settings = settings;
        store.Save(settings);
        Arrange();
    }

    public void ChangeTab(int tab)
    {
        ListTab = tab;
        Arrange();
    }

    /// <summary>
    /// Returns the row that was touched. The event's type is the row's index. An id wouldn't be enough, because several friends can lend
    /// the same character.
    /// </summary>
    public RosterEntry? RowOf(CustomEventData touch) => Rows.ElementAtOrDefault(touch.Type);

    public void Select(RosterEntry? row)
    {
        Selected = row;
        foreach (RosterEntry entry in Everyone)
            entry.IsSelect = entry == row;
    }

    /// <summary>
    /// Updates marks and rows after a change of the team or the settings. The selection stays with its member, or goes to the first row if
    /// the member is no longer listed.
    /// </summary>
    protected void Arrange()
    {
        IReadOnlyList<RosterEntry?> members = Members;
        foreach (RosterEntry entry in Everyone)
            (entry.Assigned, entry.ChangeTarget) = (IsAssigned(entry), MarkedPlace is { } place && members[place] == entry);
        Filtered.SetListItems([.. ListTab == OwnTab ? ArrangeOwn() : ArrangeRentals()]);
        foreach (var (place, row) in Rows.Index())
            row.Type = place;
        Select(Rows.Contains(Selected) ? Selected : Rows.FirstOrDefault());
    }

    protected abstract (RosterEntry[] Own, RosterEntry[] Rentals) Read(TeamUnitListEntity answer);

    protected abstract bool IsAssigned(RosterEntry entry);

    protected abstract IEnumerable<RosterEntry> ArrangeOwn();

    protected virtual IEnumerable<RosterEntry> ArrangeRentals() => Rentals;

    // The team -----------------------------------------------------------------------------------------------------

    /// <summary>Called when the player taps a row.</summary>
    /// <returns>Whether the tap was accepted. If so, the member's voice plays.</returns>
    public abstract bool Pick(RosterEntry row);

    /// <summary>Returns the message for a row that wasn't accepted; null if the row itself shows the reason.</summary>
    public virtual string? Hindrance(RosterEntry row) => null;

    /// <summary>Empties a place. Characters behind it move up.</summary>
    public abstract void TakeOut(int place);

    /// <summary>
    /// Puts the chosen member into the team before it is saved. Lists that change the team at each tap don't override this.
    /// </summary>
    /// <param name="chosen">The member for the edited place; null to empty it.</param>
    public virtual void Settle(RosterEntry? chosen) { }
}
