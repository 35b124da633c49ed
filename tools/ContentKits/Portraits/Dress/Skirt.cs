namespace VEM.ContentBuilding.Portraits;

/// <summary>A skirt or trousers, and what the rest of the figure has to know about them.</summary>
/// <param name="Hem">The height of a short skirt's hem, for its shadow on the legs. Null for long ones.</param>
/// <param name="Flow">The height down to which its cloth swings.</param>
/// <param name="Sways">Whether it hangs free.</param>
sealed record Skirt(Action<Sheet, Draft> Draw, float? Hem = null, float Flow = 760, bool Sways = true)
{
    /// <summary>Whether it is gathered at the waist, and holds the belt there. Otherwise, a belt with tools hangs on the hips.</summary>
    public bool IsGathered { get; init; }

    /// <summary>Whether it begins wherever the top ends. The others begin at the waist.</summary>
    public bool BeginsAnywhere { get; init; }
}
