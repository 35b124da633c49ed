namespace VEM.Equipment;

/// <summary>The enchantment slots of an awakened piece of equipment, the enchantments that can be drawn for them, and the prices.</summary>
public sealed class EquipEnchantDataModel
{
    readonly Subject<Unit> onChanged = new();
    readonly Dictionary<int, MaterialModel[]> costs;

    public EquipEnchantDataModel(EquipEnchantDataResultEntity data)
    {
        Ranges = new EnchantRanges(data.lottery_skill_enchant_list);
        Frames = Ranges.Pair(data.enchant_frame_list);
        IsRecovery = data.have_temp_data.IsSet();
        costs = data.cost_mtrl_list.ToDictionary(
            cost => cost.cost_type,
            cost => (MaterialModel[])[Cost(cost.mtrl_data), Cost(cost.currency_data)]
        );

        static MaterialModel Cost(EquipEnchantMaterialEntity item) => MaterialModel.Of(item, item.cost_count);
    }

    public EnchantRanges Ranges { get; }
    public EquipEnchantFrameSkillPairModel[] Frames { get; private set; }

    /// <summary>Whether the player has drawn new enchantments earlier, and hasn't adopted or discarded them yet.</summary>
    public bool IsRecovery { get; set; }
    public bool IsRareOpen => EnchantTarget.Rare.Among(Frames) is [{ FrameModel.IsEnchantRelease: true }, ..];

    /// <summary>Raised when the enchantments or the player's materials have changed.</summary>
    public Observable<Unit> OnChanged => onChanged;

    /// <summary>Returns the price for drawing these enchantments anew. The use count of each material is the amount needed.</summary>
    public MaterialModel[] CostOf(EnchantTarget target) => costs.GetValueOrDefault(target.CostKey, []);

    public bool CanEnchant(EnchantTarget target) => CostOf(target).All(material => material.IsHeld);

    /// <summary>
    /// Subtracts the price from the amounts that the player has. Each price list has its own copy of these amounts, so all lists are
    /// updated.
    /// </summary>
    public void Pay(EnchantTarget target)
    {
        foreach (MaterialModel paid in CostOf(target))
        {
            foreach (MaterialModel held in costs.Values.SelectMany(cost => cost).Where(held => held.Id == paid.Id))
                held.Spend(paid.GetUseCount());
        }
        onChanged.OnNext(Unit.Default);
    }

    public void Adopt(EquipEnchantFrameSkillPairModel[] frames)
    {
        Frames = frames;
        onChanged.OnNext(Unit.Default);
    }
}
