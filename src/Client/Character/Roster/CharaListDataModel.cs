namespace VEM.Character;

/// <summary>One tab of the roster, for characters or for sisters.</summary>
public interface ICharaListDataModel
{
    DisplayChoices Choices { get; }
    ListSettings Settings { get; }
    string SortText { get; }

    /// <summary>The rows that pass the filter, in the chosen order.</summary>
    ListModel Filtered { get; }

    /// <summary>Applies and saves other settings.</summary>
    void Apply(ListSettings settings);
}

public sealed class CharaListDataModel<T>(
    ListSettingsStore store,
    DisplayChoices choices,
    Func<IEnumerable<T>, ListSettings, IEnumerable<T>> arrange
) : ICharaListDataModel
    where T : RosterEntry
{
    /// <summary>All entries that the server has sent, including those that the filter hides.</summary>
    T[] owned = [];

    public DisplayChoices Choices => choices;
    public ListSettings Settings { get; private set; } = store.Load();
    public string SortText => choices.TextOf(Settings.SortType);
    public ListModel Filtered { get; } = new(CustomeEventType.Click);

    public void InjectData(IEnumerable<T> entries)
    {
        owned = [.. entries];
        Arrange();
    }

    public void Apply(ListSettings settings)
    {
        Settings = settings;
        store.Save(settings);
        Arrange();
    }

    void Arrange() => Filtered.SetListItems([.. arrange(owned, Settings)]);
}
