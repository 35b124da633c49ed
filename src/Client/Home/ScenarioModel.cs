namespace VEM.Home;

/// <summary>The story that belongs to a character on the home screen.</summary>
public sealed class ScenarioModel : ModelBase
{
    readonly ReactiveProperty<string?> scenario = new("");
    readonly ReactiveProperty<bool> isNotPlayed = new(true);

    /// <summary>The story's id; null if the character has none.</summary>
    public ReadOnlyReactiveProperty<string?> Scenario => scenario;
    public ReadOnlyReactiveProperty<bool> IsNotPlayed => isNotPlayed;

    public string? GetScenarioValue() => scenario.Value;

    public bool GetIsNotPlayedValue() => isNotPlayed.Value;

    public ScenarioModel SetScenario(string? value)
    {
        scenario.Value = value;
        return this;
    }

    public ScenarioModel SetIsNotPlayed(bool value)
    {
        isNotPlayed.Value = value;
        return this;
    }
}
