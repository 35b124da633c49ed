namespace VEM.Team;

/// <summary>
/// A visit to the list of members: who can be chosen, in which order, who is looked at, and who stands in the team. What a tap
/// does to the team is the business of each kind of list; the team itself is kept by the scene, and so outlasts a detail page.
/// </summary>
/// <param name="hiddenGroup">A group of the filter that has no say here. What is stored of it stays.</param>
public abstract class TeamListModel(ListSettingsStore store, DisplayChoices choices, int? hiddenGroup = null) : ModelBase
{
    public const int OwnTab = 0;
    public const int RentalTab = 1;

    protected RosterEntry[] Own { get; private set; } = [];
    protected RosterEntry[] Rentals { get; private set; } = [];

    public abstract UnitType Kind { get; }
    public abstract TextType Title { get; }

    /// <summary>What to do here, for a list without tabs.</summary>
    public abstract string Hint { get; }

    /// <summary>The team's places; null in an empty one.</summary>
    public abstract IReadOnlyList<RosterEntry?> Members { get; }

    /// <summary>The place that the selected one is for, where the list fills only one.</summary>
    public virtual int? EditedPlace => null;

    /// <summary>The place that takes whoever is chosen next.</summary>
    public virtual int? MarkedPlace => EditedPlace;
    public virtual bool CanAccept => Selected is not null;

    /// <summary>Also while the filter leaves nobody to choose.</summary>
    public virtual bool CanEmptyPlace => Everyone.Any();

    public ListModel Filtered { get; } = new(CustomeEventType.Click, CustomeEventType.Hold_S);

    /// <summary>Who is shown in the status pane; nobody while there are no rows.</summary>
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

    /// <param name="isEffectOff">Nobody's event bonus counts here.</param>
    /// <param name="selectedId">Who is looked at first, if she has a row.</param>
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

    /// <summary>A row's touches carry its place, because several friends may lend the same card.</summary>
    public RosterEntry? RowOf(CustomEventData touch) => Rows.ElementAtOrDefault(touch.Type);

    public void Select(RosterEntry? row)
    {
        Selected = row;
        foreach (RosterEntry entry in Everyone)
            entry.IsSelect = entry == row;
    }

    /// <summary>Makes marks and rows follow the team and the settings. The cursor stays with whom it is, or goes to the first row.</summary>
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

    /// <summary>The player has tapped a row.</summary>
    /// <returns>Whether she is taken, and says so.</returns>
    public abstract bool Pick(RosterEntry row);

    /// <summary>What the player is told when a row could not be taken; nothing where the row itself says why.</summary>
    public virtual string? Hindrance(RosterEntry row) => null;

    /// <summary>Empties a place. Characters behind it move up.</summary>
    public abstract void TakeOut(int place);

    /// <summary>Makes the team what is to be saved.</summary>
    /// <param name="chosen">Who is to stand in the edited place.</param>
    public virtual void Settle(RosterEntry? chosen) { }
}
