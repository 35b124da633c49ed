namespace VEM.ContentBuilding.SmallFigures;

/// <summary>The slots of a figure, from back to front.</summary>
static class Slots
{
    public static readonly IReadOnlyList<string> All =
    [
        "shadow",
        "wing_l",
        "wing_r",
        "backpack",
        "tail",
        "cape",
        "hair_back",
        "lock_l",
        "lock_r",
        "leg_l",
        "leg_r",
        "body",
        "skirt",
        "collar",
        "bag",
        "weapon",
        "arm_l",
        "arm_r",
        "braid_l",
        "braid_r",
        "ear_l",
        "ear_r",
        "horn_l",
        "horn_r",
        "face",
        "mouth",
        "eyes",
        "side_l",
        "side_r",
        "ahoge",
        "hair_front",
        "head_wear",
        "flash",
    ];
}
