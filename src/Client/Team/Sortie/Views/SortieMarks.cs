namespace VEM.Team;

/// <summary>Marks an object as one of the sortie screen's buttons.</summary>
public sealed class TeamTopButtonMark : Component
{
    public TeamTopButtonType Button { get; set; }
}

/// <summary>Marks an object as a part of the sortie screen, so that layouts can show or hide it.</summary>
public sealed class SortiePartMark : Component
{
    public SortiePart Part { get; set; }
}
