namespace VEM.Team;

/// <summary>Says which of the sortie screen's buttons its object is.</summary>
public sealed class TeamTopButtonMark : Component
{
    public TeamTopButtonType Button { get; set; }
}

/// <summary>Lets the sortie screen's layout show and hide its object.</summary>
public sealed class SortiePartMark : Component
{
    public SortiePart Part { get; set; }
}
