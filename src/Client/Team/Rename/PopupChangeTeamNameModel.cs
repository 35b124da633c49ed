namespace VEM.Team;

/// <summary>A team's name while the player changes it. Whoever has asked sends it.</summary>
public sealed class PopupChangeTeamNameModel(string before) : PopupQuestionModel
{
    public const int LimitTextCount = 12;

    readonly string before = before;

    /// <summary>Only what the server takes stays in it.</summary>
    public string TeamName
    {
        get;
        set => field = string.Concat(InputFieldUtiltiy.ChangeInputValue(value).Take(LimitTextCount));
    } = before;

    public bool CanDecide => !string.IsNullOrWhiteSpace(TeamName) && TeamName != before;
}
