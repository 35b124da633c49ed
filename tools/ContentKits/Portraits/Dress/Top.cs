namespace VEM.ContentBuilding.Portraits;

/// <summary>A top, and what the other pieces of the dress have to know about it.</summary>
sealed record Top(Action<Sheet, Draft> Draw)
{
    /// <summary>The height at which most tops end.</summary>
    const float UsualWaist = 506;

    /// <summary>How the main cloth, of which the other pieces have parts too, shines.</summary>
    public Sheen Sheen { get; init; } = Sheen.Cloth;

    /// <summary>Whether it leaves the shoulders bare. Then it has no armholes, into which a sleeve could be sewn.</summary>
    public bool IsStrapless { get; init; }

    /// <summary>Whether the character's sign is woven into the main cloth.</summary>
    public bool IsWoven { get; init; }

    /// <summary>Whether the edge of a sleeve is seen at the shoulder. As a rule, the sleeve runs out into the top, which has the same colour there.</summary>
    public bool HasShoulderSeams { get; init; }

    /// <summary>Whether it has an apron that goes on over the skirt.</summary>
    public bool HasApron { get; init; }

    /// <summary>The height at which it ends and the skirt begins.</summary>
    public float Waist { get; init; } = UsualWaist;

    /// <summary>Half its width at this height.</summary>
    public float WaistWidth { get; init; } = 54;

    /// <summary>Whether it ends below the chest already.</summary>
    public bool IsShort => Waist < UsualWaist;
}
