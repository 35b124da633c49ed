namespace VEM.Home;

/// <summary>The story that a character on the home screen has to tell.</summary>
public sealed class ScenarioModel : ModelBase
{
    readonly ReactiveProperty<string?> scenario = new("");
    readonly ReactiveProperty<bool> isNotPlayed = new(true);

    /// <summary>The story's number; null for a character without one.</summary>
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
