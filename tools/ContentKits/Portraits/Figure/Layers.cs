namespace VEM.ContentBuilding.Portraits;

/// <summary>The layers of a figure, from back to front.</summary>
static class Layers
{
    static readonly string[] order =
    [
        "wings",
        "tail",
        "cape_back",
        "hat_back",
        "hair_back",
        "hair_tails",
        "weapon_back",
        "arm_r_back",
        "arm_l_back",
        "body",
        "legs",
        "top",
        "skirt",
        "belt",
        "collar",
        "arm_r",
        "weapon_held",
        "arm_l",
        "mantle",
        "arm_r_front",
        "arm_l_front",
        "hair_over",
        "arm_r_beside",
        "arm_l_beside",
        "weapon",
        "hands",
        "face",
        "cheeks",
        "mouth",
        "glasses",
        "eye_l",
        "eye_r",
        "tear",
        "hair_sides",
        "ears",
        "hair_front",
        "brows",
        "lenses",
        "hat",
        "hair_temples",
        "arm_r_over",
        "weapon_over",
        "arm_l_over",
    ];

    /// <summary>Returns how many layers are behind this one.</summary>
    public static int PlaceOf(string layer)
    {
        int place = Array.IndexOf(order, layer);
        return place >= 0 ? place : throw new InvalidDataException($"There is no layer '{layer}'.");
    }
}
