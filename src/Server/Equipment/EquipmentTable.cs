using VEM.Rules.Stats;

namespace VEM.Server;

/// <summary>The parts of equipment. The numbers are the protocol's.</summary>
public enum EquipmentPart
{
    Weapon = 1,
    Armor = 2,
    Ornament = 3,
}

/// <summary>One kind of equipment. Its name is in its recipe.</summary>
/// <param name="Parameters">From level 1 to the maximum level after the last limit break.</param>
/// <param name="Owner">The only character who can wear it, which also lets it awaken and resonate; 0 if everybody can wear it.</param>
public sealed record Equipment(int Id, Dictionary<EquipmentParameter, Curve> Parameters, [KeyOf(typeof(CharacterTable))] int Owner = 0)
{
    sealed record Recipe(
        int Id,
        [Asset("Sprites/Equip/L/{0}.png")] string Illust,
        string Name,
        string Text,
        int Rarity,
        EquipmentPart Part,
        AttackKind Type
    );

    sealed record Recipes(Recipe[]? Equipment = null);

    static readonly Dictionary<int, Recipe> recipes = Tables
        .ReadRecipes<Recipes>("Items")
        .SelectMany(file => file.Equipment ?? [])
        .ToDictionary(recipe => recipe.Id);

    public string Illust => recipes[Id].Illust;
    public string Name => recipes[Id].Name;
    public string Text => recipes[Id].Text;
    public int Rarity => recipes[Id].Rarity;
    public EquipmentPart Part => recipes[Id].Part;

    /// <summary><see cref="AttackKind.None"/> for everything except weapons.</summary>
    public AttackKind WeaponKind => recipes[Id].Type;
    public EquipmentGrowth.Grade Grade => EquipmentGrowth.Values.Grades[Rarity];
    public bool CanResonate => Owner != 0;
    public int MaxResonance => CanResonate ? SmithyPrices.Values.Resonances.Length : 0;
}

/// <summary>All kinds of equipment, from <c>content/World/Equipment</c>.</summary>
public static class EquipmentTable
{
    static readonly IReadOnlyDictionary<int, Equipment> kinds = Tables.ReadRows("World/Equipment", (Equipment kind) => kind.Id);

    public static IEnumerable<Equipment> All => kinds.Values;

    public static Equipment? Find(int id) => kinds.GetValueOrDefault(id);

    public static Equipment Get(int id) => kinds[id];
}
